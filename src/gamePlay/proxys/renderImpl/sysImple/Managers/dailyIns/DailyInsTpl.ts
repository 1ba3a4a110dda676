import { record, TplTable } from '#game';

/** A difficulty of a daily dungeon. */
export class DailyInsTpl extends record('mydb_richangfuben_tbl_utf8', {
  id: '索引|d',
  insID: '副本id|d',
  insName: '副本名称_su8|s',
  type: '副本类型|d',
  diff: '副本难度|d',
  diffName: '难度名称_su8|s',
  diffBg: '难度底图资源|s', // Idle: all difficulties share their screen.
  enterLev: '进入等级|d',
  chlgCP: '挑战需求战力|d',
  freeTime: '每日免费次数|d',
  rwd: '通关奖励|s',
  passrwd: '扫荡奖励|s',
  price: '单次扫荡价格|d',
  res: '资源图片|s',
  tabName: '页签名称|s',
  tabIcon: '页签icon编号|s',
  openDay: '开服天数|d',
  sortIndex: '排序|d',
}) {
  static ofType(type: number): readonly DailyInsTpl[] {
    return TplTable.getTbl(DailyInsTpl)
      .getFlattenList()
      .filter((row) => row.type === type);
  }

  /** The row that speaks for each dungeon, in the order of the tabs. */
  static get types(): readonly DailyInsTpl[] {
    const first = new Map<number, DailyInsTpl>();
    for (const row of TplTable.getTbl(DailyInsTpl).getFlattenList())
      if (row.openDay !== NEVER && !first.has(row.type)) first.set(row.type, row);
    return [...first.values()].sort((a, b) => a.sortIndex - b.sortIndex);
  }
}

const NEVER = 9999;
