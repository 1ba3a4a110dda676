import type { PageHost } from '#game';
import { feature } from '#game';
import { RewardManager } from './RewardManager';

declare module '#game' {
  interface PageHosts {
    rewardManager: PageHost;
  }
}

export default feature({
  managers: { rewardManager: RewardManager },
  pages: {
    welfareManager: [
      {
        ...{ manager: RewardManager, tab: 1, tag: 'kaoShangLing', label: '战令', dot: 1100 },
        shows: (): boolean => RewardManager.getMe().isExistInWelfare(),
      },
    ],
  },
  redDots: ['OP_REWARD', 'FASHION_REWARD', 'LIANYUREWARD', 'LIANYUMAIN_RWD'],
});
