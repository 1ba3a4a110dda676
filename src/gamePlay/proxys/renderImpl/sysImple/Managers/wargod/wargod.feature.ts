import { feature } from '#game';
import { REQ_REC_CUS, REQ_SCHEDULE_CUS } from './customizers';
import { WgBattleField } from './WgBattleField';
import { WgBattleInfoManager } from './WgBattleInfoManager';
import { WgEntranManager } from './WgEntranManager';
import { WorshipManager } from './WorshipManager';

/** Contests: the war god's altar, its offerings, and the tournament of all servers for him. */
export default feature({
  managers: {
    wgEntranManager: WgEntranManager,
    worshipManager: WorshipManager,
    wbInfoManager: WgBattleInfoManager,
    wgBattleField: WgBattleField,
  },
  decoders: { '31.111': REQ_REC_CUS, '31.112': REQ_SCHEDULE_CUS },
  pages: { krManager: [{ manager: WgBattleInfoManager, tab: 1, label: '武神会' }] },
});
