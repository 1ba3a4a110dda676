import { expect, test } from 'vitest';
import type { EventRow } from './Calendar';
import { Calendar } from './Calendar';

const HUB = 2;
const WINDOW = 10;
const row = (id: number, type: number, subType: number, days = 7): EventRow =>
  ({ 主条目: id, '主条目|d': id, '活动类型|d': type, 'nActivityType|d': subType, '持续天数|d': days }) as never;
const hub = Array.from({ length: 12 }, (_, i) => row(i + 1, HUB, i + 1));
const days = Array.from({ length: 42 }, (_, day) => 20_000 + day);

test('several events of a hub run at a time, each for its days, and new ones come while others stay', () => {
  const calendar = new Calendar(hub);
  const running = days.map((day) => hub.filter((each) => calendar.runOf(each, day)));
  expect(Math.min(...running.map(({ length }) => length))).toBeGreaterThan(1);
  for (const each of hub) {
    const runs = days.flatMap((day) => calendar.runOf(each, day) ?? []);
    expect(runs.every(({ begin, end }) => end - begin === 7)).toBe(true);
    expect(new Set(runs.map(({ begin }) => begin)).size).toBeGreaterThan(1);
  }
});

test('what a window shows together runs together; two of a kind take turns', () => {
  const egg = row(1, WINDOW, 30);
  const tasks = row(2, WINDOW, 31);
  const otherEgg = row(3, WINDOW, 30);
  const calendar = new Calendar([egg, tasks, otherEgg], true);
  const seen = days.map((day) => [egg, tasks, otherEgg].map((each) => Number(!!calendar.runOf(each, day))).join(''));
  expect([...new Set(seen)].sort()).toEqual(['011', '110']);
});

test.each([HUB, 0])('an event with two rows has the prizes of one, then those of the other: type %i', (type) => {
  const rows = [row(1, type, 30), row(2, type, 30)];
  const calendar = new Calendar(rows, true);
  const seen = days.map((day) => rows.map((each) => Number(!!calendar.runOf(each, day))).join(''));
  expect([...new Set(seen)].sort()).toEqual(['01', '10']);
});

test('what belongs to no window of events rests no longer for a neighbour that runs longer', () => {
  const short = row(1, 0, 4);
  const calendar = new Calendar([short, row(2, 0, 15, 15)], false, 19_000);
  const begins = Array.from({ length: 112 }, (_, day) => calendar.runOf(short, 20_000 + day)?.begin ?? 0);
  expect(new Set(begins.filter(Boolean)).size).toBe(2);
});

test('newcomers are welcomed from their first day on, once', () => {
  const welcome = row(1, 4, 141);
  const calendar = new Calendar([welcome], false, 19_000);
  const joined = days[3];
  const runs = days.slice(3).filter((day) => calendar.runOf(welcome, day, joined));
  expect([runs[0], runs.length]).toEqual([joined, 7]);
  const second = { ...welcome, '距离开始时间间隔|d': 7 } as EventRow;
  const later = days.slice(3).filter((day) => calendar.runOf(second, day, joined));
  expect([later[0], later.length]).toEqual([joined + 7, 7]);
});

test('newcomers see what begins after them, and nothing twice', () => {
  const welcome = row(1, 4, 76);
  const later = row(2, HUB, 76);
  const calendar = new Calendar([welcome, ...hub, later], false, 19_000);
  const joined = days[3];
  const runs = [...hub, later].flatMap((each) =>
    days.slice(3).map((day) => ({ each, run: calendar.runOf(each, day, joined) })),
  );
  const seen = runs.filter(({ run }) => run);
  expect(seen.length).toBeGreaterThan(0);
  expect(seen.filter(({ run }) => run!.begin < joined)).toEqual([]);
  const twice = days
    .slice(3)
    .filter((day) => calendar.runOf(welcome, day, joined) && calendar.runOf(later, day, joined));
  expect(twice).toEqual([]);
});

test('no event of newcomers begins late or ends early because the same runs in their own window', () => {
  const later = row(2, HUB, 76);
  const welcome = { ...row(1, 4, 76), '距离开始时间间隔|d': 7 } as EventRow;
  const calendar = new Calendar([welcome, later], false, 19_000);
  for (const joined of days.slice(0, 21)) {
    const seen = days.flatMap((day) => (day >= joined && calendar.runOf(later, day, joined)) || []);
    const whole = seen.filter(({ begin, end }) => end <= days.at(-1)! && begin >= joined);
    for (const run of whole)
      expect([joined, seen.filter(({ begin }) => begin === run.begin).length]).toEqual([joined, 7]);
  }
});

