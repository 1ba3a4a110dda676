import type { PageHost } from '#game';
import { feature } from '#game';
import { CompanyPass } from './CompanyPass';
import { FashionReward } from './FashionReward';
import { OptionReward } from './OptionReward';
import { RewardManager } from './RewardManager';

declare module '#game' {
  interface PageHosts {
    rewardManager: PageHost;
  }
}

/** Rewards: the window of all passes that stand all year, for tasks, battles, the ladder and the tower. */
export default feature({
  managers: {
    rewardManager: RewardManager,
    optionReward: OptionReward,
    fashionReward: FashionReward,
    quanMinRewardManager: CompanyPass,
  },
  pages: {
    rewardManager: [
      { manager: OptionReward, tab: 4, label: '自选' },
      { manager: FashionReward, tab: 6, label: '霓裳' },
    ],
    welfareManager: [
      {
        manager: RewardManager,
        tab: 1,
        tag: 'kaoShangLing',
        label: '战令',
        dot: 315,
        shows: (): boolean => RewardManager.getMe().isExistInWelfare(),
      },
    ],
  },
  redDots: [
    ...(['OP_REWARD', 'OP_AWARD', 'OP_DAILY', 'OP_WEEKLY'] as const),
    ...(['FASHION_REWARD', 'FASHION_AWARD', 'FASHION_DAILY', 'FASHION_WEEKLY'] as const),
    ...(['TIME_ZL', 'TIME_ZL_RWD', 'TIME_ZL_DAILY', 'TIME_ZL_WEEKLY'] as const),
    ...(['TIME_ZL1', 'TIME_ZL_RWD1', 'TIME_ZL_DAILY1', 'TIME_ZL_WEEKLY1'] as const),
  ],
});
