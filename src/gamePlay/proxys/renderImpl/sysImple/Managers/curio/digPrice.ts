/** A place to draw treasures from. */
export interface Hunt {
  /** Its number among the hunts. */
  readonly kind: number;
  /** What pays a draw, and what one costs in jade without it. */
  readonly token: number;
  readonly price: number;
}

/** The setting for how many draws a day can be paid in jade. */
export const DAILY_CAP = 577; // 古墓寻宝每日可用鸣玉的次数
export const TOMB: Hunt = { kind: 1, token: 640160, price: 100 };
export const DRAGON: Hunt = { kind: 2, token: 640161, price: 60 };
