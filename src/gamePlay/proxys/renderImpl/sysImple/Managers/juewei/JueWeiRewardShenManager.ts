import { RewardType } from '#game';
import { JueWeiReward } from './JueWeiReward';

/** The track of the divine realm. */
export class JueWeiRewardShenManager extends JueWeiReward {
  constructor() {
    super(RewardType.JUEWEI_REWARD_SHEN, 'item2');
  }
}
