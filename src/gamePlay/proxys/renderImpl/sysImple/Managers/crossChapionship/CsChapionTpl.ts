import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { VCus } from '#src/game/resource/pattern/resource/templates/VCus';

/** What the places of the championship between servers get. Rows stand from the last place to the first. */
export class CsChapionTpl extends record('mydb_kuaguanjiangli_tbl_utf8', {
  id: '索引|d',
  rank: '顺序|d',
  rwd: ['奖励内容|s', VCus.splitAsItems],
  showRwd: ['显示奖励|s', VCus.splitAsItems],
  desc: '奖励描述|s',
  /** The last place that it is for. */
  index: '排名|d',
}) {
  static get all(): readonly CsChapionTpl[] {
    return TplTable.getTbl(CsChapionTpl).getAll();
  }
}
