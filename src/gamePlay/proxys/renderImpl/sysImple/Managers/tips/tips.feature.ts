import { EquipTip, FragmentTips, feature, ItemTips } from '#game';
import { RmbItemTips } from './RmbItemTips';
import { SelectTips } from './SelectTips';

export default feature({
  managers: {
    equipTip: EquipTip,
    itemTips: ItemTips,
    rmbItemTips: RmbItemTips,
    fragmentTips: FragmentTips,
    selectTips: SelectTips,
  },
});
