import { feature, ItemTips } from '#game';
import { RmbItemTips } from './RmbItemTips';

export default feature({
  managers: { itemTips: ItemTips, rmbItemTips: RmbItemTips },
});
