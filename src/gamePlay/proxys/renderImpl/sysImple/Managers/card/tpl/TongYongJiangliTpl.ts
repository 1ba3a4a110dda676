import { record } from '#src/game/resource/pattern/resource/templates/record';

/** What a place gets each day. Idle: the arena reads the whole row. */
export class TongYongJiangliTpl extends record('mydb_jingjichangjiangli_tbl', {
  id: 'ID|d',
  rwds: '每日奖励|s',
}) {}
