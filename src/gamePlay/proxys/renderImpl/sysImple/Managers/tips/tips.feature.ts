import { EquipTip, FragmentTips, feature, GetWayTip, ItemTips } from '#game';
import { RmbItemTips } from './RmbItemTips';
import { SelectTips } from './SelectTips';

export default feature({
  managers: {
    equipTip: EquipTip,
    itemTips: ItemTips,
    rmbItemTips: RmbItemTips,
    fragmentTips: FragmentTips,
    getWayTip: GetWayTip,
    selectTips: SelectTips,
  },
});
