import type { Chance } from '#game';
import { record, TplTable } from '#game';

/** What a hunt can bring; the server draws from it. */
export class CurioTreaTpl extends record('mydb_xunbao_tbl', {
  index: 'Index|d',
  /** The hunt. */
  type: '类型|d',
  cheatPer: '作弊概率|d', // Idle: everybody draws by the same odds.
  group: '组包id|d',
  per: '正常概率|d',
}) {
  static chancesOf(hunt: number): readonly Chance[] {
    return TplTable.getTbl(CurioTreaTpl)
      .getFlattenList()
      .flatMap(({ group: item, per: weight, type }) => (type === hunt ? { item, count: 1, weight } : []));
  }
}
