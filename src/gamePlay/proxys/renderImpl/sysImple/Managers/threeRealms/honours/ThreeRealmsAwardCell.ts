import { RankRewardCell } from '#game';

/** What places in a race get. */
export class ThreeRealmsAwardCell extends RankRewardCell {}
