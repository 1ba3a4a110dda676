import { record, TplTable, VCus } from '#game';

/** A tier of prizes on the wheel: what it can hold, and how many the player chooses. */
export class FestDiscTpl extends record('mydb_caipanjiangchi_tbl', {
  id: '序号|d',
  /** "206070_1|207005_2" */
  item: ['奖池|s', VCus.splitAsItems],
  /** One of `Tier`. */
  type: '奖池类型|d',
  itemNum: '可选奖励数量|d',
}) {
  static all(): readonly FestDiscTpl[] {
    return TplTable.getTbl(FestDiscTpl).getFlattenList();
  }
}
