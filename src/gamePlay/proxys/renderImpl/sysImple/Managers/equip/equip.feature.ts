import { feature } from '#game';
import { AwakeEquipTip } from './AwakeEquipTip';
import { CardEquipManager } from './CardEquipManager';
import { EquiplistPanel } from './EquiplistPanel';
import { EquipMarkManager } from './EquipMarkManager';

/** Gear: the gear of heroes, with engraved marks (铭印). */
export default feature({
  managers: {
    cardEquipManager: CardEquipManager,
    equipMarkManager: EquipMarkManager,
    equiplistPanel: EquiplistPanel,
    awakeEquipTip: AwakeEquipTip,
  },
});
