import { SysRef } from '#game';
import { HongbaoAni } from './HongbaoAni';

export default {
  HongbaoManager: () => {
    SysRef.hongbaoAct.open();
    return SysRef.hongbaoAct.hongbao;
  },
  HongbaoAni: () => {
    HongbaoAni.getMe().QJHbEndTime = 15;
    HongbaoAni.getMe().openMe();
    return HongbaoAni.getMe();
  },
};
