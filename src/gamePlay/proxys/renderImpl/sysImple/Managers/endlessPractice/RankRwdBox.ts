import { RankRewardCell } from '#game';

/** What some places of the ranking get, or everybody who comes as far in a day. */
export class RankRwdBox extends RankRewardCell {}
