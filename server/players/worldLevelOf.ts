import { arrivedBy } from '../game/robots';
import type { Player } from '../sample';

const FURTHEST = 10;

/** How far the world has come: the average level of the ten who were furthest when the day was first asked about. */
export function worldLevelOf(player: Pick<Player, 'players' | 'robots' | 'serverDay' | 'shared' | 'today'>): number {
  const known = player.shared('world level', () => ({ day: Number.NaN, level: 0 }));
  if (known.day !== player.today) Object.assign(known, { day: player.today, level: reckon(player) });
  return known.level;
}

function reckon({ players, robots, serverDay }: Pick<Player, 'players' | 'robots' | 'serverDay'>): number {
  const levels = [...players, ...arrivedBy(robots, serverDay)].map(({ level }) => level);
  const best = levels.sort((a, b) => b - a).slice(0, FURTHEST);
  return Math.floor(best.reduce((sum, level) => sum + level, 0) / best.length);
}
