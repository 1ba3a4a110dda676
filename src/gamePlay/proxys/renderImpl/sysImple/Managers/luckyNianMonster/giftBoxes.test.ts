/*
 * Checks, with four boxes of which two hold the same prize, how wins are matched to boxes and
 * which boxes count as emptied.
 */
import { expect, test } from 'vitest';
import { drawnLast, emptiedBefore, placesOf } from './giftBoxes';

const pool = [1, 2, 2, 3].map((dwBaseId) => ({ dwBaseId, dwCount: 1 }));
/**
 * Its box has index 4, right after the pool's 0 to 3.
 */
const grand = { dwBaseId: 9, dwCount: 1 };
const won = (...ids: number[]) => ids.map((itemid) => ({ itemid, itemcount: 1 }));
const places = (...ids: number[]) => placesOf(pool, grand, won(...ids));

test('each prize has its box, two of a kind one after the other, and the grand one the last', () => {
  expect(places(2, 3, 2)).toEqual([1, 3, 2]);
  // It is not looked for while others are missing.
  expect(places(9, 1)).toEqual([-1, 0]);
  expect(places(3, 2, 1, 2, 9)).toEqual([3, 1, 0, 2, 4]);
});

test('the box of the newest prize stays full until the light stops there', () => {
  expect([...emptiedBefore(places(2, 3), 4)]).toEqual([1]);
  // Five wins are size + 1, so the last draw brought two prizes and no box is held back.
  expect([...emptiedBefore(places(3, 2, 1, 2, 9), 4)]).toEqual([0, 1, 2, 3, 4]);
  expect(drawnLast(won(3, 2), 4)).toEqual(won(2));
  expect(drawnLast(won(3, 2, 1, 2, 9), 4)).toEqual(won(9, 2));
});
