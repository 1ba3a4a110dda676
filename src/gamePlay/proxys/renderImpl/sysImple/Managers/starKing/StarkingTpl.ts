import { record, TplTable, VCus } from '#game';

/** A star lord in one of its qualities. */
export class StarkingTpl extends record('mydb_xinglingjichu_tbl_utf8', {
  xid: '星灵id|d',
  modelId: '原型id|d',
  name: '名称|s',
  type: '类型|d',
  quality: '品质等级|d',
  icon: '徽章icon|s',
  itemIcon: '徽章道具icon|s',
  upId: '星灵晋升id|d',
  /** Whose heroes can have it: a job. */
  occupation: '属性加成职业|d',
  /** The level from which this quality is reached. */
  totalUpLvLimit: ['晋升强化总等级限制|s', (_: object, text: string) => Number(text)],
  awakenlimit: '觉醒星级上限|d',
  upLvLimit: '强化等级上限|d',
  promotionSkillID: '晋升技能id|d',
  skillLv: '技能等级|d',
  /** What this quality costs; for the first one, what calls the lord. */
  promotionConsumption: ['晋升消耗|s', VCus.splitAsItems],
  /** By ten-thousandths, on what levels give. */
  lvExtraBonus: '强化属性额外加成|d',
  gold: ['资源消耗|s', VCus.splitAsItems],
  sorts: '排序|d',
}) {
  static queryByID(xid: number): StarkingTpl | null {
    return TplTable.getTbl(StarkingTpl).getTplInfo(xid);
  }

  /** Each lord as it is when it comes. */
  static all(): readonly StarkingTpl[] {
    return TplTable.getTbl(StarkingTpl)
      .getTplInfo(0, { quality: 0 })
      .list.toSorted((a, b) => a.sorts - b.sorts);
  }
}
