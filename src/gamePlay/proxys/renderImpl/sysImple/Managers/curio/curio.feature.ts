import { feature } from '#game';
import { CurioTreaManager } from './CurioTreaManager';
import { GoldDragonPanel } from './GoldDragonPanel';

/** Battles: digging for curios in the old tomb (古墓寻宝), and the gold dragon (金龙) who brings gems. */
export default feature({
  managers: { curioTreaManager: CurioTreaManager, goldDragonPanel: GoldDragonPanel },
  pages: {
    csBossZhuManager: [
      { manager: CurioTreaManager, tab: 1, label: '古墓寻宝', funId: 89, dot: 'KUNLUNSHENGXU_ZHU' },
      { manager: GoldDragonPanel, tab: 2, label: '金龙', funId: 37, dot: 'GEM_INS_SUMMON' },
    ],
  },
  redDots: ['CURIOTREA_FREE', 'CURIOTREA_RWD', 'KUNLUNSHENGXU_ZHU', 'DRAGON_FREE', 'DRAGON_RWD', 'GEM_INS_SUMMON'],
});
