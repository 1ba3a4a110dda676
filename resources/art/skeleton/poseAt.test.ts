/*
 * Checks poseAt on a key, midway between keys and after the last, where fields that a key omits
 * count as resting.
 */
import { expect, test } from 'vitest';
import { poseAt } from './poseAt';

const keys = [
  { at: 0, opacity: 0 },
  { at: 10, x: 20, turn: 90 },
  { at: 20, wide: 3 },
];

test.each([
  [0, { x: 0, turn: 0, wide: 1, opacity: 0 }],
  [5, { x: 10, turn: 45, wide: 1, opacity: 0.5 }],
  [15, { x: 10, turn: 45, wide: 2, opacity: 1 }],
  [25, { x: 0, turn: 0, wide: 3, opacity: 1 }],
])('a bone at frame %i stands between its keys', (frame, pose) => {
  expect(poseAt(keys, frame)).toMatchObject(pose);
});
