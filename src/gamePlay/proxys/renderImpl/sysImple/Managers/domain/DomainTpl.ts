import { record, TplTable, VCus } from '#game';

/** A level of the player's own territory. */
export class DomainTpl extends record('mydb_MyTerritory_tbl', {
  level: '领地等级|d',
  /** Currencies that each minute brings. */
  src: ['挂机资源结算|s', VCus.splitAsTypeValue],
  item: ['前端道具奖励|s', VCus.splitAsItems],
  /** Seconds until it brings no more. */
  max: '挂机时间上限|d',
  /** Of the step to this level. */
  cost: ['升级消耗资源|s', VCus.splitAsTypeValue],
  item1: '期望挂机道具奖励|s',
}) {
  static queryByLevel(level: number): DomainTpl | null {
    return TplTable.getTbl(DomainTpl).getTplInfo(level);
  }
}
