/*
 * Checks the row helpers for tiers and records: which tiers are reached, how far the track between
 * them fills, where the list begins and how records are grouped. The rows are small enough to work
 * out each expected value by hand. Order counts in the results, since whole arrays are compared.
 */
import { expect, test } from 'vitest';
import { recordEntries } from './recordEntries';
import { targetOf, tierRows, trackOf } from './tierRows';

const tiers = [100, 200, 400].map((param1, i) => ({ index: i + 1, param1, rwd0: '' }));

test.each([
  {
    damage: 99,
    reached: 0,
    tracks: [
      { up: 0, down: 0 },
      { up: 0, down: 0 },
    ],
  },
  {
    damage: 100,
    reached: 1,
    tracks: [
      { up: 0, down: 0 },
      { up: 0, down: 0 },
    ],
  },
  {
    damage: 125,
    reached: 1,
    tracks: [
      { up: 0, down: 0.5 },
      { up: 0, down: 0 },
    ],
  },
  {
    damage: 175,
    reached: 1,
    tracks: [
      { up: 0, down: 1 },
      { up: 0.5, down: 0 },
    ],
  },
  {
    damage: 900,
    reached: 3,
    tracks: [
      { up: 0, down: 1 },
      { up: 1, down: 1 },
    ],
  },
])('damage of $damage reaches $reached tiers, and the track fills up to there', ({ damage, reached, tracks }) => {
  const rows = tierRows(tiers, damage, [], 0);
  expect(rows.filter(({ canGet }) => canGet)).toHaveLength(reached);
  // Each gap fills in halves: between 100 and 200 the first row's down covers 100 to 150 and the
  // next row's up 150 to 200, so 175 gives 1 and 0.5.
  expect(rows.slice(0, 2).map((row) => trackOf(row, damage))).toEqual(tracks);
});

test('the list of tiers begins at the last one reached, else at the last one claimed', () => {
  // Results are positions from 0: at 250 the second tier is the last one reached; with no harm the
  // last one claimed counts; an empty list gives 0.
  expect([targetOf(tierRows(tiers, 250, [1], 0)), targetOf(tierRows(tiers, 0, [1, 2], 0)), targetOf([])]).toEqual([
    1, 1, 0,
  ]);
});

const record = (bosslevel: number, type: number, time: number) => ({
  bosslevel,
  type,
  time,
  prize: '',
  headid: 0,
  headframeid: 0,
  level: 1,
  name: '',
});
const shown = (...records: ReturnType<typeof record>[]) =>
  recordEntries([{ level: 1 }, { level: 2 }], records).map((entry) => entry.map(({ time, type }) => `${type}@${time}`));

test('whoever drove a beast away stands beside whoever hurt it most', () => {
  // Two of one beast belong together, whatever their times.
  expect(shown(record(1, 1, 5), record(1, 0, 9))).toEqual([['0@9', '1@5']]);
  // The type 1 record with the same time is paired, and the one from 5 is left out.
  expect(shown(record(1, 0, 9), record(1, 1, 9), record(1, 1, 5))).toEqual([['0@9', '1@9']]);
  expect(shown(record(1, 0, 3), record(2, 0, 8), record(2, 1, 8), record(2, 0, 6), record(2, 1, 6))).toEqual([
    ['0@8', '1@8'],
    ['0@6', '1@6'],
    ['0@3'],
  ]);
  // Level 7 is not among the levels given, so its record is dropped.
  expect(shown(record(7, 0, 3))).toEqual([]);
});
