import { feature } from '#game';
import { JueweiManager } from './JueweiManager';
import { RewardZhuManager } from './RewardZhuManager';

export default feature({
  managers: { rewardZhuManager: RewardZhuManager, jueweiManager: JueweiManager },
  redDots: ['JUEWEI_RWD'],
});
