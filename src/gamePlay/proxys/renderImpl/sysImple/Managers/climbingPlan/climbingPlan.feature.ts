import { feature } from '#game';
import { RiseManager } from './RiseManager';
import { RisePanel } from './RisePanel';

/** Events: the climb (飞升之路), seven days of tasks with gifts for their points. */
export default feature({ managers: { riseManager: RiseManager, risePanel: RisePanel } });
