import { record, TplTable, VCus } from '#game';

/** An area, whose cells players fight for. */
export class DomainTypeTpl extends record('mydb_Territory_tbl', {
  id: '领域编号|d',
  domainCamp: '所属阵营|d',
  name: '领域名称|s',
  difficulty: '难度|d',
  /** Camps whose heroes may fight there. */
  cardCampLimit: ['上阵英雄限制|s', VCus.split2Int('|')],
  desc: '描述|s',
  res: '底图|s',
  reqCP: '所需战力|d',
  reqLev: '所需等级|d',
}) {
  static queryByID(id: number): DomainTypeTpl | null {
    return TplTable.getTbl(DomainTypeTpl).getTplInfo(id);
  }

  static queryByDomainCamp(domainCamp: number): DomainTypeTpl[] {
    return TplTable.getTbl(DomainTypeTpl)
      .getAll()
      .filter((row) => row.domainCamp === domainCamp);
  }
}
