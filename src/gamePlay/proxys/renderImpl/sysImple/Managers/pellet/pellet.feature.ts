import { feature } from '#game';
import { PelletManager } from './PelletManager';

/** Heroes: pills for heroes of many stars. */
export default feature({ managers: { pelletManager: PelletManager } });
