import type { Game } from './driver';
import { lineUp } from './lineUp';

/** The hero's strength as the server reckons it: that of a line-up with nobody else. */
export function served(game: Game, cardonlyid: number): number {
  lineUp(game.player, [cardonlyid], 1);
  return Number(game.player.teams[1].fightscore);
}
