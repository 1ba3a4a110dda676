import { record, TplTable } from '#game';

/** Who holds a rank of the ladder at first. */
export class LadderRotTpl extends record('mydb_tiantijiqiren_tbl_utf8', {
  rank: '排名|d',
  id: '机器人id|d',
  name: '名字|s',
  sex: '性别|d',
  lev: '等级|d',
  cp: '战力|d',
  wing: '翅膀外观|d', // Idle: nobody wears one.
  warbeam: '光环类型|d', // Idle: nobody wears one.
  card: '阵容|s',
  head: '头像|s',
  body: '形象|d',
  zhenfatype: '阵法类型|d',
  zhenfalev: '阵法等级|d',
}) {
  static queryByID(id: number): LadderRotTpl | null {
    return TplTable.getTbl(LadderRotTpl).getFirstTplInfo({ id });
  }
}
