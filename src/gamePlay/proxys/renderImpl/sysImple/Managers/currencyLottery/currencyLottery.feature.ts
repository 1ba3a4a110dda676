import { feature } from '#game';
import { YBLotteryFrame } from './YBLotteryFrame';

export default feature({ managers: { ybLottery: YBLotteryFrame }, redDots: ['YB_LOTTE'] });
