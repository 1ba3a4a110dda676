import { rankAt } from '../heroes/rankAt';
import type { Person } from '../Player';
import type { Book } from './Book';

/** Ids that each server has. */
export const IDS = 1_000_000;
/** Those of its robots follow this one, by their rows. */
const FIRST_ID = 800_000;
const LAST_ROW = 10_000;
/** Each server has so many, by their rows. */
const ROBOTS = 100;

/** A robot's line-up as tables have it, "100912_0|201010_1": heroes of its own level, and their places. */
export const fightersAt = (team: string, lev: number, firstId = 1): Person['fighters'] =>
  team.split('|').map((fighter, i) => {
    const [cardid, postype] = fighter.split('_').map(Number);
    return { cardid, postype, cardonlyid: firstId + i, lev, insqua: rankAt(lev) };
  });

/** The players that a server without players has, the strongest first. */
export function robotsOf(book: Pick<Book, 'table'>): Person[] {
  return book
    .table('mydb_racebot_tbl_utf8')
    .map((row) => ({
      id: Math.ceil(row['排名|d'] / ROBOTS) * IDS + FIRST_ID + row['排名|d'],
      name: row['名字_su8|s'],
      level: row['等级|d'],
      power: row['战力|d'],
      fighters: fightersAt(row['阵容|s'], row['等级|d']),
    }))
    .sort((a, b) => b.power - a.power);
}

/** How far players have come by a day of their server: docs/world.md has the curve. */
const CURVE = [
  [1, 50],
  [2, 58],
  [3, 61],
  [4, 65],
  [7, 70],
  [14, 80],
  [28, 92],
  [56, 107],
  [100, 120],
] as const;

/** The best of a server are ahead of it by half the days: else whoever plays every day would always be the first. */
const AHEAD = 1.5;

/** The highest level on a day of a server, from 1. */
export function highestOn(serverDay: number): number {
  const day = AHEAD * serverDay;
  const next = CURVE.findIndex(([each]) => each > day);
  const [to, high] = CURVE.at(next)!;
  const [from, low] = CURVE[next - 1] ?? [to, high];
  return next > 0 ? Math.floor(low + ((high - low) * (day - from)) / (to - from)) : high;
}

/** The row of a robot, 0 for players. */
export const robotRow = ({ id }: Pick<Person, 'id'>): number => {
  const row = (Number(id) % IDS) - FIRST_ID;
  return row > 0 && row < LAST_ROW ? row : 0;
};

/** The server that somebody's role was made on. */
export const zoneOf = ({ id }: Pick<Person, 'id'>): number => Math.floor(Number(id) / IDS);
