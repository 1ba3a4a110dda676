/*
 * Opens the battle, the defeat panel and the record list directly with fixed data; the defeat
 * panel first waits for its battle to stand.
 */
import { SysRef, standBattle } from '#game';
import { BossChlgRcdPanel } from './BossChlgRcdPanel';
import { BossFailPanel } from './BossFailPanel';

const ALTAR = 67_902_101;

export default {
  BossField: () => standBattle(ALTAR, SysRef.bossField),
  BossFailPanel: async () => {
    await standBattle(ALTAR, SysRef.bossField);
    BossFailPanel.getMe().showMe([{ dwBaseId: 701133, dwCount: 36 }]);
  },
  BossChlgRcdPanel: () => BossChlgRcdPanel.getMe().showRcd({ cache1: [], cache2: [] }),
};
