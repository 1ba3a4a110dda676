import { feature } from '#game';
import { WorldMapManager } from './WorldMapManager';

/** Ground: the world that the player's role walks (雾泽行旅), with gates, monsters and skills. */
export default feature({ managers: { worldMap: WorldMapManager } });
