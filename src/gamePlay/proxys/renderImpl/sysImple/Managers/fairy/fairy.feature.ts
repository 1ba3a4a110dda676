import { feature } from '#game';
import { FairyManager } from './FairyManager';
import { FairyTips } from './FairyTips';

/** Gear: fairy artifacts (仙器), each of which strengthens the art of one ascended hero. */
export default feature({ managers: { fairyManager: FairyManager, fairyTips: FairyTips } });
