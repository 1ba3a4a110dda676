import { record, TplTable, VCus } from '#game';

/** A cell of an area. */
export class DomainInfoTpl extends record('mydb_SeizeTerritory_tbl', {
  index: '领地编号|d',
  type: '领域编号|d',
  /** Within its area, from 1. */
  pos: '领地位置|d',
  insid: '副本编号|d',
  name: '领地名称|s',
  icon: ['怪物形象|d', (_: object, model: number) => `${model}.png`],
  monName: '怪物名称|s',
  cp: '怪物战力|d',
  /** Currencies that each minute brings. */
  src: ['前端资源结算|s', VCus.splitAsTypeValue],
  item: ['前端道具奖励|s', VCus.splitAsItems],
  /** Seconds until it brings no more. */
  max: '挂机时间上限|d',
  item1: '期望挂机道具奖励|s',
}) {
  static ofArea(type: number): DomainInfoTpl[] {
    return TplTable.getTbl(DomainInfoTpl)
      .getAll()
      .filter((row) => row.type === type);
  }

  static queryByTypeNPos(type: number, pos: number): DomainInfoTpl | null {
    return DomainInfoTpl.ofArea(type).find((row) => row.pos === pos) ?? null;
  }
}
