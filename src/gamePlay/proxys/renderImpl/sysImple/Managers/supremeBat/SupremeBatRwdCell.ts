import { RankRewardCell } from '#game';

/** A place, and what it gets. */
export class SupremeBatRwdCell extends RankRewardCell {}
