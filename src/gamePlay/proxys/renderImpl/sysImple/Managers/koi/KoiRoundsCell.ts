import { RankRewardCell } from '#game';

/** The prize of a day. */
export class KoiRoundsCell extends RankRewardCell {}
