import { SysRef } from '#game';

export default {
  YBLotteryAct: () => {
    SysRef.ybLottery.jumpToBottomView(16, 2);
    return SysRef.ybLottery.lottery;
  },
};
