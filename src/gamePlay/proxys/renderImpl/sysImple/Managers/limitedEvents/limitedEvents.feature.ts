import { feature } from '#game';
import { LimitManager } from './LimitManager';

export default feature({ managers: { limitManager: LimitManager } });
