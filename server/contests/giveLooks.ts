import type { Player } from '../Player';

/** Titles, frames and bubbles for a place in a contest: each with the last place that has it. */
export function giveLooks(player: Player, place: number, honours: Readonly<Record<string, number>>): void {
  for (const [look, last] of Object.entries(honours)) if (place > 0 && place <= last) player.did(look);
}
