import { record } from '#src/game/resource/pattern/resource/templates/record';
import { VCus } from '#src/game/resource/pattern/resource/templates/VCus';

/** What the screen shows of itself while something goes on. */
export class ActHideTpl extends record('mydb_jiemianguihua_tbl', {
  id: '索引|d',
  /** Of `MapActType`. */
  actList: ['活动地图类型|s', VCus.split2Int('|')],
  showInAct: '活动中显示|d',
}) {}
