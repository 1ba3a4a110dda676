import { record, TplTable, VCus } from '#game';

/** A grimoire at a level. */
export class GrimoiresTpl extends record(
  'mydb_modian_tbl',
  {
    id: '魔典id|d',
    name: '魔典名称|s',
    /** 1 leads; 0 supports. */
    type: '魔典类型|d',
    level: '魔典等级|d',
    /** Copies of itself that the next level takes. */
    costCnt: '升级消耗本体|d',
    attr: ['属性|s', VCus.splitAsTypeValue],
    /** "id_level" */
    skill1: ['强化技能|s', VCus.splitAsTypeValue],
    skillDesc: '强化技能说明|s',
    /** What a leading one adds when read together with all others. */
    skill2: ['搭配技能|s', VCus.splitAsTypeValue],
    cp: '评分|d',
    /** What a reset gives back. */
    resetItem: ['重置返还|s', VCus.splitAsItems],
    offDesc: '强化技能未激活说明|s',
  },
  { viceKey: 'level' },
) {
  static of(id: number, level: number): GrimoiresTpl | null {
    return TplTable.getTbl(GrimoiresTpl).getTplInfo(id)?.[level] ?? null;
  }
}
