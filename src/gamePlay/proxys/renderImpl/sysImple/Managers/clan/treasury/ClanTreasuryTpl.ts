import { EquipTpl, Holdings, isPlainGear, MyLogicData, record, TplTable, VCus } from '#game';

/** What the treasury takes and gives: always whole lots. */
export class ClanTreasuryTpl extends record('mydb_guildbaoku_tbl', {
  item: 'item|d',
  /** Items in a lot. */
  treasuryItemCnt: 'treasuryItemCnt|d',
  /** What a lot costs, and what who gives one gets. */
  treasuryConsume: ['treasuryConsume|s', VCus.splitAsItems],
  treasuryAcquire: ['treasuryAcquire|s', VCus.splitAsItems],
}) {
  static queryByID(item: number): ClanTreasuryTpl | null {
    return TplTable.getTbl(ClanTreasuryTpl).getTplInfo(item);
  }

  /** How many the player could give: gear with a gem or a mark stays. */
  get spare(): number {
    if (!EquipTpl.queryByID(this.item)) return Holdings.countOf(this.item);
    return MyLogicData.data.bag.getItemsByBaseId(this.item).filter(isPlainGear).length;
  }
}
