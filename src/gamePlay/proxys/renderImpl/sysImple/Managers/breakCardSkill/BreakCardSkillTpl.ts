import { record, TplTable, VCus } from '#game';

/** A floor that a hero's skill can reach beyond its own levels. */
export class BreakCardSkillTpl extends record(
  'mydb_skillbreak_tbl',
  {
    id1: '技能id|d',
    /** The skill's level there. */
    lev: '技能等级|d',
    /** From 1 on. */
    floor: '技能修炼层数|d',
    /** Of the hero. */
    star: '升级所需英雄星级|d',
    cost: ['消耗材料|s', VCus.splitAsItems],
    costCoin: ['消耗资源|s', VCus.splitAsItems],
    type: '按钮置换|d',
    /** Of all floors so far. */
    allAttr: ['修炼总属性|s', VCus.splitAsTypeValue],
    reCost: ['重置消耗资源|s', VCus.splitAsItems],
    reItem: ['重置返还道具|s', VCus.splitAsItems],
    /** The skill's. */
    name: '备注|s',
    /** Heroes that it uses up: their forms, and how many. */
    noumenCost: ['本体消耗|s', VCus.splitAsTypeValue],
  },
  { viceKey: 'floor' },
) {
  static of(skillId: number, floor: number): BreakCardSkillTpl | null {
    return TplTable.getTbl(BreakCardSkillTpl).getTplInfo(skillId)?.[floor] ?? null;
  }

  /** By floor. */
  static all(skillId: number): readonly BreakCardSkillTpl[] {
    return Object.values(TplTable.getTbl(BreakCardSkillTpl).getTplInfo(skillId) ?? {});
  }
}
