/*
 * Maps each panel to a function that opens it with something to show and returns it.
 */
import { SysRef } from '#game';
import { until } from '#test/walk/waiting';
import { KoiLotteryNames } from './KoiLotteryNames';
import { KoiWatchRewards } from './KoiWatchRewards';

const winner = (name: string) => ({ headid: 1, headframeid: 1, zoneid: 1, name });

export default {
  KoiManagerAct: () => {
    SysRef.koiNewManager.jumpToBottomView(30, 1);
    return SysRef.koiNewManager.koi;
  },
  KoiLotteryNames: () => {
    // The first day has three winners, the second is the present one with two places open at 130
    // purchases, and the other five have one open place each.
    KoiLotteryNames.getMe().open(130, 1, 7, [{ info: ['苇间客', '听潮人', '晚归'].map(winner) }]);
    return KoiLotteryNames.getMe();
  },
  KoiWatchRewards: async () => {
    // The server tells of the event when its window opens.
    SysRef.koiNewManager.jumpToBottomView(30, 1);
    // The prizes are passed on as they stand, so opening earlier would show an empty list.
    await until(() => SysRef.koiNewManager.koi.prizes.length);
    KoiWatchRewards.getMe().show(SysRef.koiNewManager.koi.prizes);
    return KoiWatchRewards.getMe();
  },
};
