import type { Player } from '../Player';

/** The server second from which a server is old enough for a function. */
export function opensAt(player: Pick<Player, 'beginOf' | 'row' | 'serverDay' | 'today'>, id: number): number {
  const opened = player.today - player.serverDay + 1;
  return player.beginOf(opened + (player.row('mydb_FunctionOpen_tbl', id)?.['开服天数|d'] ?? 0));
}
