import { feature } from '#game';
import { SZManager } from './SZManager';
import { SZTips } from './SZTips';

/** Gear: divine gear (神装), a second set of four that is strengthened, recast and broken through. */
export default feature({ managers: { szManager: SZManager, szTips: SZTips } });
