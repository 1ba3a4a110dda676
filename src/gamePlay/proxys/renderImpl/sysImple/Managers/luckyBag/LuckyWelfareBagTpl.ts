import { chancesIn, record, TplTable, VCus } from '#game';

/** A row of bags. */
export class LuckyWelfareBagTpl extends record('mydb_dezhou_tbl', {
  index: '索引|d',
  /** The rows of one type hang below each other. */
  type: '类型|d',
  floor: '层数|d',
  costItem: '翻牌消耗|s',
  /** What its bags are filled from, all as likely. */
  rewards: ['奖池|s', (_: object, text: string) => chancesIn(text)],
  wefbagNum: '福袋数量|d',
  rwdPriview: ['奖励预览|s', VCus.split('|')], // Idle: the preview tells the odds of what is rolled.
  /** What everybody's points show as. */
  svrPointItem: '全服福袋积分|s',
}) {
  static queryByType(type: number): readonly LuckyWelfareBagTpl[] {
    return TplTable.getTbl(LuckyWelfareBagTpl)
      .getFlattenList()
      .filter((row) => row.type === type);
  }
}
