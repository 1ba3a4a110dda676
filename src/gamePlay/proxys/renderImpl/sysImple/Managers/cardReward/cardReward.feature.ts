import { feature } from '#game';
import { CardRewardManager } from './CardRewardManager';

export default feature({
  managers: { cardRewardManager: CardRewardManager },
  pages: { rewardManager: [{ manager: CardRewardManager, tab: 2, label: '英雄' }] },
});
