/*
 * Brings up the box and its odds panel for a walk; the odds come from the box, so that opens
 * first.
 */
import { SysRef } from '#game';
import { opened } from '#test/walk/opened';
import { LotteIntroPanel } from './LotteIntroPanel';

const box = () => {
  SysRef.ybLottery.jumpToBottomView(16, 2);
  return SysRef.ybLottery.lottery;
};

export default {
  YBLotteryAct: box,
  LotteIntroPanel: async () => {
    await opened(box());
    LotteIntroPanel.getMe().showMe(box().odds);
    return LotteIntroPanel.getMe();
  },
};
