import { expect, test } from 'vitest';
import arena from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/arena/arena.sample';
import { TestRealm } from '#test/TestRealm';
import { postOf } from '../players/Post';
import { Contest } from './Contest';

const DAY = 86_400;

test('on a young server nobody stands where no player can have come; stronger ones follow from day to day', () => {
  const realm = new TestRealm([], { opensToday: true });
  const [player] = realm.join('甲守');
  const contest = Contest.of(player, 'young', { begin: (share) => 1000 * share });
  const highest = () => Math.max(...contest.list.map(({ person }) => person.level));
  const levels = [0, 6, 30, 110].map((day) => {
    realm.clock.now += day * DAY;
    return highest();
  });
  expect(levels[0]).toBeLessThanOrEqual(50);
  expect(levels.toSorted((a, b) => a - b)).toEqual(levels);
  expect(levels[3]).toBe(120);
});

test('whoever comes to a young server takes nobody’s place for the night before', () => {
  const realm = new TestRealm([arena], { opensToday: true });
  const [player] = realm.join('甲守');
  const contest = Contest.of(player, 'arena', { begin: () => 0 });
  const pass = (seconds: number): void => {
    realm.clock.now += seconds;
    realm.tick();
  };
  pass(player.beginOf(player.today + 1) - player.now - 1);
  // Below the first ones.
  contest.join(player).points = contest.list[3].points;
  const place = contest.placeOf(player);
  pass(1);
  const [letter] = postOf(player).of(player);
  expect(letter.text).toContain(`第${place}名`);
  const company = contest.list.length;
  pass(DAY / 2);
  expect(contest.list.length).toBeGreaterThan(company);
});
