import { feature } from '#game';
import { BatchComPanel } from './BatchComPanel';
import { CombineManager } from './CombineManager';
import { EquipComPanel, MERGE_TAB } from './EquipComPanel';

export default feature({
  managers: { combineManager: CombineManager, equipComPanel: EquipComPanel, batchComPanel: BatchComPanel },
  pages: { combineManager: [{ manager: EquipComPanel, tab: MERGE_TAB, label: '装备', dot: 211 }] },
});
