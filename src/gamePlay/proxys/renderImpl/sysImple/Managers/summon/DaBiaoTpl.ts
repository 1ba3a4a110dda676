import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';

/** What many draws of an event bring. */
export class DaBiaoTpl extends record('mydb_dabiaojiangli_tbl', {
  id: '序号|d',
  /** The event. */
  mainId: '主条目id|d',
  type: '类型|d',
  /** draws_item_count|… */
  rwds: '奖励|s',
}) {
  static queryByMainId(mainId: number): DaBiaoTpl | null {
    return TplTable.getTbl(DaBiaoTpl).getFirstTplInfo({ mainId });
  }
}
