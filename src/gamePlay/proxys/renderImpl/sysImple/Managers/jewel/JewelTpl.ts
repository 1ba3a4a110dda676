import { record, TplTable, VCus } from '#game';

/** An exotic treasure. */
export class JewelTpl extends record('mydb_yibao_tbl_utf8', {
  id: '异宝ID|d',
  name: '异宝名称_su8|s',
  /** 1 is bound to a camp: other heroes have half of it. */
  type: '异宝类型|d',
  desc: '类型描述_su8|s',
  camp: '阵营绑定|d',
  /** The hero, by its sign, who alone may wear it. */
  card: '英雄绑定|d',
  rank: '评分|d',
  quality: '异宝品质|d',
  backItem: ['分解获得|s', VCus.splitAsItems],
  isBuff: '是否强化效果|d', // Idle: the rows of its levels say what they add.
  buffDesc: '强化效果激活文本_su8|s',
}) {
  static queryByID(id: number): JewelTpl | null {
    return TplTable.getTbl(JewelTpl).getTplInfo(id);
  }
}
