import { feature } from '#game';
import { PelletManager } from './PelletManager';

export default feature({ managers: { pelletManager: PelletManager } });
