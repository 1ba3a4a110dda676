import type { Player } from '../Player';

/** What a row of "mydb_recharge_tbl" costs. */
export const fenOf = (player: Pick<Player, 'row'>, recharge: number): number =>
  player.row('mydb_recharge_tbl', recharge)?.['需要金额|d'] ?? 0;
