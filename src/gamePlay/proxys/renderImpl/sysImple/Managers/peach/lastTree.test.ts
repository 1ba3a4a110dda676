/*
 * Plays the server sample past the end of its table and checks that the last tree keeps bearing
 * peaches.
 */
import { expect, test, vi } from 'vitest';
import { hear } from '#test/hear';
import { TestRealm } from '#test/TestRealm';
import peach from './peach.sample';

const DAY = 86_400;
const PEACHES = 5;

test('the garden goes on when its last tree was picked', () => {
  const realm = new TestRealm([peach]);
  const [role] = realm.join('甲守');
  // Bound before the spy replaces the method, or the mock would call itself.
  const win = role.battle.bind(role);
  vi.spyOn(role, 'battle').mockImplementation((terms) => {
    const outcome = win(terms);
    return { ...outcome, win: true, record: { ...outcome.record, win: true } };
  });
  const { last } = hear(role);
  const garden = () => last('7.26');
  const trees = role.table('mydb_pantaoyuan_tbl').length / PEACHES;
  // Two days more than there are trees, so even a start at the first tree runs beyond the last.
  const picked = Array.from({ length: trees + 2 }, () => {
    realm.clock.now += DAY;
    role.turnDay();
    for (let i = 0; i < PEACHES; i++) {
      const { peachindex, treeindex } = garden();
      role.answer('7.24', { treeindex, peachindex } as never);
      role.answer('7.12', {} as never);
    }
    return garden().daygotpeachcount;
  });
  expect(picked.slice(-2)).toEqual([PEACHES, PEACHES]);
  expect(garden().treeindex).toBe(trees);
});
