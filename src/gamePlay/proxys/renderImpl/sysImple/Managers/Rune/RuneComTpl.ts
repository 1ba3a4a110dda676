import { record, TplTable, VCus } from '#game';

/** What so many runes of a quality can be forged into. */
export class RuneComTpl extends record('mydb_fuwenhecheng_tbl', {
  index: '索引|d',
  type: '道具类型|d',
  lev: '材料等阶|d',
  quality: '材料品质|d',
  sucItems: '成功获得符文|d',
  cnt: '材料数量|d',
  /** In ten-thousandths. */
  rate: '成功率|d',
  cost: ['消耗资源|s', VCus.splitAsItems],
  failItems: ['失败获得道具|s', VCus.splitAsItems],
  reqLev: '需要等级|d',
}) {
  /** With fewer runes than any recipe takes, the one that takes fewest. */
  static of(quality: number, cnt: number): RuneComTpl | null {
    const rows = TplTable.getTbl(RuneComTpl)
      .getFlattenList()
      .filter((row) => row.quality === quality);
    return rows.findLast((row) => row.cnt <= cnt) ?? rows[0] ?? null;
  }
}
