import { record, TplTable } from '#game';

/** An option of a question, an event, a chest or a game. */
export class FRiftTaskTpl extends record('mydb_shenjiedati_tbl', {
  id: '索引|d',
  /** Of `FRiftTaskType`. */
  type: '类型|d',
  group: '问题编号|d',
  index: '选项|d',
  port: '半身像资源|s',
  quest: '题目显示|s',
  answer: '选项显示|s',
  cost: '选项消耗|s',
  /** 1 is the right one. */
  right: '是否正确|d',
  rate: '倍率|s',
  rwdInfo: '奖励道具|s',
  getBuff: '奖励buff|d',
  tipMsg: '事件飘字|s',
}) {
  static options(type: number, group = 1): FRiftTaskTpl[] {
    return TplTable.getTbl(FRiftTaskTpl)
      .getFlattenList()
      .filter((row) => row.type === type && row.group === group);
  }
}
