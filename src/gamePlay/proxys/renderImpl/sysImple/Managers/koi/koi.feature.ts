import { feature } from '#game';
import { KoiNewManager } from './KoiNewManager';

/** Draws: the pond of the lucky fish, with winners every day. */
export default feature({ managers: { koiNewManager: KoiNewManager } });
