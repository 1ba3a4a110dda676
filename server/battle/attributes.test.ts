import { readFileSync } from 'node:fs';
import { expect, test, vi } from 'vitest';
import { chance } from '#test/chance';
import { sources } from '#tools/build/sources';
import { readRules } from '../host/readSources';
import type { Army } from './Army';
import { Fights } from './Fights';

const { book, codec, goods } = readRules();
/** Any place will do between two armies. */
const FIELD = 1060;
const CHIEF = 65_842_001;
/** Who begins with less than half of its life becomes an immortal at once. */
const WEARY = 0.45;
/** Who has as little falls at once, and its pet comes. */
const FALLING = 0.00001;
const FIGHTS = 12;
const LUCK = 2;
const ASCENSION = [63782001, 5] as const;
/** The first one shields its side, the second one strikes. */
const SHIELDS = 63026001;
const STRIKES = 63026002;

/** One of each camp, and of each job; some keep others from acting. */
const heroes = [100305, 200105, 300505, 400805, 502205, 601005];
const pet = {
  row: book.table('mydb_pet_tbl')[0],
  rates: { 1: 6000, 2: 6000, 3: 3000, 8: 9000 },
  more: {},
  cp: 10_000,
};
const armyWith = (attrs: string, guardian = STRIKES): Army => ({
  name: '',
  power: 1,
  guard: { id: 1, skill: [guardian, 1] },
  fighters: heroes.map((cardid, place) => ({
    hero: { cardid, lev: 60, insqua: 0 },
    place,
    bonus: { attrs: `1_1000000|${attrs}`, skills: [ASCENSION], pet },
  })),
});

interface Case {
  /** What the foes have, so that it can count. */
  readonly foes?: string;
  readonly place?: number;
  /** The life with which the heroes begin, 0 to 1. */
  readonly left?: number;
  readonly guardian?: number;
}

/** What an army with these attributes does to the other side, and what it bears. The same dice fall each time. */
function fightWith(attrs: string, { foes = '', guardian, left = WEARY, place = FIELD }: Case) {
  const before = new Map(heroes.map((_, i) => [i, left]));
  const tired = new Map(heroes.map((_, i) => [i, WEARY]));
  const foe = place === CHIEF ? undefined : armyWith(foes);
  const terms = foe ? { foeLives: tired } : { foeAttrs: foes };
  const fights = new Fights(book, goods, codec);
  vi.spyOn(Math, 'random').mockImplementation(chance(LUCK));
  const sums = { deals: 0, bears: 0 };
  for (let i = 0; i < FIGHTS; i++) {
    const { harm, lives } = fights.fight(place, armyWith(attrs, guardian), foe, before, terms);
    sums.deals += harm;
    sums.bears += heroes.reduce((sum, _, at) => sum + left - lives.get(at)!, 0);
  }
  return sums;
}

const armed = '2_3000|3_3000';
type Gift = readonly [type: number, value: number, more?: Case];
/** More harm done. */
const dealing: readonly Gift[] = [
  [2, 2000],
  [4, 5000],
  [8, 900],
  [7, 5000],
  [10, 300, { foes: '11_300' }],
  [12, 500],
  [13, 1000],
  [16, 500, { foes: '15_500' }],
  // Who can't be kept from acting strikes more often.
  [18, 500],
  [21, 1000],
  [23, 500],
  ...[25, 26, 27, 28].map((type) => [type, 1000] as const),
  [29, 3000],
  [34, 800, { foes: armed }],
  [36, 500],
  [39, 50],
  [40, 500],
  [43, 500],
  [45, 500, { place: CHIEF }],
  [51, 2000],
  [54, 1000, { foes: '52_3000' }],
  [62, 5000],
  [71, 1000],
  ...[73, 74, 75, 76, 77, 78].map((type) => [type, 2000] as const),
  ...[85, 86, 87, 88, 89, 90].map((type) => [type, 5000] as const),
  ...[91, 92, 93, 94, 95, 96].map((type) => [type, 1000] as const),
  [107, 5000, { left: FALLING }],
  [112, 2000],
];
/** Less life lost. */
const bearing: readonly Gift[] = [
  [1, 1_000_000],
  [3, 2000],
  [5, 5000],
  [6, 5000],
  [9, 500],
  [11, 300],
  [14, 500, { foes: '12_500' }],
  [15, 500],
  [17, 500],
  [19, 2000],
  [20, 2000],
  [22, 800],
  [24, 500],
  ...[30, 31, 32, 33].map((type) => [type, 1000] as const),
  [35, 800, { foes: '34_800' }],
  [37, 500],
  [38, 1000, { guardian: SHIELDS }],
  [44, 500],
  [46, 500, { place: CHIEF, foes: '2_20000' }],
  [52, 2000],
  [55, 1000, { foes: '54_1000' }],
  [63, 5000],
  [72, 800],
  ...[79, 80, 81, 82, 83, 84].map((type) => [type, 1000, { foes: `${type - 6}_3000` }] as const),
  ...[101, 102, 103, 104, 105, 106].map((type) => [type, 1000] as const),
];
/** Percentages need something of which they are a part. */
const bases: Readonly<Record<number, string>> = {
  35: '3_3000',
  55: '52_3000',
  62: '51_3000',
  63: '52_3000',
  ...Object.fromEntries([85, 86, 87, 88, 89, 90].map((type) => [type, `${type - 12}_3000`])),
};

const named = (gifts: readonly Gift[]) => gifts.map((gift) => ({ type: gift[0], gift }));

/** How much more there is of it than without the attribute. */
function growth(what: 'deals' | 'bears', [type, value, more = {}]: Gift): number {
  const base = bases[type] ?? '';
  return fightWith(`${base}|${type}_${value}`, more)[what] / fightWith(base, more)[what];
}

test.each(named(dealing))('heroes with attribute $type do more harm', ({ gift }) => {
  expect(growth('deals', gift)).toBeGreaterThan(1.01);
});

test.each(named(bearing))('heroes with attribute $type lose less life', ({ gift }) => {
  expect(growth('bears', gift)).toBeLessThan(0.99);
});

/** Those of relics count in their own arts, and 999 is power alone. */
const elsewhere = [109, 110, 999];
/** Columns of attributes. Where a job or a camp stands first, the types are common ones. */
const GIVES = /(^|[^业营])属性|attr/i;

test('nothing gives an attribute that battles ignore', () => {
  const known = new Set([...[...dealing, ...bearing].map(([type]) => type), ...elsewhere]);
  const idle = sources('.tsv', 'tables').flatMap((file) => {
    const [labels, ...rows] = readFileSync(file, 'utf8')
      .split(/\r?\n/)
      .map((line) => line.split('\t'));
    const columns = labels.flatMap((label, i) => (GIVES.test(label) ? i : []));
    const given = rows.flatMap((row) => columns.flatMap((i) => [...(row[i] ?? '').matchAll(/(?:^|\|)(\d+)_/g)]));
    const types = new Set(given.map(([, type]) => Number(type) % 1000));
    return [...types].filter((type) => !known.has(type)).map((type) => `${type} in ${file}`);
  });
  expect(idle).toEqual([]);
});
