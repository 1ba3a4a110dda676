import { feature } from '#game';
import { ChengZhangLIBaoXinManager } from './ChengZhangLIBaoXinManager';

export default feature({ managers: { growthPackManager: ChengZhangLIBaoXinManager } });
