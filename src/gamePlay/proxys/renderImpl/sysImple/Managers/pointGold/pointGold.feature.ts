import { ActivityType, feature, RankedGoals, SysRef } from '#game';

const POINT_GOLD = 16;
const RANKING = 13;

/** Counts how often gold is bought. */
class PointGoldNewSer extends RankedGoals {
  constructor() {
    super(ActivityType.NEWSER, POINT_GOLD, SysRef.newSerManager, RANKING);
  }
}

class PointGoldLimit extends RankedGoals {
  constructor() {
    super(ActivityType.LIMIT, POINT_GOLD, SysRef.limitManager, RANKING);
  }
}

/** Events: goals with a ranking for buying gold. */
export default feature({ managers: { pointGoldNewSer: PointGoldNewSer, pointGoldLimit: PointGoldLimit } });
