/*
 * Checks whom a `Contest` offers as opponents, once by points through `matchesFor` and once by
 * strength through `rivalsOf`. Robots get made-up powers, and `isStill` keeps them from fighting
 * among themselves, so their points stay as `begin` set them.
 */
import { expect, test } from 'vitest';
import { TestRealm } from '#test/TestRealm';
import { Contest } from './Contest';

test('the stronger somebody is beside those who have as many points, the higher stand those who are met', () => {
  const [player] = new TestRealm([]).join('甲守');
  const robots = player.robots.map((robot, i) => ({ ...robot, power: 1000 * (100 - i) }));
  const metBy = (power: number): number => {
    const rules = { robots, isStill: true, begin: (share: number) => 1000 * share };
    const strengthOf = (who: { power: number }) => (who === player ? power : who.power);
    // The name holds the power because contests are shared by name: a second one of the same name
    // would keep the first `strengthOf`.
    const contest = Contest.of(player, `of ${power}`, { ...rules, strengthOf });
    const met = contest.matchesFor(player, 100, 300, 5);
    return met.reduce((sum, { points }) => sum + points, 0) / met.length;
  };
  // With 200,000 nobody is stronger, so the top robot's 1000 points count as deserved; half of the
  // gap of 900 is cut to the reach of 300, which aims at 400.
  const [weak, equal, ahead, best] = [1000, 10_000, 50_000, 200_000].map(metBy);
  expect([weak, equal].map((points) => Math.abs(points - 100) < 30)).toEqual([true, true]);
  expect(ahead).toBeGreaterThan(250);
  // Not those who are out of reach.
  expect(best).toBeLessThan(450);
});

test('nobody who looks for rivals is offered much weaker or stronger ones while there are others', () => {
  const [player] = new TestRealm([]).join('甲守');
  const powers = player.robots.map((_, i) => 10_000 * 1.04 ** i);
  const robots = player.robots.map((robot, i) => ({ ...robot, power: powers[i] }));
  const rules = { robots, isStill: true, begin: () => 0 };
  const strengthOf = (who: { power: number }) => (who === player ? powers[50] + 1 : who.power);
  const contest = Contest.of(player, 'of equals', { ...rules, strengthOf });
  // Rivals are picked at random, so one draw would prove little.
  const offered = Array.from({ length: 20 }, () => contest.rivalsOf(player).map(({ person }) => person.power)).flat();
  // Four steps of 4% still count as equal, about 0.855 down and 1.17 up; a fifth doesn't.
  expect(Math.min(...offered)).toBeGreaterThan(0.85 * powers[50]);
  expect(Math.max(...offered)).toBeLessThan(1.2 * powers[50]);
});
