import { CardCamp, CardTpl, record, StrTools, TplTable } from '#game';

const WORN_BY = 2381; // 佩戴：&0&

/** Whom a treasure belongs to: a hero, or any of a camp. */
export class JewelOwnerTpl extends record('mydb_yibao_tbl_utf8', {
  id: '异宝ID|d',
  name: '异宝名称_su8|s',
  camp: '阵营绑定|d',
  /** The hero's sign; 0 for one of a camp. */
  card: '英雄绑定|d',
}) {
  static queryByID(id: number): JewelOwnerTpl | null {
    return TplTable.getTbl(JewelOwnerTpl).getTplInfo(id);
  }

  /** "仙族：未醒酒坛+5" */
  nameAt(level: number): string {
    return `${CardCamp.getName2(this.camp)}：${this.name}${level > 0 ? `+${level}` : ''}`;
  }

  get heroLine(): string {
    const hero = this.card ? CardTpl.queryFirstBySign(this.card)?.name : '';
    return hero ? `(${StrTools.getLocalText(WORN_BY, [hero])})` : '';
  }
}
