/*
 * Checks the order of rankings and the prizes drawn from them, with real players among robots.
 * Each test registers its players with rankBy, and reads places through ranked or the text of the
 * prize letter.
 */
import { expect, test } from 'vitest';
import { TestRealm } from '#test/TestRealm';
import { postOf } from '../players/Post';
import { rankBy, ranked, sendPrize } from './ranking';

const FAIR = 34;
/** With the last place that gets something: the lantern fair's, that of camp towers, and the endless trial's. */
const rankings = [
  [FAIR, 500],
  [22, 500],
  [65254000, 1000],
] as const;

test('whoever begins anew first leaves the prize of their place to nobody else', () => {
  const players = new TestRealm([], { start: { like: 30 } }).join('甲守', '乙守', '丙守');
  // The values are 3e12, 2e12 and 1e12, so the places expected are 1, 2 and 3.
  const harm = new Map(players.map((player, i) => [player, (3 - i) * 1e12]));
  for (const player of players) rankBy(player, FAIR, () => harm.get(player)!);
  for (const player of players) {
    sendPrize(player, FAIR, '灯会首领');
    // Dropping to 0 would move the others up if each prize were reckoned afresh; the first
    // sendPrize of the day fixes the places for all.
    harm.set(player, 0);
  }
  expect(
    players.map(
      (player) =>
        postOf(player)
          .of(player)
          .at(-1)
          ?.text.match(/第(\d+)/)?.[1],
    ),
  ).toEqual(['1', '2', '3']);
});

test('of equals whoever came first to their points stands ahead, not the older account', () => {
  const realm = new TestRealm([], { start: { like: 30 } });
  const players = realm.join('甲守', '乙守');
  const points = new Map(players.map((player) => [player, 0]));
  for (const player of players) rankBy(player, FAIR, () => points.get(player)!);
  // The younger account gets its points first, and the clock moves on before the older one draws
  // level, so only time can tell them apart.
  for (const player of players.toReversed()) {
    points.set(player, 1e12);
    player.settle();
    realm.clock.now++;
  }
  const [first, second] = ranked(players[0], FAIR)!;
  expect([first, second].map(({ szName }) => szName)).toEqual(['乙守', '甲守']);
});

test('each ranking has other winners, who look different', () => {
  const [player] = new TestRealm([], { start: { like: 30 } }).join('甲守');
  const podiums = rankings.map(([type]) => {
    // ranked drops whoever has less than the table's least value, so wherever that is above 0 the
    // player leaves the podium to robots.
    rankBy(player, type, () => 0);
    return ranked(player, type)!.slice(0, 3);
  });
  expect(new Set(podiums.map(([{ guid }]) => guid)).size).toBe(podiums.length);
  expect(podiums.map((podium) => new Set(podium.map(({ headId }) => headId)).size)).toEqual([3, 3, 3]);
});

test.each(rankings)('the last of ranking %i have a place, as far as prizes go', (type, last) => {
  const [player] = new TestRealm([], { start: { like: 30 } }).join('甲守');
  const { '上榜条件|d': least } = player.table('mydb_paihangbang_tbl').find((row) => row['排行榜类型|d'] === type)!;
  // Exactly the least value still counts, so the player is listed too.
  rankBy(player, type, () => least);
  const places = player.robots.length + 1;
  // With 40 robots there would be 41 places; with 600, a ranking whose prizes end at 500 must stop
  // there.
  expect(ranked(player, type)).toHaveLength(Math.min(places, last));
});
