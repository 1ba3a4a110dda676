import { feature } from '#game';
import { RelicSkinLotteryFrame } from './RelicSkinLotteryFrame';

/** Draws: a workshop where old relics are dusted and show new looks. */
export default feature({ managers: { relicSkinLottery: RelicSkinLotteryFrame }, redDots: ['RELIC_SKIN_LOTTERY'] });
