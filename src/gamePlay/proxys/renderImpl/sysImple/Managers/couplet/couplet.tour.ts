/*
 * Opens each of the two panels and waits until it is open; the wishes get eight more seconds to
 * drift in.
 */
import { SysRef } from '#game';
import { pause, until } from '#test/walk/waiting';

export default {
  NYCoupletManager: async () => {
    SysRef.nyCoupletAct.open();
    await until(() => SysRef.nyCouplet.isOpen);
  },
  NYBarrageManager: async () => {
    SysRef.nyBarrageAct.open();
    await until(() => SysRef.nyBarrageAct.nyBarrage.isOpen);
    await pause(8000);
    return SysRef.nyBarrageAct.nyBarrage;
  },
};
