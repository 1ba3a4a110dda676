import type { AttrPair } from '#game';
import { record, TplTable, VCus } from '#game';

/** A rank of the nobility. */
export class JueweiTpl extends record('mydb_juewei_tbl', {
  level: '爵位等级|d',
  name: '爵位名称|s',
  /** Its emblems, large and small. */
  res: ['爵位图片|s', VCus.addPngExt],
  showRes: ['爵位资源|s', VCus.addPngExt],
  rwd: ['爵位升级奖励|s', VCus.splitAsItems],
  /** What leads to it. */
  task: ['爵位升级任务|s', VCus.split2Int('|')],
  attrArr: ['爵位属性|s', VCus.splitAsTypeValue],
  /** Of each day. */
  dailyRwd: ['爵位每日奖励|s', VCus.splitAsItems],
}) {
  static all(): readonly JueweiTpl[] {
    return TplTable.getTbl(JueweiTpl).getFlattenList();
  }
  static of(level: number): JueweiTpl | null {
    return JueweiTpl.all().find((tpl) => tpl.level === level) ?? null;
  }

  /** Without its realm. */
  get shortName(): string {
    return this.name.split('·').at(-1)!;
  }
  get realm(): string {
    return this.name.split('·')[0];
  }

  attrOf(type: number): number {
    return this.attrArr.find((attr: AttrPair) => attr.type === type)?.value ?? 0;
  }
}
