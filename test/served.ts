import type { Game } from './driver';

/** The hero's strength as the server reckons it: that of a line-up with nobody else. */
export function served(game: Game, cardonlyid: number): number {
  game.player.updateTeam(1, { infos: [{ cardonlyid, postype: 0, belongtype: 0, fromonlyid: 0 }] });
  return Number(game.player.teams[1].fightscore);
}
