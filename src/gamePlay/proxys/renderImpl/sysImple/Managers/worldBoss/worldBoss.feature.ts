import { feature } from '#game';
import { WorldBossField } from './WorldBossField';
import { WorldBossManager } from './WorldBossManager';

/** Events: the boss of the world, where the harm done to it counts. */
export default feature({ managers: { worldBossField: WorldBossField, worldBossManager: WorldBossManager } });
