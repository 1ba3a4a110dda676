import { eTeQuanType } from '#src/gamePlay/proxys/logicImpl/types/pb/enum/eTeQuanType';

/** What the client and the server count alike. */

/** What "2.206" asks for. */
export const Operate = {
  LEVEL_UP: 1,
  SPEED: 2,
  PLACE: 3,
  REMOVE: 4,
  COLLECT: 5,
  ASK_GUILD: 6,
  HELP_GUILD: 7,
} as const;

/** Conditions of a building's level. */
export const Lock = { PLAYER_LEVEL: 0, MAIN_BUILDING_LEVEL: 1, OPEN_DAY: 2 } as const;

export interface Standing {
  readonly level: number;
  readonly day: number;
  /** Of the main building; not known before the first sync. */
  readonly main?: number;
}

/** Whether it keeps the building where it is. Another building can never be higher than the main one. */
export function isUnmet([kind, value]: readonly number[], { day, level, main }: Standing): boolean {
  if (kind === Lock.PLAYER_LEVEL) return level < value;
  if (kind === Lock.MAIN_BUILDING_LEVEL) return main !== undefined && main < value + 1;
  return kind === Lock.OPEN_DAY && day <= value;
}

/** Whether the building stands idle: the main one never keeps it so. */
export const isIdle = (locks: readonly (readonly number[])[], standing: Standing): boolean =>
  locks.some((lock) => lock[0] !== Lock.MAIN_BUILDING_LEVEL && isUnmet(lock, standing));

/** The privileges that raise what a building makes, and what it finds. */
const outputs: Readonly<Record<number, number>> = {
  0: eTeQuanType.JIAYUAN_JIANMU,
  1: eTeQuanType.JIAYUAN_JIXIA,
  3: eTeQuanType.JIAYUAN_MIWU,
  4: eTeQuanType.JIAYUAN_SHI,
  5: eTeQuanType.JIAYUAN_GUANXING,
};
const finds: Readonly<Record<number, number>> = {
  1: eTeQuanType.JIAYUAN_SPECIAL_JIXIA,
  3: eTeQuanType.JIAYUAN_SPECIAL_MIWU,
  4: eTeQuanType.JIAYUAN_SPECIAL_SHI,
  5: eTeQuanType.JIAYUAN_SPECIAL_GUANXIN,
};
const NONE = -1;
export const outputPrivilege = (type: number, special = false): number => (special ? finds : outputs)[type] ?? NONE;

/** Rates are in ten-thousandths. */
export const withRates = (amount: number, rates: number): number => Math.floor(amount * (1 + rates / 10_000));
export const shortened = (seconds: number, rate: number): number => Math.ceil(seconds * (1 - rate / 10_000));

/** An item, how many of it, and its chance in ten-thousandths. */
type Find = readonly number[];

/**
 * The chances of an hour, with what those who work there add. Where something is found every hour, the better things
 * come instead of the plainest.
 */
export function findChances(pool: readonly Find[], rate: number): Find[] {
  const raised = pool.map(([item, count, chance]) => [item, count, chance * (1 + rate / 10_000)]);
  const sum = pool.reduce((all, [, , chance]) => all + chance, 0);
  if (sum < 10_000) return raised;
  const better = raised.slice(1).reduce((all, [, , chance]) => all + chance, 0);
  const room = Math.min(1, 10_000 / Math.max(better, 1));
  return raised.map(([item, count, chance], i) => [item, count, i ? chance * room : Math.max(0, 10_000 - better)]);
}
