import type { Player } from '../Player';
import type { EventRow } from './Calendar';

/** The level from which on a player sees an event: its own, or that of the icon which leads to it. */
export function levelOf(player: Player, row: EventRow): number {
  const doors = player.known('doors of events', () => doorsOf(player));
  return Math.max(row['前端用开启等级|d'], doors.get(`${row['活动id|d']}_${row['nActivityType|d']}`) ?? 0);
}

/** Levels of icons, by the events behind their tabs. Where several lead to one, the first counts. */
function doorsOf(player: Player): ReadonlyMap<string, number> {
  const doors = new Map<string, number>();
  for (const tab of player.table('mydb_zhujiemiantubiao_zi_tbl')) {
    const key = `${tab['功能ID|s']}_${tab['子ID|s']}`;
    const icon = player.row('mydb_zhujiemiantubiao_tbl', Number.parseInt(tab['主键|s'], 10));
    doors.set(key, Math.min(doors.get(key) ?? Number.POSITIVE_INFINITY, icon?.['等级条件|d'] ?? 0));
  }
  return doors;
}