test('passes of four weeks follow one another without a pause, and newcomers find none that is nearly over', () => {
  const length = 28;
  const passes = [0, 1, 2, 3].map(
    (i) => ({ ...row(i + 1, 100 + i, 1, length), '距离开始时间间隔|d': 1 + i * length }) as EventRow,
  );
  const calendar = new Calendar(passes, false, 20_000);
  const year = Array.from({ length: 365 }, (_, day) => 20_001 + day);
  expect(year.filter((day) => passes.filter((pass) => calendar.runOf(pass, day)).length !== 1)).toEqual([]);
  const rests = year.flatMap((joined) =>
    passes.flatMap((pass) => calendar.runOf(pass, joined, joined) ?? []).map(({ end }) => end - joined),
  );
  expect(Math.min(...rests)).toBe(length / 2);
});

test('an announced event begins on its day, and rests before it comes again', () => {
  const announced = { ...row(1, HUB, 1), '距离开始时间间隔|d': 8 } as EventRow;
  const calendar = new Calendar([announced], false, 20_000);
  const runs = days.flatMap((day) => calendar.runOf(announced, day)?.begin ?? []);
  expect([...new Set(runs)]).toEqual([20_008, 20_029]);
});

test('newcomers who were told of an event find it, though their own window has the same', () => {
  const announced = { ...row(1, HUB, 76), '距离开始时间间隔|d': 8 } as EventRow;
  const calendar = new Calendar([announced, row(2, 4, 76)], false, 20_000);
  expect(calendar.runOf(announced, 20_008, 20_006)?.begin).toBe(20_008);
});

test('a ranking of draws runs while there is something to draw', () => {
  const draws = row(1, HUB, 72);
  const ranking = row(2, 41, 1);
  const calendar = new Calendar([ranking, ...hub.slice(0, 5), draws], false, 19_000);
  const runsOf = (each: EventRow) => days.map((day) => calendar.runOf(each, day));
  expect(runsOf(ranking)).toEqual(runsOf(draws));
  expect(runsOf(ranking).some(Boolean)).toBe(true);
});

test.each([['2026-02-17'], ['2027-02-06'], ['2030-02-03']])(
  'what belongs to the New Year of %s comes with it, once a year, also to those who join in the middle',
  (date) => {
    const newYear = Date.parse(date) / 86_400_000;
    const couplets = row(1, 47, 111);
    const calendar = new Calendar([couplets], false, 20_000);
    const year = Array.from({ length: 300 }, (_, i) => newYear - 30 + i);
    const begins = new Set(year.flatMap((day) => calendar.runOf(couplets, day)?.begin ?? []));
    expect([...begins]).toEqual([newYear - 3]);
    expect(calendar.runOf(couplets, newYear, newYear)?.end).toBe(newYear + 4);
  },
);

test('one payment counts for newcomers or for everybody, not for both', () => {
  const welcome = row(1, 4, 4);
  const forAll = row(2, 0, 4);
  const calendar = new Calendar([welcome, forAll], false, 19_000);
  const both = days.flatMap((joined) =>
    days.filter((day) => day >= joined && [welcome, forAll].every((each) => calendar.runOf(each, day, joined))),
  );
  expect(both).toEqual([]);
});

test('the second pass of logins begins when the first one of its player is over', () => {
  const pass = { ...row(1, 0, 15, 15), '距离开始时间间隔|d': 15 } as EventRow;
  const calendar = new Calendar([pass], false, 19_990);
  const joined = days[0];
  const seen = days.filter((day) => calendar.runOf(pass, day, joined));
  expect([seen[0], seen.length]).toEqual([joined + 15, 15]);
});

test('windows are spread evenly over the year', () => {
  const windows = Array.from({ length: 40 }, (_, i) => row(i + 1, 200 + i, 1));
  const calendar = new Calendar(windows, false, 19_000);
  const running = days.map((day) => windows.filter((each) => calendar.runOf(each, day)).length);
  expect([Math.min(...running), Math.max(...running)]).toEqual([5, 5]);
});
