import { feature } from '#game';
import { ThreeRealmsMap } from './ThreeRealmsMap';

export default feature({ managers: { threeRealmsMap: ThreeRealmsMap } });
