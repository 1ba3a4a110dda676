import { feature } from '#game';
import { QixiLootManager } from './QixiLootManager';

/** Draws: festival cards that lie face down and are turned one by one. */
export default feature({ managers: { qixiLoot: QixiLootManager } });
