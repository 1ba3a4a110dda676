import { feature } from '#game';
import { BeStrongManager } from './BeStrongManager';

export default feature({ managers: { beStrong: BeStrongManager } });
