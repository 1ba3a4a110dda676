import { expect, test } from 'vitest';
import type { Person } from '../sample';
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
