import { record, TplTable, VCus } from '#game';

/** A fairy artifact. */
export class FairyTpl extends record('mydb_xianqi_tbl', {
  index: '索引|d',
  id: '仙器ID|d',
  type: '类型描述|s',
  name: '仙器名称|s',
  desc: '强化效果激活文本|s',
  meltItems: ['分解获得|s', VCus.splitAsItems],
}) {
  static of(id: number): FairyTpl | null {
    return TplTable.getTbl(FairyTpl).getFirstTplInfo({ id });
  }
}
