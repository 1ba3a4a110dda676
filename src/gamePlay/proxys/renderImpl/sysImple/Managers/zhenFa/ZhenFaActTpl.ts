import { record, TplTable, VCus } from '#game';

/** A type of battle array, and what it takes to activate it. */
export class ZhenFaActTpl extends record('mydb_zhenfaact_tbl', {
  index: '主键|d',
  type: '阵法类型|d',
  bigRes: '列表图标|s',
  desc: '阵法简介|s',
  name: '阵法名称|s',
  /** 0: neither activated nor chosen. */
  canAct: '允许激活|d',
  /** Achievements. */
  task: ['激活任务|s', VCus.split2Int('|')],
  itemCost: ['激活消耗道具|s', VCus.cusSplitAsArr()],
  /** Camp, star and count of the heroes that it uses up. */
  campCost: ['激活消耗卡牌|s', VCus.split2Int('_')],
  /** A certain hero in their place, and the count; mostly empty. */
  cardCost: ['激活消耗指定卡牌|s', VCus.split2Int('_')],
}) {
  /** One of each type, in their order. */
  static all(): readonly ZhenFaActTpl[] {
    const rows = TplTable.getTbl(ZhenFaActTpl).getFlattenList();
    const first = rows.filter((row, i) => rows.findIndex(({ type }) => type === row.type) === i);
    return first.sort((a, b) => a.type - b.type);
  }

  static ofType(type: number): ZhenFaActTpl | null {
    return TplTable.getTbl(ZhenFaActTpl).getFirstTplInfo({ type });
  }
}
