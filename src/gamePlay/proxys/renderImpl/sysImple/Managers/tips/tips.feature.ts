import { EquipTip, FragmentTips, feature, GetWayTip, ItemTips } from '#game';
import { RmbItemTips } from './RmbItemTips';
import { SelectTips } from './SelectTips';

/** Player: what explains an item, and tells where to get more of it. */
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
