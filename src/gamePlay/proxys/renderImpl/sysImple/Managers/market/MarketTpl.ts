import { record, TplTable, VCus } from '#game';

/** Something that guilds put up for auction. */
export class MarketTpl extends record('mydb_paimaihangitem_tbl', {
  id: '拍卖编号|d',
  rwd: ['拍卖物品|s', VCus.splitAsItems],
  name: '物品名称|s',
  openDay: '开服天数|d',
  dropRate: '流拍概率|d', // Idle: the server knows what nobody wants.
  itemType: '物品类型|d',
  typeName: '类型名称|s',
  /** Currency and amount: where bids begin, how they rise, and what ends them at once. */
  startPrice: ['起拍价|s', VCus.split2Int('_')],
  oncePrice: ['单次竞拍|s', VCus.split2Int('_')],
  fixedPiece: ['一口价|s', VCus.split2Int('_')],
}) {
  static get all(): readonly MarketTpl[] {
    return TplTable.getTbl(MarketTpl).getFlattenList();
  }

  static queryById(id: number): MarketTpl | null {
    return TplTable.getTbl(MarketTpl).getTplInfo(id);
  }
}
