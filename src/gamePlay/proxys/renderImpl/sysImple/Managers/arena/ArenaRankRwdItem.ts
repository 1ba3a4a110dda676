import { RankRewardCell } from '#game';

/** What some places of the arena get. */
export class ArenaRankRwdItem extends RankRewardCell {}
