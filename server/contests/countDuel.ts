import type { Player } from '../Player';

/** A fight against another player is over: tasks, passes and events count it. */
export function countDuel(player: Player, win: boolean): void {
  player.did('arenaFight');
  if (win) player.did('arenaWin');
}
