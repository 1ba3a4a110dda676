import { feature } from '#game';
import { KoiNewManager } from './KoiNewManager';

export default feature({ managers: { koiNewManager: KoiNewManager } });
