import type { PageHost } from '#game';
import { feature } from '#game';
import { AWAKE_FUN, AWAKE_TAB, AwakeCombManager } from './AwakeCombManager';
import { BatchComPanel } from './BatchComPanel';
import { CombineManager } from './CombineManager';
import { EquipComPanel, MERGE_TAB } from './EquipComPanel';

declare module '#game' {
  interface PageHosts {
    combineManager: PageHost;
  }
}

/** Gear: the furnace where gear, pieces of heroes and other things are merged into better ones. */
export default feature({
  managers: {
    combineManager: CombineManager,
    equipComPanel: EquipComPanel,
    batchComPanel: BatchComPanel,
    awakeCombMan: AwakeCombManager,
    // Tips of gear know it by this name.
    equipAwakeMan: AwakeCombManager,
  },
  pages: {
    combineManager: [
      { manager: EquipComPanel, tab: MERGE_TAB, label: '装备', dot: 211 },
      { manager: AwakeCombManager, tab: AWAKE_TAB, label: '觉醒', dot: 223, funId: AWAKE_FUN },
    ],
  },
});
