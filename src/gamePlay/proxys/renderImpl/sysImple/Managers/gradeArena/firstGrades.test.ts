import { expect, test } from 'vitest';
import { postOf } from '#sample';
import { TestRealm } from '#test/TestRealm';
import { GradeSeasons } from './GradeSeasons';
import gradeArena from './gradeArena.sample';

test('first rewards of grades that wait at the end of a season come by mail, once', () => {
  const realm = new TestRealm([gradeArena]);
  const [role] = realm.join('甲守');
  const seasons = GradeSeasons.of(role);
  const { climb } = seasons.climberOf(role);
  for (let i = 0; i < 6; i++) climb.fight(true, 40);
  expect(climb.grade).toBeGreaterThan(1);
  const { end } = seasons.contest.season;
  for (const later of [60, 2 * 86_400, 9 * 86_400]) {
    seasons.contest.join(role).points = climb.points;
    realm.clock.now = end + later;
    seasons.turn();
  }
  const letters = postOf(role).of(role);
  expect(letters.filter(({ title }) => title === '段位晋升奖励')).toHaveLength(1);
});
