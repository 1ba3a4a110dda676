import { expect, test } from 'vitest';
import { seasonOf } from '#sample';
import { TestRealm } from '#test/TestRealm';
import { War } from './War';

test('players who come one after the other fight for all three camps', () => {
  const players = new TestRealm([], { start: { level: 30 } }).join('甲守', '乙守', '丙守');
  const war = War.of(players[0]);
  expect(players.map((player) => war.campOf(player)).sort()).toEqual([1, 2, 3]);
});

test('camps end a season in the order that players have seen before midnight', () => {
  const realm = new TestRealm([], { start: { level: 30 } });
  const [player] = realm.join('甲守');
  for (let week = 0; week < 40; week++) {
    realm.clock.now += seasonOf(player, 7, 0).left - 1;
    const seen = War.of(player).campRanking.map(([camp]) => camp);
    realm.clock.now++;
    expect(War.of(player).ended.camps).toEqual(seen);
  }
});

test('what robots did while nobody looked is told with its own time', () => {
  const realm = new TestRealm([], { start: { level: 30 } });
  const [player] = realm.join('甲守');
  War.of(player);
  const begin = player.now;
  // They act every half hour: the last fight was over twenty minutes ago.
  realm.clock.now += 12 * 3600 + 1799;
  const { towns } = War.of(player);
  expect(towns.filter(({ foughtUntil }) => foughtUntil > player.now)).toEqual([]);
  expect(towns.filter(({ since }) => (since - begin) % 1800 && since)).toEqual([]);
});
