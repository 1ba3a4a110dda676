import { record, TplTable, VCus } from '#game';

const TREASURES = 0;

/** A recipe. */
export class JewCombTpl extends record('mydb_hecheng_tbl', {
  index: '索引|d',
  panelType: '面板类型|d',
  /** Its tab: the name of a camp. */
  txt: '子页签文字|s',
  id: '获得物品ID|d',
  cost: ['消耗材料|s', VCus.splitAsItems],
}) {
  static get treasures(): readonly JewCombTpl[] {
    const rows: readonly JewCombTpl[] = TplTable.getTbl(JewCombTpl).getFlattenList();
    return rows.filter(({ panelType }) => panelType === TREASURES);
  }
}
