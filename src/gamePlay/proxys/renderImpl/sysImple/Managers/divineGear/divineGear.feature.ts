import { feature } from '#game';
import { SZManager } from './SZManager';
import { SZTips } from './SZTips';

export default feature({ managers: { szManager: SZManager, szTips: SZTips } });
