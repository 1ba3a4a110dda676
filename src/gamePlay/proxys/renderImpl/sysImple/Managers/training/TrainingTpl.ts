import { record, TplTable } from '#game';

/** A mode in the field of trials. */
export class TrainingTpl extends record('mydb_lilian_tbl', {
  id: '索引|d',
  listRank: '面板排序|d',
  funID: '功能id|d',
  /** What a tap does. */
  chosenAct: '行为id|d',
  funName: '功能名称|s',
  rwdList: '奖励展示|s',
  bgRes: '底图|s',
  desc: '文字描述|s',
}) {
  static get inOrder(): readonly TrainingTpl[] {
    return [...TplTable.getTbl(TrainingTpl).getFlattenList()].sort((a, b) => a.listRank - b.listRank);
  }
}
