import { record, TplTable, VCus } from '#game';

/** What a collection of skins gives to every hero from so many on. */
export class FeatureCollectTpl extends record('mydb_shizhuangdengji_tbl', {
  id: '索引|d',
  lev: '等级显示|d',
  attr: ['属性|s', VCus.splitAsTypeValue],
  attr2: ['属性显示|s', VCus.splitAsTypeValue],
  desc: '描述|s',
}) {
  static all(): readonly FeatureCollectTpl[] {
    return TplTable.getTbl(FeatureCollectTpl).getFlattenList();
  }

  /** The highest that a collection has reached. */
  static reachedBy(count: number): FeatureCollectTpl | null {
    return FeatureCollectTpl.all().findLast(({ lev }) => lev <= count) ?? null;
  }
}
