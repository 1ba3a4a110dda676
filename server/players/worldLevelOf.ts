import type { Player } from '../Player';

const FURTHEST = 10;
type World = Pick<Player, 'players' | 'robots' | 'shared' | 'today'>;

/** How far the world has come: the average level of the ten who were furthest when the day was first asked about. */
export function worldLevelOf(player: World): number {
  const known = player.shared('world level', () => ({ day: Number.NaN, level: 0 }));
  if (known.day !== player.today) Object.assign(known, { day: player.today, level: reckon(player) });
  return known.level;
}

function reckon(player: World): number {
  const levels = [...player.players, ...player.robots].map(({ level }) => level);
  const best = levels.sort((a, b) => b - a).slice(0, FURTHEST);
  return Math.floor(best.reduce((sum, level) => sum + level, 0) / best.length);
}
