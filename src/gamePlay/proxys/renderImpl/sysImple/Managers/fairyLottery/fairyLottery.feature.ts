import { feature } from '#game';
import { LimitXQLottery } from './LimitXQLottery';
import { YBLotteGiftManager } from './YBLotteGiftManager';

export default feature({ managers: { limitXQLottery: LimitXQLottery, xqLotteryGift: YBLotteGiftManager } });
