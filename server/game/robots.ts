import type { Person } from '../sample';
import type { Book } from './Book';

/** Ids that each server has. */
export const IDS = 1_000_000;
/** Those of its robots follow this one, by their rows. */
const FIRST_ID = 800_000;
const LAST_ROW = 10_000;
/** Each server has so many, by their rows. */
const ROBOTS = 100;
/** Opponents are heroes by this number and their sign. */
const HEROES = 1_000_000;
const LEVELS_A_RANK = 20;

/** The players that a server without players has, the strongest first. */
export function robotsOf(book: Book): Person[] {
  const forms = new Map(
    [...book.table('mydb_cardobj_tbl')].reverse().map((row) => [row['英雄标识|d'], row['英雄ID|d']]),
  );
  return book
    .table('mydb_racebot_tbl_utf8')
    .map((row) => ({
      id: Math.ceil(row['排名|d'] / ROBOTS) * IDS + FIRST_ID + row['排名|d'],
      name: row['名字_su8|s'],
      level: row['等级|d'],
      power: row['战力|d'],
      fighters: row['阵容|s'].split('|').flatMap((fighter, i) => {
        const [foe, postype] = fighter.split('_').map(Number);
        const cardid = forms.get(foe - HEROES);
        const lev = row['等级|d'];
        return cardid ? [{ cardid, postype, cardonlyid: i + 1, lev, insqua: Math.floor(lev / LEVELS_A_RANK) }] : [];
      }),
    }))
    .sort((a, b) => b.power - a.power);
}

/** The row of a robot, 0 for players. */
export const robotRow = ({ id }: Pick<Person, 'id'>): number => {
  const row = (Number(id) % IDS) - FIRST_ID;
  return row > 0 && row < LAST_ROW ? row : 0;
};
