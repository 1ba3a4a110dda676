import { feature } from '#game';
import { OptBoxManager } from './OptBoxManager';

/** Shops: packs whose contents the player chooses in part (自选礼包). */
export default feature({ managers: { optBoxManager: OptBoxManager } });
