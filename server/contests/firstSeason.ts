import { dayOf } from '../game/calendar';
import { opensAt } from '../modes/opensAt';
import type { Player } from '../Player';
import { seasonOf } from './Season';

/**
 * The number of the first season between servers that anybody can take part in, as `seasonOf` counts: it runs when the oldest server
 * is old enough for the function. Whoever could come only for its rest begins with the next one.
 */
export function firstSeason(player: Player, id: number, days?: number, rest?: number): number {
  const now = opensAt(player, id, player.everywhere);
  const { isOpen, number } = seasonOf({ beginOf: player.beginOf, now, today: dayOf(now) }, days, rest);
  return number + Number(!isOpen);
}
