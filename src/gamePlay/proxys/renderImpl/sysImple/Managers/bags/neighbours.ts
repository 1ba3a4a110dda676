import type { ItemRecord } from '#game';
import { neighboursOf } from '#game';

/** Features that the bag leads to, by the names that they give themselves. Those to come are missing. */
interface Neighbours {
  readonly vault?: { readonly BagLength: number; openMe(): boolean };
  readonly gemOperPanel?: { checkTip(): boolean; gemCalculate(): void };
  /** Keeps badges in a bag of their own. */
  readonly badgeManager?: { readonly showBagArr: readonly ItemRecord[] };
  /** So are runes. */
  readonly runeManager?: { readonly allRune: readonly ItemRecord[] };
  readonly batchComPanel?: { closeMe(): void };
}

export const neighbours = neighboursOf<Neighbours>();
