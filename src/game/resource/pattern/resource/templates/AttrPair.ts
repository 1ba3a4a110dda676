/** An attribute and how much of it. Percentages are in ten-thousandths. */
export interface AttrPair {
  readonly type: number;
  readonly value: number;
  /** Shown by its wide name. */
  readonly layout?: boolean;
}

/** One that can still grow. */
export type AttrEntry = { -readonly [K in keyof AttrPair]: AttrPair[K] };
