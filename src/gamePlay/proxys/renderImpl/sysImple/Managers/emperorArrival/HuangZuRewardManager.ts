import { ActivityType, RewardBaseManager, RewardType } from '#game';

const DOT = 445;

/** The pass of the arrival: each knock counts. */
export class HuangZuRewardManager extends RewardBaseManager {
  constructor(master: object) {
    super(ActivityType.HUANGZUJIANGLIN, DOT, RewardType.HAUNGZU_REWARD, master);
  }
}
