import type { Player } from '../sample';

/** Whether a function of `mydb_FunctionOpen_tbl` has opened for a player, by day, level and VIP level; 0 is none and always open. */
export function isFunctionOpen(player: Player, id: number): boolean {
  const gate = id ? player.row('mydb_FunctionOpen_tbl', id) : undefined;
  return (
    !gate ||
    (!gate['敬请期待|d'] &&
      player.level >= gate['开启等级|d'] &&
      player.serverDay > gate['开服天数|d'] &&
      player.vip.level >= gate['VIP开启等级|d'])
  );
}
