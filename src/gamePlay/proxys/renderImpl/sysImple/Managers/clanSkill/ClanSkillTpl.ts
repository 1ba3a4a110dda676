import { record, TplTable, VCus } from '#game';

/** A step of a job's base skills, or a level of what helps it against other players. */
export class ClanSkillTpl extends record('mydb_guildskill_tbl', {
  id: '索引|d',
  /** Hero job. */
  type: '职业|d',
  /** 0 base, 1 against players. */
  acton: '类型|d',
  lev: '等级|d',
  /** The base step; or 1 to 4 an attribute, 5 and 6 a skill. */
  order: '顺序|d',
  desc: '前端显示|s',
  pic: '技能图片|s',
  /** All that it gives up to here. */
  attrs: ['技能效果|s', VCus.splitAsTypeValue],
  cost1: ['消耗资源|s', VCus.splitAsTypeValue],
  cost2: ['消耗道具|s', VCus.splitAsTypeValue],
  /** What a reset from here costs and gives back. */
  resetCost: ['重置消耗资源|s', VCus.splitAsTypeValue],
  resetBack: ['重置返还道具|s', VCus.splitAsItems],
  /** Skill and its level, joined by "_". */
  skillEn: '可使用技能|s',
  needFloor: '点亮需要层数|d',
  needJob: '升级需要本职业属性等级|d',
  needAll: '升级需要三职业属性等级|d',
}) {
  static queryByID(id: number): ClanSkillTpl | null {
    return TplTable.getTbl(ClanSkillTpl).getTplInfo(id);
  }
  static queryAll(): readonly ClanSkillTpl[] {
    return TplTable.getTbl(ClanSkillTpl).getFlattenList();
  }
}
