import { record, TplTable } from '#game';

/** A pet that can be wished for. */
export class PetOptionalTpl extends record('mydb_zhanlingzixuan_tbl', {
  /** "item_count" of its pieces; the item's number is that of the pet. */
  id: '战灵碎片id|s',
  /** It comes at the latest with this draw. */
  reqCnt: '保底次数|d',
  name: '战灵名称|s',
}) {
  static queryByPet(id: number): PetOptionalTpl | null {
    return (
      TplTable.getTbl(PetOptionalTpl)
        .getFlattenList()
        .find(({ petId }) => petId === id) ?? null
    );
  }

  get petId(): number {
    return Number(this.id.split('_')[0]);
  }
}
