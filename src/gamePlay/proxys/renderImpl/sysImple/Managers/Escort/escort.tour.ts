/*
 * Brings the escort views up one by one through SysRef, with a battle, invented buffs or data
 * asked for first.
 */
import { SysRef, standBattle } from '#game';
import { opened } from '#test/walk/opened';
import { until } from '#test/walk/waiting';
import { EscortOpt } from './escortRules';

export default {
  EscortField: () => standBattle(65_502_038, SysRef.escortField),
  EscortBuff: async () => {
    await opened(SysRef.escort);
    // Ends count in seconds: buff 2 runs 1800 from now, buff 4 runs 3600.
    SysRef.escort.buffs.renderTimerBuff(
      [2, 3, 4].map((buffid) => ({ buffid, endtick: Math.floor(Date.now() / 1000) + 900 * buffid })),
    );
    SysRef.escort.renderTimeBuffPanel();
    SysRef.escortBuff.open(null);
  },
  EscortMenu: async () => {
    SysRef.escort.ask(EscortOpt.EOT_SIMPLEINFOS);
    await until(() => SysRef.escort.escortSimple.size);
    SysRef.escortMenu.open(SysRef.escort.escortSimple);
  },
  EscortDetai: async () => {
    SysRef.escort.ask(EscortOpt.EOT_SIMPLEINFOS);
    await until(() => SysRef.escort.escortSimple.size);
    // The wait above ensures a first key; an empty map would give undefined.
    const [targetonlyid] = SysRef.escort.escortSimple.keys();
    SysRef.escort.ask(EscortOpt.EOT_DETAIL, { targetonlyid });
  },
};
