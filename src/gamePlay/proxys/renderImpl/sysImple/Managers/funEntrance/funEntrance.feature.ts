import { feature } from '#game';
import { ActEntranManager } from './ActEntranManager';

export default feature({ managers: { actEntranceManager: ActEntranManager } });
