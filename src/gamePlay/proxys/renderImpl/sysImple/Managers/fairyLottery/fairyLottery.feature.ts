import { feature } from '#game';
import { LimitXQLottery } from './LimitXQLottery';
import { YBLotteGiftManager } from './YBLotteGiftManager';

/** Draws: a rope into the clouds, on which fairy artifacts hang. */
export default feature({ managers: { limitXQLottery: LimitXQLottery, xqLotteryGift: YBLotteGiftManager } });
