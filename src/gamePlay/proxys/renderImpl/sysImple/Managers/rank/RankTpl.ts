import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';

/** A ranking. */
export class RankTpl extends record('mydb_paihangbang_tbl', {
  id: 'Index|d',
  name: '名称|s',
  type: '排行榜类型|d',
  /** Seconds between two counts. */
  resTime: '刷新时间|d',
  /** The lowest value that is listed. */
  limit: '上榜条件|d',
  /** Places. */
  num: '入榜人数|d',
  /** 1 of players, 2 of camps; others aren't on the board. */
  index: '排行榜总类型|d',
  show: '是否显示在排行榜界面|d',
  pic: '列表展示图|s',
  achAward: '达标奖励|s', // Idle: goals of rankings have a table of their own.
  achAwardIntro: '达标奖励描述|s',
}) {
  static queryByType(type: number): RankTpl | null {
    return TplTable.getTbl(RankTpl).getFirstTplInfo({ type });
  }
}
