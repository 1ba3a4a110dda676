import { feature } from '#game';
import { ChengZhangLIBaoXinManager } from './ChengZhangLIBaoXinManager';

/** Shops: packs for growing heroes, and the window around them. */
export default feature({ managers: { growthPackManager: ChengZhangLIBaoXinManager } });
