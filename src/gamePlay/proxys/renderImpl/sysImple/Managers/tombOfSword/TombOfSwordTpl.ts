import { record, TplTable } from '#game';

/** A stage of the tomb of swords. */
export class TombOfSwordTpl extends record('mydb_JianZhongCopy_tbl', {
  index: '关卡ID|d',
  /** "3-8" */
  name: '关卡名|s',
  chapter: '章节ID|d',
  icon: '关卡icon|s',
  frontLevel: '前置关卡|d',
  postLevel: '后续关卡|d', // Idle: stages follow each other in the table.
  FBid: '副本ID|d',
  con1: '条件2类型枚举|d',
  con1Type: '条件2比较符|d',
  con1Parm: '条件2参数|d',
  con2: '条件3类型枚举|d',
  con2Type: '条件3比较符|d',
  con2Parm: '条件3参数|d',
  showCon1: '条件2展示|s',
  showCon2: '条件3展示|s',
  firstRwd: '首通奖励|s',
  battle: '推荐战力|d',
}) {
  static ofChapter(chapter: number): readonly TombOfSwordTpl[] {
    return TplTable.getTbl(TombOfSwordTpl)
      .getFlattenList()
      .filter((row) => row.chapter === chapter);
  }
}
