import type { Deed, Row } from '../Player';
import type { Book } from './Book';

/** What a new role has. */
export interface Beginning {
  readonly level: number;
  /** Items, currencies and pieces. */
  readonly items: string;
  readonly heroes: readonly (readonly [form: number, level: number])[];
  /** Yuan. */
  readonly vouchers?: number;
  /** What was done before. */
  readonly deeds: Readonly<Partial<Record<Deed, number>>>;
}

/** A guard, a swordsman, a mage and a healer: the others have to be earned. */
const FIRST: Beginning = {
  level: 1,
  items: '701001_600|701002_60|701013_500',
  heroes: [
    [200204, 1],
    [301404, 1],
    [100404, 1],
    [100105, 1],
  ],
  deeds: {},
};

/** Some of every kind that the screens show, for somebody of level 60. */
const ITEMS = [
  '701001_100000|701002_5000|701013_50000|701018_2000|701009_100',
  '207007_5|207005_3|207003_20|207004_8|206001_40|206006_30|206070_12|206009_6|209101_10|209102_5|209001_2|400001_60',
  '208001_3|208003_2|208101_1|110010_1|110011_1|110050_1|110061_1|110072_1|110083_1|110091_1',
  '521001_60|521003_20',
].join('|');

/** Material and company of the same player. */
const HEROES: Beginning['heroes'] = [
  ...([
    [100105, 1],
    [100105, 1],
    [100305, 1],
    [200105, 1],
    [200305, 1],
    [300805, 1],
    [303105, 1],
    [400105, 1],
  ] as const),
  ...([
    [201009, 66],
    [303008, 58],
    [600608, 55],
    [400107, 52],
    [500607, 47],
    [101107, 45],
    [200307, 41],
  ] as const),
  ...([
    [300806, 38],
    [400306, 33],
    [600206, 30],
    [502206, 26],
    [200506, 22],
    [100906, 20],
  ] as const),
  ...([
    [302305, 16],
    [400405, 12],
    [500805, 10],
    [601005, 5],
    [201205, 1],
    [500205, 1],
  ] as const),
  ...([
    [100404, 8],
    [300704, 4],
    [400904, 1],
    [600704, 1],
    [503004, 1],
    [200904, 1],
  ] as const),
];

/** The level of the player whom these lists describe. */
const DESCRIBED = 60;
const LEVELS_A_STAR = 35;
/** Bosses that are always left to fight. */
const BOSSES_LEFT = 5;

/** Bosses hold players up longer than levels do, more so from level to level. */
const FIRST_HARD = 60;
const LEVELS_BEHIND = 5;

/** How many stages somebody of this level has usually passed. */
export function passedAt(level: number, stages: readonly Row<'mydb_maoxianfuben_tbl'>[]): number {
  const ahead = Math.max(0, level - FIRST_HARD) / LEVELS_BEHIND;
  return stages.filter((row) => row['开启挑战所需等级|d'] < level - ahead).length;
}

/** What somebody of this level has who has played so far. */
export function beginningAt(level: number, book: Book): Beginning {
  if (level <= 1) return FIRST;
  const part = level / DESCRIBED;
  const stages = book.table('mydb_maoxianfuben_tbl');
  const stagePass = Math.min(passedAt(level, stages), stages.length - BOSSES_LEFT);
  const items = ITEMS.split('|').map((entry) => {
    const [item, count] = entry.split('_').map(Number);
    return `${item}_${Math.ceil(count * part)}`;
  });
  return {
    level,
    items: items.join('|'),
    heroes: HEROES.map(([form, lev]) => [
      grown(form, (level - DESCRIBED) / LEVELS_A_STAR, book),
      Math.ceil(lev * part),
    ]),
    deeds: { stagePass, stageFight: stagePass, summonTimes: 2 * level, quickHunt: level, huntReward: 3 * level },
  };
}

/** The form with so many more stars, or the next one that there is. */
function grown(form: number, stars: number, book: Book): number {
  const sign = Math.floor(form / 100);
  const forms = book.table('mydb_cardobj_tbl').filter((row) => row['英雄标识|d'] === sign);
  // What just came in has not grown.
  const wanted = form % 100 > 5 ? (form % 100) + stars : 0;
  const fitting = forms.filter((row) => row['星级|d'] <= wanted).at(-1) ?? forms[0];
  return fitting['英雄ID|d'];
}
