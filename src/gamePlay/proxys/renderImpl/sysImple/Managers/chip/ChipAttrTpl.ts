import { record, TplTable, VCus } from '#game';

/** An antique: its size on the grid, and the set that it belongs to. */
export class ChipAttrTpl extends record('mydb_gudongshuxing_tbl', {
  id: '古董ID|d',
  quality: '品质|d',
  suitID: '套装ID|d',
  gridType: '占用格子类型|d',
  equipMax: '装备上限|d',
  itemId: '对应道具|d',
  name: '古董名称|s',
  size: ['古董宽高|s', VCus.split2Int('_')],
  suitName: '套装名称|s',
  resID: '古董大图标|s',
  /** What it costs to give it for another one. */
  costRwd: ['高级置换消耗|s', VCus.splitAsObj],
}) {
  static queryByID(id: number): ChipAttrTpl | null {
    return TplTable.getTbl(ChipAttrTpl).getTplInfo(id);
  }

  get row(): number {
    return this.size[0];
  }

  get col(): number {
    return this.size[1];
  }
}
