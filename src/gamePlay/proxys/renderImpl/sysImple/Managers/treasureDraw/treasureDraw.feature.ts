import { feature } from '#game';
import { QixiLootManager } from './QixiLootManager';

export default feature({ managers: { qixiLoot: QixiLootManager } });
