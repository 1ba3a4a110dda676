import { SysRef, TplTable } from '#game';
import { XQLotteryConvertTip } from './XQLotteryConvertTip';
import { XQLotteryConvertTpl } from './XQLotteryConvertTpl';

const tab = (subType: number) => () => {
  SysRef.limitManager.jumpToBottomView(2, subType);
  return SysRef.limitManager.id2Open[2][subType];
};

export default {
  LimitXQLottery: tab(72),
  YBLotteGiftManager: tab(73),
  XQLotteryConvertTip: () => {
    XQLotteryConvertTip.getMe().choose(TplTable.getTbl(XQLotteryConvertTpl).getFlattenList()[0]);
    return XQLotteryConvertTip.getMe();
  },
};
