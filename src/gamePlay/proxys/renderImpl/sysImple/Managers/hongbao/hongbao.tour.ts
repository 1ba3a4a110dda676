/*
 * Opens the event window and the rain itself, the latter with an end time and goals filled in.
 */
import { SysRef } from '#game';
import { HongbaoAni } from './HongbaoAni';

export default {
  HongbaoManager: () => {
    SysRef.hongbaoAct.open();
    return SysRef.hongbaoAct.hongbao;
  },
  HongbaoAni: () => {
    Object.assign(HongbaoAni.getMe(), { QJHbEndTime: 15, goals: [10, 20] });
    HongbaoAni.getMe().openMe();
    return HongbaoAni.getMe();
  },
};
