import type { PageHost } from '#game';
import { FightRetCus, feature } from '#game';
import type { pbCrossBossFightMsgRet } from '#netData';
import { CrossServerManager } from './CrossServerManager';
import { CSBossField } from './CSBossField';
import { CSBossManager } from './CSBossManager';
import { CSBossZhuManager } from './CSBossZhuManager';

declare module '#game' {
  interface PageHosts {
    csBossZhuManager: PageHost;
  }
}

/** Contests: the doors to all modes in which players meet (演武), and bosses that all servers wear down together (跨泽首领). */
export default feature({
  managers: {
    csBossZhuManager: CSBossZhuManager,
    csBossManager: CSBossManager,
    csBossField: CSBossField,
    csManager: CrossServerManager,
  },
  pages: { csBossZhuManager: [{ manager: CSBossManager, tab: 0, label: '跨泽首领', funId: 91, dot: 91_000 }] },
  decoders: { '16.78': FightRetCus<pbCrossBossFightMsgRet> },
});
