import { ActivityType, RewardBaseManager, RewardType } from '#game';
import { mirrorPassUI } from '#views';

/** The pass of the mirror game: it is never sold, and has a free side alone. */
export class MirrorPass extends RewardBaseManager {
  constructor(RdType: number, Master: object) {
    super(ActivityType.MIRROR_ZL, RdType, RewardType.MIRROR, Master, mirrorPassUI);
  }
}
