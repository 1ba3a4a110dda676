/** The function that opens the divine pillar. */
export const PILLAR_FUNCTION = 203;
/** Global parameter: free challenges of a day. */
export const FREE_CHALLENGES = 1326; // 天柱每日免费挑战次数
/** Global parameter: seconds in which a buff must be chosen. */
export const CHOOSING_TIME = 1333; // 天柱选择增益的秒数

/** What "30.17" asks for. */
export const PillarOpt = { FIGHT: 0, SWEEP: 1, RESET: 2, BUFF: 3 } as const;
/** What it answers. */
export const PillarCode = {
  EC_SUCC: 1,
  EC_COUNT: 2,
  EC_USED: 3,
  EC_FIGHTING: 4,
  EC_FORMATION: 5,
  EC_NO_INS: 7,
  EC_NO_FLOOR: 8,
  EC_SWEPT_SUCC: 9,
  EC_SWEPT_COUNT: 10,
  EC_RESET_SUCC: 11,
  EC_PASS: 12,
  EC_ALLPASS: 13,
  EC_FAIL: 14,
  EC_LOCK_FLOOR: 15,
  EC_USED_GODWEAPON: 16,
  EC_USED_GUARDIANSPIRIT: 17,
  EC_BUFF_EXIST: 18,
  EC_BUFF_NULL: 19,
  EC_RESET_ED: 20,
  EC_RESET_UNSUCC: 21,
} as const;

/** Whose side a buff is on. */
export const BuffSide = { OWN: '0', FOE: '1' } as const;
/** An empty place among buffs. */
export const NO_BUFF = '0';

/**
 * The buffs of both sides as the panel lines them up, around its middle: that of the floor, those that were chosen, and a place for
 * each battle to come. Chosen ones are "id_level_side_weight".
 */
export function buffStrips(
  floor: { readonly own?: string; readonly foe?: string },
  chosen: readonly string[],
  battles: number,
): { readonly own: string[]; readonly foe: string[] } {
  const strip = (first: string | undefined, side: string): string[] => {
    const buffs = [...(first ? [first] : []), ...chosen.filter((buff) => buff.split('_')[2] === side)];
    return [...buffs, ...Array.from({ length: Math.max(0, battles + 1 - buffs.length) }, () => NO_BUFF)];
  };
  return { own: strip(floor.own, BuffSide.OWN).reverse(), foe: strip(floor.foe, BuffSide.FOE) };
}
