import { record, TplTable, VCus } from '#game';

/** A refinement of a relic. */
export class RelicRefineTpl extends record('mydb_shenqijinglian_tbl', {
  id: '索引|d',
  relicID: '神器ID|d',
  name: '神器名称|s',
  level: '精炼等级|d',
  /** More for the first number of its art. */
  dmg: '伤害加成|d',
  cost1: ['消耗道具|s', VCus.splitAsObj],
  cost2: ['消耗资源|s', VCus.splitAsTypeValue],
  relicLev: '需要神器等级|d',
  actPrev: '需求神器ID|d',
}) {
  static of(relicID: number, level: number): RelicRefineTpl | null {
    return TplTable.getTbl(RelicRefineTpl).getFirstTplInfo({ relicID, level });
  }
}
