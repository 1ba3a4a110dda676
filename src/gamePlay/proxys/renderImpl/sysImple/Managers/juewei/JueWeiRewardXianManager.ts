import { RewardType } from '#game';
import { JueWeiReward } from './JueWeiReward';

/** The track of the immortal realm. */
export class JueWeiRewardXianManager extends JueWeiReward {
  constructor() {
    super(RewardType.JUEWEI_REWARD_XIAN, 'item1');
  }
}
