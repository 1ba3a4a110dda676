/*
 * Finds the word shown for a guild's group in the list of those who race. Seeded and pending
 * guilds follow directly from their param; for param 1 the answer depends on the rank, the week,
 * the number of guilds and whether the race has ended. All of that is read from shared race data
 * at each call.
 */
import { StrTools } from '#game';
import type { SignedSect } from '../messages';
import type { RaceDay } from '../races/RaceDays';
import { raceEndOf } from '../races/raceEndOf';
import { ThreeRealmsOtherData } from '../races/ThreeRealmsOtherData';
import { ThreeRealmsInfo } from '../ThreeRealmsInfo';

/** A guild in the list of those who race. */
export interface ListedSect {
  /** The race of the list. */
  readonly id: number;
  readonly rank: number;
  readonly itemLength: number;
  readonly info: SignedSect;
}

const SEEDED = 1510; // 种子席位
const IN = 1511;
const RESERVE = 1512;
const PROMOTED = 1513;
const FINAL_FOUR = 1514;
const PENDING = 1516; // 待定
const LISTED = 4;

/** The group of a guild in that list. */
export class paramStatus {
  static readonly param0 = 0;
  static readonly param1 = 1;
  static readonly param2 = 2;

  static getNameByValue(entry: ListedSect): string {
    const { param } = entry.info;
    if (param === paramStatus.param0) return StrTools.getLocalText(SEEDED);
    if (param === paramStatus.param2) return StrTools.getLocalText(PENDING);
    return param === paramStatus.param1 ? StrTools.getLocalText(groupOf(entry)) : '';
  }
}

/** The first four are told how their race stands. */
function groupOf({ id, itemLength, rank }: ListedSect): number {
  const { MAX, days, nowWeek, openRace } = ThreeRealmsOtherData;
  // Guilds of another race, or outside ranks 1 to 4, get the plain word without a look at the
  // calendar.
  if (id !== openRace || rank < 1 || rank > LISTED) return IN;
  const isLast = nowWeek === MAX;
  const isHeld = ({ data1, data2 }: RaceDay): boolean => data1.type === openRace || data2.type === openRace;
  // In the last week only a day that holds the open race will do; in other weeks the first day of
  // the week is taken.
  const day = days.find((each) => each.week === nowWeek && (!isLast || isHeld(each)));
  const row = ThreeRealmsOtherData.getInfoById(openRace);
  if (!day || !row) return IN;
  const isFew = itemLength < row.minClanNum;
  // In practice the end of the race plays no part before the last week.
  if (ThreeRealmsInfo.isPractice && !isLast) return isFew ? RESERVE : IN;
  const isBefore = ThreeRealmsOtherData.isBefore(raceEndOf(day.timeDate, row));
  if (isLast) {
    // Here the end is tested before the number of guilds, so a small race still gets its final
    // four. In other weeks a race with too few guilds stays in reserve either way.
    if (!isBefore) return FINAL_FOUR;
    return isFew ? RESERVE : PROMOTED;
  }
  if (isFew) return RESERVE;
  return isBefore ? IN : PROMOTED;
}
