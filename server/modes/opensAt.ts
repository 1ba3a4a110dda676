import type { Player } from '../Player';

/** The server second from which the player's server is old enough for a function, or the oldest of `everywhere`. */
export function opensAt(player: Player, id: number, { serverDay }: Pick<Player, 'serverDay'> = player): number {
  const opened = player.today - serverDay + 1;
  return player.beginOf(opened + (player.row('mydb_FunctionOpen_tbl', id)?.['开服天数|d'] ?? 0));
}
