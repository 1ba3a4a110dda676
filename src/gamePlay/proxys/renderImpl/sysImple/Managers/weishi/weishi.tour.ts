import { SysRef } from '#game';
import { WeiShiChangeTip } from './WeiShiChangeTip';

export default {
  CPChangeTip: () => SysRef.cpChangeTip.showCPChange(77000, 81539),
  WeiShiChangeTip: () => WeiShiChangeTip.getMe().showWeiShiChange(90000, 92560),
};
