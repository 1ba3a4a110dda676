import { feature } from '#game';
import { RiseManager } from './RiseManager';
import { RisePanel } from './RisePanel';

export default feature({ managers: { riseManager: RiseManager, risePanel: RisePanel } });
