import { feature } from '#game';
import { GoldEggManager } from './GoldEggManager';

/** Draws: golden eggs to smash, with tasks that earn hammers. */
export default feature({ managers: { goldEggManager: GoldEggManager } });
