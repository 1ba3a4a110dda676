import { feature } from '#game';
import { AwakeEquipTip } from './AwakeEquipTip';
import { CardEquipManager } from './CardEquipManager';
import { EquiplistPanel } from './EquiplistPanel';
import { EquipMarkManager } from './EquipMarkManager';

export default feature({
  managers: {
    cardEquipManager: CardEquipManager,
    equipMarkManager: EquipMarkManager,
    equiplistPanel: EquiplistPanel,
    awakeEquipTip: AwakeEquipTip,
  },
});
