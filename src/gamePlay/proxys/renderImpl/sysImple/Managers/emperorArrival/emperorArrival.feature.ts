import { feature } from '#game';
import { HuangZuJiangLinManager } from './HuangZuJiangLinManager';

/** Draws: the arrival of a great hero, with a bell, gifts and packs of its own. */
export default feature({ managers: { huangZuJiangLinManager: HuangZuJiangLinManager } });
