/** A draw as it was last asked for, by this screen or by any event: results offer to draw so again. */
export interface DrawRequest {
  /** The pool. */
  type?: number;
  /** The item that pays, 0 if none does. */
  id?: number;
  /** How many draws; for events, how many items they take. */
  cnt?: number;
  /** The currency that pays, 0 if none does. */
  srcType?: number;
  price?: number;
  /** The hero that was chosen. */
  herocardid?: number;
  itemid?: number;
  /** 0 one, 1 ten, 2 a batch. */
  counttype?: number;
  /** The screen of the event that asked. */
  cardTable?: { readonly isOpen: boolean; reqSummon(kind: 0 | 1): void };
  /** Offers not to ask again before jade is spent. */
  isTips?: boolean;
  /** What a confirmation does in place of the draw. */
  fun?: () => void;
}
