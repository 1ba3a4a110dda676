import { expect, test } from 'vitest';
import { FunOpenType } from './FunOpenType';
import { nextDoors } from './nextDoors';
import type { Gate, Reached } from './openRules';
import { closedBy, reaches } from './openRules';

const open = { openSoon: 0, daysOpen: 0, reqVip: 0, needPass: 0, dwOpenLevel: 0, worldLev: 0, maxStar: 0, reqCp: 0 };
const player: Reached = { level: 30, vip: 3, stage: 12, day: 5, worldLev: 2, star: 5, power: 1000 };

test.each<[string, Partial<typeof open>, Gate | null]>([
  ['nothing asked', {}, null],
  ['the fifth day is not over', { daysOpen: 5 }, 'day'],
  ['it opened today', { daysOpen: 4 }, null],
  ['the VIP level is reached', { reqVip: 3 }, null],
  ['a stage that comes next', { needPass: 12 }, 'stage'],
  ['a stage that is done', { needPass: 11 }, null],
  ['the level is reached', { dwOpenLevel: 30 }, null],
  ['combat power', { reqCp: 1001 }, 'power'],
  ['a day and a level: the day is told first', { daysOpen: 9, dwOpenLevel: 99 }, 'day'],
  ['announced, whatever else holds', { openSoon: 1, dwOpenLevel: 9999 }, 'soon'],
])('%s', (_, conditions, gate) => {
  expect(closedBy({ ...open, ...conditions }, player)).toBe(gate);
});

test('some conditions are reached at their value, others above it', () => {
  const { Level, Chapter, Day, Worldlevel, Vip } = FunOpenType;
  const at = [Level, Chapter, Day, Worldlevel, Vip].map((kind, i) => reaches(kind, [30, 12, 5, 2, 3][i], player));
  expect(at).toEqual([true, false, false, true, false]);
});

test('the door that one is nearest to is announced, by levels, days or stars', () => {
  const door = (name: string, conditions: Partial<typeof open>, castLev = 0, neednotice = 1) => ({
    ...open,
    ...conditions,
    castLev,
    name,
    neednotice,
  });
  const doors = [
    door('open', { dwOpenLevel: 30 }),
    door('never', { dwOpenLevel: 9999 }),
    door('of stars', { maxStar: 6 }),
    door('in four levels', { dwOpenLevel: 34 }),
    door('in three days', { daysOpen: 7 }),
    door('untold', { dwOpenLevel: 31 }, 0, 0),
    door('too early to tell', { dwOpenLevel: 32 }, 31),
  ];
  const next = (reached: Partial<Reached>) => nextDoors(doors, { ...player, ...reached })[0]?.name;
  expect([{}, { day: 8 }, { day: 8, level: 34 }, { day: 8, level: 34, star: 6 }].map(next)).toEqual([
    'in three days',
    'in four levels',
    'of stars',
    undefined,
  ]);
});
