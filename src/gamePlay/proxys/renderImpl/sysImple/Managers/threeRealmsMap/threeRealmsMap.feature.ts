import { feature } from '#game';
import { ThreeRealmsMap } from './ThreeRealmsMap';

/** Guild: the battlefield of the war between guilds, with forts, roads and marching teams. */
export default feature({ managers: { threeRealmsMap: ThreeRealmsMap } });
