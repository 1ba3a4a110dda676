import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import type { Chance } from '../odds/chances';

/** Something that a pool can give. */
export class SummonProTpl extends record('mydb_zhjiangliyulan_tbl', {
  index: '索引|d',
  /** The pool. */
  type: '抽卡类型|d',
  id: '道具ID|d',
  star: '星级|d',
  camp: '阵营|d',
  order: '顺序|d',
  name: '道具名称|s',
  count: '道具数量|d',
  /** In ten-thousandths. */
  oppo: '概率|d',
  /** Of all with this star. */
  desc: '概率文本|s',
}) {
  static getAll(): readonly SummonProTpl[] {
    return TplTable.getTbl(SummonProTpl).getFlattenList();
  }

  /** What a pool is rolled from. */
  static chancesOf(pool: number): readonly Chance[] {
    return SummonProTpl.getAll().flatMap(({ count, id: item, oppo: weight, type }) =>
      type === pool ? { item, count, weight } : [],
    );
  }
}
