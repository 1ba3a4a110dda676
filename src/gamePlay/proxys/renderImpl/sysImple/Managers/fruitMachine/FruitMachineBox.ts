import { RankRewardCell } from '#game';

/** A time in the seat, and its rewards. */
export class FruitMachineBox extends RankRewardCell {}
