import { SysRef, standBattle } from '#game';
import { pause } from '#test/walk/waiting';
import { EscortOpt } from './escortRules';

export default {
  EscortField: () => standBattle(65_502_038, SysRef.escortField),
  EscortBuff: async () => {
    SysRef.escort.openMe();
    await pause(1000);
    SysRef.escort.buffs.renderTimerBuff(
      [2, 3, 4].map((buffid) => ({ buffid, endtick: Math.floor(Date.now() / 1000) + 900 * buffid })),
    );
    SysRef.escort.renderTimeBuffPanel();
    SysRef.escortBuff.open(null);
  },
  EscortMenu: async () => {
    SysRef.escort.ask(EscortOpt.EOT_SIMPLEINFOS);
    await pause(1000);
    SysRef.escortMenu.open(SysRef.escort.escortSimple);
  },
  EscortDetai: async () => {
    SysRef.escort.ask(EscortOpt.EOT_SIMPLEINFOS);
    await pause(1000);
    const [targetonlyid] = SysRef.escort.escortSimple.keys();
    SysRef.escort.ask(EscortOpt.EOT_DETAIL, { targetonlyid });
  },
};
