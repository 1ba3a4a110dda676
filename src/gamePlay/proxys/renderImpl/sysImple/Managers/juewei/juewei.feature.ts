import { feature } from '#game';
import { JueweiManager } from './JueweiManager';
import { RewardZhuManager } from './RewardZhuManager';

/** Character: ranks of the nobility, which tasks lead up to; each strengthens all heroes. */
export default feature({
  managers: { rewardZhuManager: RewardZhuManager, jueweiManager: JueweiManager },
  redDots: ['JUEWEI_RWD', 'JUEWEI_TRACKS'],
});
