import { feature } from '#game';
import { YBLotteryFrame } from './YBLotteryFrame';

/** Draws: a jade box (玉匣) full of currencies. */
export default feature({ managers: { ybLottery: YBLotteryFrame }, redDots: ['YB_LOTTE'] });
