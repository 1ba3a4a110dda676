import { feature } from '#game';
import { WorldBossField } from './WorldBossField';
import { WorldBossManager } from './WorldBossManager';

export default feature({ managers: { worldBossField: WorldBossField, worldBossManager: WorldBossManager } });
