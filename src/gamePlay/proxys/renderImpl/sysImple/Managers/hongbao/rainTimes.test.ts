/*
 * Checks the rain schedule on both sides of its edges: a rain's first second is wet, and the
 * second at which it ends is dry.
 */
import { expect, test } from 'vitest';
import { rainAt, rainTimes } from './rainTimes';

const settings: Readonly<Record<number, number>> = { 642: 12, 643: 0, 644: 20, 645: 0, 646: 1800 };
const times = rainTimes((id) => settings[id]);
const at = (hour: number, minute = 0, second = 0) => 3600 * hour + 60 * minute + second;

// After the evening rain the next change lies beyond midnight: at(36) is 129,600, a day of 86,400
// and noon's 43,200.
test.each([
  { now: at(11, 59, 59), isOn: false, isAm: true, until: at(12) },
  { now: at(12), isOn: true, isAm: true, until: at(12, 30) },
  { now: at(12, 30), isOn: false, isAm: false, until: at(20) },
  { now: at(20, 29, 59), isOn: true, isAm: false, until: at(20, 30) },
  { now: at(20, 30), isOn: false, isAm: true, until: at(36) },
])('at second $now the next change is at $until', ({ now, ...rain }) => {
  expect(rainAt(now, times)).toEqual(rain);
});
