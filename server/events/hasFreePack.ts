import type { Player } from '../sample';

/** Whether the tab of an event offers a pack that costs nothing, and is still to be had. */
export const hasFreePack = (player: Player, event: number): boolean =>
  player
    .known('free packs of events', () => freePacks(player))
    .get(event)
    ?.some((id) => player.sells(id)) ?? false;

/** By the event. What is offered elsewhere than in a tab of its own lights the dot of that place. */
function freePacks(player: Player): ReadonlyMap<number, readonly number[]> {
  const tabs = new Set(
    player.table('mydb_zhujiemiantubiao_zi_tbl').map((row) => `${row['功能ID|s']}_${row['子ID|s']}`),
  );
  const hasTab = (event: number): boolean => {
    const row = player.row('mydb_huodongzhu_tbl_utf8', event);
    return !!row && tabs.has(`${row['活动id|d']}_${row['nActivityType|d']}`);
  };
  const packs = new Map<number, number[]>();
  for (const { '充值编号|d': id, '活动主id|s': events } of player.table('mydb_rmblibao_tbl')) {
    if (player.row('mydb_recharge_tbl', id)?.['需要金额|d'] !== 0) continue;
    for (const event of events.split('|').map(Number).filter(hasTab))
      packs.set(event, [...(packs.get(event) ?? []), id]);
  }
  return packs;
}
