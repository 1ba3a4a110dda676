/** The tiers of prizes, and the plates that hold them. */
export const Tier = { BIG: 1, SECOND: 2, NORMAL: 3 } as const;
/** How likely a prize of each tier is, against all others. */
export const tierWeights: Readonly<Record<number, number>> = { [Tier.BIG]: 8, [Tier.SECOND]: 15, [Tier.NORMAL]: 100 };
export const PLATES = 12;
/** Global parameter: the draw item. */
export const DRAW_ITEM = 561; // 节庆自选抽奖用的道具
/** Global parameter: draws that bring the big prize at the latest. */
export const SURE_AFTER = 562; // 节庆自选抽奖多少次必得大奖
const BIG_AT = 564;
const SECONDS_AT = [565, 566] as const;

interface Prize {
  readonly type: number;
}

/** The tier of each plate. */
export const tiersOf = (parameter: (id: number) => number): readonly number[] =>
  Array.from({ length: PLATES }, (_, i) => {
    if (i + 1 === parameter(BIG_AT)) return Tier.BIG;
    return SECONDS_AT.some((id) => i + 1 === parameter(id)) ? Tier.SECOND : Tier.NORMAL;
  });

/** Which prize lies on which plate: the first of its tier that has none yet. */
export function ringOf<P extends Prize>(pool: readonly P[], tiers: readonly number[]): readonly (P | undefined)[] {
  const left = [...pool];
  return tiers.map((tier) => {
    const at = left.findIndex(({ type }) => type === tier);
    return at < 0 ? undefined : left.splice(at, 1)[0];
  });
}
