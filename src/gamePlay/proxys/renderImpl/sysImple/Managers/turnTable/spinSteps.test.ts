/*
 * Checks that spinSteps ends on the target, gives the middle run its time and never lets the
 * pointer turn back.
 */
import { expect, it } from 'vitest';
import { spinSteps } from './spinSteps';

it.each([
  [0, 135, 472.5],
  [135, 315, 0],
  [315, 45, 405],
  [90, 90, 270],
])('from %i to %i the pointer turns forward and ends there', (from, target, ms) => {
  const steps = spinSteps(from, target);
  expect([steps.at(-1)!.to % 360, steps[1].ms]).toEqual([target, ms]);
  expect(steps.every(({ to }, i) => to >= (steps[i - 1]?.to ?? from))).toBe(true);
});
