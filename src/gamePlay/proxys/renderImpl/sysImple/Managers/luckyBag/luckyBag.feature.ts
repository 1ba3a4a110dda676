import { feature } from '#game';
import { LuckyWelfareBagManager } from './LuckyWelfareBagManager';

export default feature({ managers: { luckyWelfareBagManager: LuckyWelfareBagManager } });
