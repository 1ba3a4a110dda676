import { record, TplTable } from '#game';

/** What an antique can turn out to be when it is looked at again. */
export class ChipRollTpl extends record('mydb_gudongxilian_tbl', {
  id: '索引|d',
  type: '类型|d',
  camp: '阵营|d',
  job: '职业|d',
  chipID: '古董id|d',
  campAttr: '阵营属性|d',
  jobAttr: '职业属性|d',
}) {
  static ofType(type: number): readonly ChipRollTpl[] {
    return TplTable.getTbl(ChipRollTpl)
      .getFlattenList()
      .filter((row) => row.type === type);
  }
}
