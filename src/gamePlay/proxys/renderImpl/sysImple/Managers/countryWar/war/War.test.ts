import { expect, test } from 'vitest';
import { TestRealm } from '#test/TestRealm';
import { War } from './War';

test('players who come one after the other fight for all three camps', () => {
  const players = new TestRealm([], { start: { level: 30 } }).join('甲守', '乙守', '丙守');
  const war = War.of(players[0]);
  expect(players.map((player) => war.campOf(player)).sort()).toEqual([1, 2, 3]);
});
