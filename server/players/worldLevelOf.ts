import type { Player } from '../sample';

const FURTHEST = 10;

/** How far the world has come: the average level of the ten who are furthest. */
export function worldLevelOf({ players, robots }: Pick<Player, 'players' | 'robots'>): number {
  const levels = [...players, ...robots].map(({ level }) => level);
  const best = levels.sort((a, b) => b - a).slice(0, FURTHEST);
  return Math.floor(best.reduce((sum, level) => sum + level, 0) / best.length);
}
