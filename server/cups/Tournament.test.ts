import { expect, test } from 'vitest';
import type { Person } from '../Player';
import { Tournament } from './Tournament';

test('points rank all as they stand, and only victories bring them', () => {
  const people = Array.from(
    { length: 40 },
    (_, i): Person => ({ id: i, name: `${i}`, level: 1, power: 1, fighters: [] }),
  );
  const tournament = new Tournament(people, [7, 3, 2]);
  // Luck decides, the same each time.
  for (let round = 0; round < tournament.length; round++)
    tournament.play(({ cell }) => ({ leftWins: (cell * 7 + round) % 3 > 0, fight: 0 }));
  const { points, standing, wins } = tournament.tableAfter(tournament.length);
  const ranked = standing.map((person) => points.get(person) ?? 0);
  expect(ranked).toEqual(ranked.toSorted((a, b) => b - a));
  const [champion] = standing;
  expect(points.get(champion)).toBe((wins.get(champion) ?? 0) + 5 * 7);
});

test('the weakest team begins against one that it can beat, and the strongest still come through', () => {
  const people = Array.from(
    { length: 160 },
    (_, i): Person => ({ id: i, name: `${i}`, level: 1, power: 800_000 * 0.983 ** i, fighters: [] }),
  );
  const tournament = new Tournament(people, [6, 3, 3]);
  const [weakest] = people.slice(-1);
  const { left, right } = tournament.matchOf(weakest, 0)!;
  expect(Math.max(left.power, right.power)).toBeLessThan(2 * weakest.power);
  for (let round = 0; round < 6; round++)
    tournament.play(({ left, right }) => ({ leftWins: left.power > right.power, fight: 0 }));
  const qualified = new Set(tournament.standing.slice(0, 64));
  expect(people.slice(0, 32).filter((person) => !qualified.has(person))).toEqual([]);
});
