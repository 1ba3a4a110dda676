import { RewardType } from '#game';
import { JueWeiReward } from './JueWeiReward';

/** The track of the mortal realm. */
export class JueWeiRewardFanManager extends JueWeiReward {
  constructor() {
    super(RewardType.JUEWEI_REWARD_FAN, 'item0');
  }
}
