import { expect, test } from 'vitest';
import type { Answer } from '#game';
import { hear } from '#test/hear';
import { TestRealm } from '#test/TestRealm';
import ladder from '../ladder.sample';
import { Rungs } from './Rungs';

const DAY = 24 * 3600;

test('who comes to a young server passes players only by a fight, which their reports tell', () => {
  const realm = new TestRealm([ladder], { opensToday: true, start: { like: 60, level: 1 } });
  const players = realm.join('甲守', '乙守', '丙守');
  const rungs = new Rungs(players[0]);
  const ranks = () => players.map(({ id }) => rungs.rankOf(id));
  for (const [i, player] of players.entries()) rungs.take(10 * i, player);
  const { length: company } = rungs.now().order;
  const fought = new Set<number>();
  for (let day = 0; day < 7; day++) {
    const before = ranks();
    realm.clock.now += DAY;
    // What a new day brings comes before whoever is new.
    for (let i = 0; i < 2; i++) realm.tick();
    const sunk = ranks().map((rank, i) => rank > before[i]);
    const lost = players.map((player) => {
      const { last } = hear(player);
      rungs.reports.tell(player);
      const { records = [] }: Answer<'31.25'> = last('31.25');
      const fights = records.filter(({ thetime }) => thetime === realm.clock.now);
      fought.add(fights.length);
      return fights.some(({ attackerwin }) => attackerwin);
    });
    expect(sunk).toEqual(lost);
  }
  expect([[...fought].sort(), rungs.now().order.length > company]).toEqual([[0, 1], true]);
});
