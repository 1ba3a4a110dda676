import { record, TplTable } from '#game';

/** A question that somebody on the way asks. */
export class ShanHaiJingQuizTpl extends record('mydb_shanhaiwenti_tbl', {
  quizID: '问题id|d',
  quizDesc: '问题描述|s',
  option1: '选项1|s',
  option2: '选项2|s',
  option3: '选项3|s',
  option4: '选项4|s',
  /** The right option, from 1. */
  answer: '正确答案|d',
}) {
  get options(): readonly string[] {
    return [this.option1, this.option2, this.option3, this.option4].filter(Boolean);
  }

  static queryByQuizID(quizID: number): ShanHaiJingQuizTpl | null {
    return TplTable.getTbl(ShanHaiJingQuizTpl).getTplInfo(quizID);
  }
}
