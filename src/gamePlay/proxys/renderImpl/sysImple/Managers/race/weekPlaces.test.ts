/*
 * Checks that a week is rewarded by the places at its end, even if the server ticks only days
 * later.
 */
import { expect, test } from 'vitest';
import { postOf, ranked } from '#sample';
import type { Role } from '#server/game/Role';
import { TestRealm } from '#test/TestRealm';
import race from './race.sample';
import { RACE_RANKING } from './raceTower';

test('a week that ended while nobody was here is rewarded as it ended', () => {
  const realm = new TestRealm([race], { start: { like: 60 } });
  const { clock } = realm;
  const [role] = realm.join('甲守');
  // It was a Wednesday.
  clock.now = role.beginOf(role.today + 5) - 1;
  // Five days after Wednesday is Monday, so the clock stands at the last second of Sunday.
  const scores = ranked(role, RACE_RANKING)!.map(({ dwValue }) => dwValue);
  // One more than the eleventh score puts the player among the robots.
  const own = scores[10] + 1;
  const rankings = role.shared('rankings', () => new Map<number, { players: Map<Role, { value: () => number }> }>());
  // A fixed score for the player leaves only the robots to move on.
  rankings.get(RACE_RANKING)!.players.get(role)!.value = () => own;
  const place = ranked(role, RACE_RANKING)!.find(({ guid }) => guid === role.id)!.rank;
  clock.now += 3 * 86_400;
  realm.tick();
  expect(postOf(role).of(role).at(-1)?.text).toContain(`第${place}名`);
  // Robots have climbed since, so the present place is worse than the rewarded one.
  expect(ranked(role, RACE_RANKING)!.find(({ guid }) => guid === role.id)!.rank).toBeGreaterThan(place);
});
