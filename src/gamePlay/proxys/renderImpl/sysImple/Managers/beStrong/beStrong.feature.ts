import { feature } from '#game';
import { BeStrongManager } from './BeStrongManager';

/** Heroes: advice (变强) on how strong a hero should be by now, and what would help. */
export default feature({ managers: { beStrong: BeStrongManager } });
