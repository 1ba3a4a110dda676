import type { Player } from '../Player';

/** What the player's VIP level adds to something, as its table numbers it. */
export function vipExtra(player: Player, type: number): number {
  const privileges = player.row('mydb_vipconfig_tbl', player.vip.level)?.['特权枚举|s'] ?? '';
  const found = privileges.split('|').find((privilege) => privilege.startsWith(`${type}_`));
  return found ? Number(found.split('_')[1]) : 0;
}
