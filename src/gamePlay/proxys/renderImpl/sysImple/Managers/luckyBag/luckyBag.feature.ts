import { feature } from '#game';
import { LuckyWelfareBagManager } from './LuckyWelfareBagManager';

/** Draws: bags (福袋) below the eaves, one find of each row. */
export default feature({ managers: { luckyWelfareBagManager: LuckyWelfareBagManager } });
