/** What a place of the altar waits for, as its table numbers it. */
export const UnlockType = {
  /** The level of the crystal that heroes share. */
  ShareLv: 1,
  /** The stars of all who stand for the camp. */
  TotalStar: 2,
  /** A hero of the camp with so many stars. */
  NeedStar: 3,
  /** The level of the altar. */
  BuildLev: 4,
} as const;

/** The function that opens the altar. It wants a hero of nine stars, too. */
export const OPENS = 96;
/** Places of a camp. */
export const SLOTS = 6;
/** The last place is the core. */
export const CORE = 6;
/** Its building of the homeland. */
export const ALTAR = 6;
/** Global parameter: the highest star that counts. */
export const MOST_STARS = 624; // 封神台计入英雄的最高星级
/** `mType` of "2.130". */
export const ConferOper = { PLACE: 0, TAKE_OFF: 1 } as const;

export interface Condition {
  readonly type: number;
  readonly value: number;
}

/** How far a player has come for a camp; `star` is the best hero of it. */
interface Reached {
  readonly share: number;
  readonly total: number;
  readonly star: number;
  /** None is no reason to keep a place shut. */
  readonly altar?: number;
}

export function firstUnmet(conditions: readonly Condition[], reached: Reached): Condition | null {
  const has: Readonly<Record<number, number>> = {
    [UnlockType.ShareLv]: reached.share,
    [UnlockType.TotalStar]: reached.total,
    [UnlockType.NeedStar]: reached.star,
    [UnlockType.BuildLev]: reached.altar ?? Number.POSITIVE_INFINITY,
  };
  return conditions.find(({ type, value }) => (has[type] ?? 0) < value) ?? null;
}

/** Who stands in the core counts only as long as the stars of the camp keep it open. */
export const keepsCore = (conditions: readonly Condition[], total: number): boolean =>
  conditions.every(({ type, value }) => type !== UnlockType.TotalStar || total >= value);

/** Of several copies of a hero only the best counts, and of equals the last: the core is worth more. */
export const bestCopy = <H extends { readonly star: number }>(copies: readonly H[]): H | undefined =>
  copies.reduce<H | undefined>((best, each) => (best && best.star > each.star ? best : each), undefined);
