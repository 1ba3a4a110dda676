import type { Player } from '#sample';
import { weekOf } from '#sample';
import { SEASON_WEEKS } from '../races/raceRules';

/** The function that seasons need; the practice opens earlier. */
const FUNCTION = 195;
const PRACTICE = 209;
/** Weeks begin on Mondays: the first day of all was a Thursday. */
const MONDAY = 3;

export interface WarSeason {
  /** From 1; 0 is practice. */
  readonly number: number;
  /** From 1. */
  readonly week: number;
  /** The Monday on which it began, as a day. */
  readonly begin: number;
  /** The Monday of this week. */
  readonly monday: number;
  /** When no event rests, the weekday of today: then practice is held every day. 0 leaves it to its row. */
  readonly practiceDay: number;
}

/** What players need to take part now. */
export const functionOf = ({ number }: WarSeason): number => (number ? FUNCTION : PRACTICE);

/** Practice until the oldest server is old enough, then seasons with a week of practice after each. */
export function warSeason(player: Pick<Player, 'allEvents' | 'everywhere' | 'row' | 'today'>): WarSeason {
  const { allEvents, everywhere, today } = player;
  const needed = player.row('mydb_FunctionOpen_tbl', FUNCTION)?.['开服天数|d'] ?? 0;
  const opened = today - everywhere.serverDay + 1;
  const monday = weekOf(today) * 7 - MONDAY;
  // The first Monday on which the function is open.
  const first = weekOf(opened + needed + 6);
  const weeks = weekOf(today) - first;
  const week = (weeks % (SEASON_WEEKS + 1)) + 1;
  if (weeks < 0 || week > SEASON_WEEKS) {
    const practiceDay = allEvents ? today - monday + 1 : 0;
    return { number: 0, week: 1, begin: monday, monday, practiceDay };
  }
  const number = Math.floor(weeks / (SEASON_WEEKS + 1)) + 1;
  return { number, week, begin: monday - 7 * (week - 1), monday, practiceDay: 0 };
}
