import type { Player } from '../Player';

/** Whether the tab of an event offers a pack that costs nothing, and is still to be had. */
export const hasFreePack = (player: Player, event: number): boolean =>
  player
    .known('free packs of events', () => freePacks(player))
    .get(event)
    ?.some((id) => player.sells(id)) ?? false;

/** By the event. What is offered elsewhere than in a tab of its own lights the dot of that place. */
function freePacks(player: Player): ReadonlyMap<number, readonly number[]> {
  const tabs = player.table('mydb_zhujiemiantubiao_zi_tbl').map((tab) => ({
    key: `${tab['功能ID|s']}_${tab['子ID|s']}`,
    icon: player.row('mydb_zhujiemiantubiao_tbl', Number.parseInt(tab['主键|s'], 10))?.['控件名|s'],
  }));
  const hasTab = (event: number): boolean => {
    const row = player.row('mydb_huodongzhu_tbl_utf8', event);
    const own = row?.['主界面图标按钮|s'];
    const key = `${row?.['活动id|d']}_${row?.['nActivityType|d']}`;
    return tabs.some((tab) => tab.key === key && (!own || tab.icon === own));
  };
  const packs = new Map<number, number[]>();
  for (const { '充值编号|d': id, '活动主id|s': events } of player.table('mydb_rmblibao_tbl')) {
    if (player.row('mydb_recharge_tbl', id)?.['需要金额|d'] !== 0) continue;
    for (const event of events.split('|').map(Number).filter(hasTab))
      packs.set(event, [...(packs.get(event) ?? []), id]);
  }
  return packs;
}
