/*
 * Checks what the turn of a season does to rewards, grades and the list of the best, straight on
 * GradeSeasons and without screens. The tests move the clock themselves and then call turn.
 */
import { expect, test } from 'vitest';
import { postOf } from '#sample';
import { TestRealm } from '#test/TestRealm';
import { GradeSeasons } from './GradeSeasons';
import gradeArena from './gradeArena.sample';
import { noLog } from './seasonLog';

test('first rewards of grades that wait at the end of a season come by mail, once', () => {
  const realm = new TestRealm([gradeArena]);
  const [role] = realm.join('甲守');
  const seasons = GradeSeasons.of(role);
  const { climb } = seasons.climberOf(role);
  for (let i = 0; i < 6; i++) climb.fight(true, 40);
  expect(climb.grade).toBeGreaterThan(1);
  // Read once before the loop, so that a minute, two days and nine days all count from the end of
  // the same season, though the present one changes meanwhile.
  const { end } = seasons.contest.season;
  for (const later of [60, 2 * 86_400, 9 * 86_400]) {
    seasons.contest.join(role).points = climb.points;
    realm.clock.now = end + later;
    seasons.turn();
  }
  const letters = postOf(role).of(role);
  expect(letters.filter(({ title }) => title === '段位晋升奖励')).toHaveLength(1);
});

test('a new season begins lower for those who have played the last one, and others keep their grade', () => {
  const realm = new TestRealm([gradeArena]);
  const seasons = GradeSeasons.of(realm.join('甲守')[0]);
  const climbers = realm.join('乙守', '丙守').map((role) => seasons.climberOf(role));
  for (const { climb } of climbers) while (climb.grade < 5) climb.fight(true, 40);
  // Only the first climber gets a log, the mark of having played; both stood at grade 5, hence 2
  // against 5 below.
  climbers[0].logs.set(seasons.index, noLog(seasons.index));
  for (let week = 1; week <= 3; week++) {
    realm.clock.now += 7 * 86_400;
    seasons.turn();
  }
  expect(climbers.map(({ climb }) => climb.grade)).toEqual([2, 5]);
});

test.each([
  ['Monday', 5, 8],
  ['Sunday', 4, 9],
])(
  'on a server that opens on a %s the first season is the first that somebody can play, with a list of its own',
  (_, wait, first) => {
    const clock = { now: 1_735_704_000 + wait * 86_400 };
    const realm = new TestRealm([gradeArena], { now: () => clock.now, opensToday: true });
    const seasons = GradeSeasons.of(realm.join('甲守')[0]);
    // With 8 as the first day these are days 7, 8 and 15: before the season, in it and in the
    // next. The list of season 1 appears only with season 2.
    const told = [first - 1, first, first + 7].map((day) => {
      clock.now = realm.opened + (day - 1) * 86_400;
      seasons.turn();
      return [seasons.index, [...seasons.tops.keys()]];
    });
    expect(told).toEqual([
      [0, []],
      [1, []],
      [2, [1]],
    ]);
  },
);
