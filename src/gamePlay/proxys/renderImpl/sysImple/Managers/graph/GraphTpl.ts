import { record, StrTools, TplTable, VCus } from '#game';

/** An inscription at one of its levels. */
export class GraphTpl extends record('mydb_mingwen_tbl', {
  id: '索引|d',
  gid: '铭文id|d',
  /** At the next level; 0 on the last one. */
  gid2: '下级id|d',
  name: '名称|s',
  lev: '等级|d',
  /** Which cells take it: 1 to 3 give attributes, 4 and 5 a skill too. */
  type: '类型|d',
  subType: '子类型|d',
  attr: ['属性|s', VCus.cusCompAttr('attrArr')],
  /** "skill_level" */
  skill: '技能|s',
  costItem: '升级消耗道具|s',
  costCoin: '升级消耗资源|s',
  resolve: ['分解获得|s', VCus.splitAsItems],
  /** How many of it players need at most. */
  takeNum: '穿戴数量|d',
  rank: '评分|d',
  icon: '图标|s',
  /** Further ones of it that an upgrade takes. */
  ownCost: '本体消耗|d',
}) {
  static queryByGid(gid: number): GraphTpl | null {
    return TplTable.getTbl(GraphTpl).getFirstTplInfo({ gid });
  }

  static queryFirstByType(type: number, subType: number): GraphTpl | null {
    return TplTable.getTbl(GraphTpl).getFirstTplInfo({ type, subType, lev: 1 });
  }

  /** Item and count; empty when there is none. */
  static getCostItem(costItem: string): readonly number[] {
    return StrTools.splitAsInts(costItem)[0] ?? [];
  }

  /** Currency and amount. */
  static getCostCoin(costCoin: string): readonly number[] {
    return StrTools.splitAsInts(costCoin)[0] ?? [];
  }
}
