/*
 * Checks the corridor's pure rules at their edges, with plain numbers and no game.
 */
import { expect, test } from 'vitest';
import { DAY, fightFloor, isMet, waitsFor } from './abysmRules';

test('a stage opens a second after its day has passed', () => {
  // One day in, one of the two days is left. At exactly two days the wait is already 0, and it
  // stays 0 a second later.
  expect([waitsFor(2, 100, 100 + DAY), waitsFor(2, 100, 100 + 2 * DAY), waitsFor(2, 100, 101 + 2 * DAY)]).toEqual([
    DAY,
    0,
    0,
  ]);
  expect(waitsFor(0, 100, 101)).toBe(0);
});

test('any cleared stage before it opens the next', () => {
  const cleared = new Set([1101]);
  expect([isMet([0], new Set()), isMet([1101, 1102], cleared), isMet([1102], cleared), isMet([], cleared)]).toEqual([
    true,
    true,
    false,
    false,
  ]);
});

test('the player stands before the first boss that is alive', () => {
  const levels = [1, 2, 3].map((level) => ({ level, isbossclear: level < 2 }));
  expect([fightFloor(levels), fightFloor([]), fightFloor(levels.slice(0, 1))]).toEqual([2, 1, 1]);
});
