/*
 * Replays strings of won and lost fights on a `Climb` of three small grades and compares where
 * each ends.
 */
import { expect, test } from 'vitest';
import { Climb } from './Climb';

/**
 * Each top is the one before plus the span, since `Climb` takes a grade's bottom from the previous
 * top.
 */
const grades = [
  { top: 60, span: 60, buffer: 20, series: [1, 2] },
  { top: 140, span: 80, buffer: 30, series: [2, 3] },
  { top: 240, span: 100, buffer: 40, series: [2, 3] },
] as const;

/** Each letter is a fight that was won or lost, for 50 points. */
const after = (fights: string) => {
  const climb = new Climb(grades);
  for (const fight of fights) climb.fight(fight === 'w', 50);
  const { buffer, grade, points, series } = climb;
  return { buffer, grade, points, series };
};

// In "wwll", 50 and 50 points stop at the top, 60; two defeats then lose the series and cost 0.2 *
// 60, which leaves 48.
test.each([
  ['at the top of a grade a series begins', 'ww', { grade: 1, points: 60, buffer: 20, series: [] }],
  ['which leads on', 'wwlw', { grade: 2, points: 60, buffer: 30, series: [] }],
  ['or costs a fifth of the grade', 'wwll', { grade: 1, points: 48, buffer: 20, series: [] }],
  ['defeats take the buffer first', 'wwwwl', { grade: 2, points: 90, buffer: 0, series: [] }],
  ['and lead back below the bottom', 'wwwl', { grade: 1, points: 40, buffer: 20, series: [] }],
  ['nobody falls out of the first grade', 'll', { grade: 1, points: 0, buffer: 0, series: [] }],
])('%s', (_, fights, expected) => {
  expect(after(fights)).toEqual(expected);
});
