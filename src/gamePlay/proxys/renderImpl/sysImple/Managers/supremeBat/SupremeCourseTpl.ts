import { record, TplTable, VCus } from '#game';

/** A stage of the contest: when it begins, and what right guesses bring. */
export class SupremeCourseTpl extends record('mydb_zhenyingsaicheng_tbl', {
  id: '比赛阶段|d',
  name: '阶段名称|s',
  /** Seconds after midnight. */
  timeStr: '比赛时间|d',
  rounds: '轮数|d',
  rwds: ['竞猜奖励|s', VCus.splitAsItems],
}) {
  static getCourse(stage: number): SupremeCourseTpl | null {
    return TplTable.getTbl(SupremeCourseTpl).getTplInfo(stage);
  }

  static nameOf(stage: number): string {
    return SupremeCourseTpl.getCourse(stage)?.name ?? '';
  }
}
