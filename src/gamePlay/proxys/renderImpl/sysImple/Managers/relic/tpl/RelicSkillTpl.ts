import { record, TplTable, VCus } from '#game';

/** What the next level of a relic's art costs, and what this one adds to it. */
export class RelicSkillTpl extends record('mydb_shenqijineng_tbl', {
  id: '索引|d',
  relicID: '神器ID|d',
  skillID: '技能ID|d',
  name: '技能名称|s',
  level: '技能等级|d',
  cost1: ['升级物品消耗|s', VCus.splitAsObj],
  cost2: ['升级资源消耗|s', VCus.splitAsTypeValue],
  relicLev: '需要神器等级|d',
  actPrev: '需求神器ID|d',
  desc: '属性说明|s',
}) {
  static of(relicID: number, level: number): RelicSkillTpl | null {
    return TplTable.getTbl(RelicSkillTpl).getFirstTplInfo({ relicID, level });
  }

  /** Levels that add something. */
  static gifts(relicID: number): readonly RelicSkillTpl[] {
    return TplTable.getTbl(RelicSkillTpl)
      .getTplInfo(0, { relicID })
      .list.filter(({ desc }) => desc);
  }
}
