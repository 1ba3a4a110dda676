import { record, TplTable } from '#game';

/** Stars to win in a chapter, with their reward. The first row of a chapter also says what opens it. */
export class TombChapterTpl extends record('mydb_JianZhongZhangjieC_tbl', {
  id: '索引|d',
  chapter: '章节ID|d',
  starNum: '星级|d',
  /** "1_level|2_stars|3_day" */
  unlock: '解锁条件|s',
  name: '章节名称|s',
  task: '任务名称|s',
  rwd: '奖励预览|s',
  bg: '底图|s',
  unlocktj: '显示条件|s', // Idle: chapters that wait can be seen.
}) {
  static ofChapter(chapter: number): readonly TombChapterTpl[] {
    return TplTable.getTbl(TombChapterTpl)
      .getFlattenList()
      .filter((row) => row.chapter === chapter);
  }
}
