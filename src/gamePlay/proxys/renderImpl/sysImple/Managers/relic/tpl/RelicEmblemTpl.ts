import { record, TplTable, VCus } from '#game';

/** An emblem on a relic, from level 0 on. */
export class RelicEmblemTpl extends record('mydb_shenqishengyin_tbl', {
  id: '索引|d',
  relicID: '神器ID|d',
  name: '神器名称|s',
  attrs: ['属性|s', VCus.splitAsTypeValue],
  level: '圣印等级|d',
  cost: ['消耗道具|s', VCus.splitAsObj],
  /** The level that the relic needs for the next one. */
  relicLev: '需要神器等级|d',
  actPrev: '需求神器ID|d',
}) {
  static ofRelic(relicID: number): readonly RelicEmblemTpl[] {
    return TplTable.getTbl(RelicEmblemTpl).getTplInfo(0, { relicID }).list;
  }
  static of(relicID: number, level: number): RelicEmblemTpl | null {
    return TplTable.getTbl(RelicEmblemTpl).getFirstTplInfo({ relicID, level });
  }
}
