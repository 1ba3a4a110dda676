/*
 * Runs mergeAll on a chain of two mergers with made-up stock, and compares the pieces left and the
 * gold spent.
 */
import { expect, test } from 'vitest';
import { mergeAll } from './merges';

const chain = [
  { id: 2, slot: 0, reqId: 1, reqCnt: 3, reqGold: 10 },
  { id: 3, slot: 0, reqId: 2, reqCnt: 3, reqGold: 100 },
];

// Nine of id 1 become three of id 2 for 30 gold, and these become one of id 3 for 100, hence 130.
test.each([
  ['each merger feeds the next', { 1: 9 }, [[3, 1]], 130],
  ['too few of the first leave the second alone', { 1: 2, 2: 3 }, [[3, 1]], 100],
  ['a run ends where the next needs more', { 1: 6 }, [[2, 2]], 20],
  ['too few of all make nothing', { 1: 2, 2: 2 }, [], 0],
])('%s', (_, stock, made, gold) => {
  const result = mergeAll(chain, (id) => (stock as Record<number, number>)[id] ?? 0);
  expect([result.items.map(({ dwBaseId, dwCount }) => [dwBaseId, dwCount]), result.gold]).toEqual([made, gold]);
});
