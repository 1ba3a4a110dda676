import { record, TimerServer } from '#game';

/** A bubble that tells of a festival, and the days on which it does. */
export class RewardBubbleTpl extends record('mydb_kaoshangqipao_tbl', {
  id: '序号|d',
  rawopen: '显示时间|s',
  rawclose: '关闭时间|s',
  res: '气泡图|s',
}) {
  /** Server seconds. */
  get open(): number {
    return secondOf(this.rawopen);
  }
  get close(): number {
    return secondOf(this.rawclose);
  }
}

const secondOf = (day: string): number => TimerServer.getTimeByDay(day.split('-')) / 1000;
