import { feature } from '#game';
import { RelicSkinLotteryFrame } from './RelicSkinLotteryFrame';

export default feature({ managers: { relicSkinLottery: RelicSkinLotteryFrame }, redDots: ['RELIC_SKIN_LOTTERY'] });
