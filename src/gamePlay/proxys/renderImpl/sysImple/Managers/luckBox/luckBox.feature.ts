import { feature } from '#game';
import { LuckBoxManager } from './LuckBoxManager';

/** Draws: a box a day, which is free or costs little. */
export default feature({ managers: { luckBoxManager: LuckBoxManager }, redDots: ['LUCK_BOX_ZI'] });
