import { feature } from '#game';
import { CardRewardManager } from './CardRewardManager';

/** Rewards: the pass of heroes, with tasks for those who raise them. */
export default feature({
  managers: { cardRewardManager: CardRewardManager },
  pages: { rewardManager: [{ manager: CardRewardManager, tab: 2, label: '英雄' }] },
});
