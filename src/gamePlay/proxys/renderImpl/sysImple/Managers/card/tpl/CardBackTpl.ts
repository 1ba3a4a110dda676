import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';

/** What the sacrifice of a hero of some star gives. */
export class CardBackTpl extends record('mydb_yingxiongxianji_tbl', {
  id: '索引|d',
  star: '英雄星级|d',
  cost1: '奖励1|s',
  cost2: '奖励2|s',
}) {
  static queryByStar(star: number): CardBackTpl | null {
    return TplTable.getTbl(CardBackTpl).getFirstTplInfo({ star });
  }
}
