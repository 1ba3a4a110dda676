import { SysRef, standBattle } from '#game';
import { BossChlgRcdPanel } from './BossChlgRcdPanel';
import { BossFailPanel } from './BossFailPanel';

export default {
  BossField: () => standBattle(67_902_101, SysRef.bossField),
  BossFailPanel: () => BossFailPanel.getMe().showMe([{ dwBaseId: 701133, dwCount: 36 }]),
  BossChlgRcdPanel: () => BossChlgRcdPanel.getMe().showRcd({ cache1: [], cache2: [] }),
};
