import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';

/** What the places of a ranking get. A row covers those behind the row before it. */
export class RewardRankTpl extends record('mydb_paihangbangjiangli_tbl', {
  id: '序号|d',
  type: '榜类型|d',
  /** Its last place. */
  rank: '排行榜排名|d',
  rwds: '排行奖励|s',
}) {
  static queryByType(type: number): readonly RewardRankTpl[] {
    return TplTable.getTbl(RewardRankTpl).getTplInfo(0, { type }).list;
  }
}
