import { feature } from '#game';
import { FairyManager } from './FairyManager';
import { FairyTips } from './FairyTips';

export default feature({ managers: { fairyManager: FairyManager, fairyTips: FairyTips } });
