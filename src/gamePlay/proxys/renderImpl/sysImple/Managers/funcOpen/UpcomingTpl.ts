import { record, TplTable } from '#game';

const toMs = (_: object, seconds: number): number => seconds * 1000;
const allToMs = (_: object, text: string): readonly number[] =>
  text === '' ? [] : text.split('|').map((seconds) => Number(seconds) * 1000);

/** A stage of a function that is announced before it begins, or while it runs. Times are in ms. */
export class UpcomingTpl extends record('mydb_yugao_tbl', {
  id: '序号|d',
  name: '功能名|s',
  funID: '功能ID|d',
  stage: '阶段|d',
  type: '预告种类|d',
  /** After Monday, 0:00. */
  startTimeFromWeek: ['固定开启时间|s', allToMs],
  /** After the first midnight of the season. */
  startTimeFromSeason: ['赛季开启时间|s', allToMs],
  beforeTime: ['预告提前时间|d', toMs],
  duringTime: ['持续时间|d', toMs],
  content: '预告文本|s',
  gameAction: '跳转ID|d',
}) {
  static readonly TYPE = { before: 1, during: 2 };

  static getAll(): readonly UpcomingTpl[] {
    return TplTable.getTbl(UpcomingTpl).getFlattenList();
  }
}
