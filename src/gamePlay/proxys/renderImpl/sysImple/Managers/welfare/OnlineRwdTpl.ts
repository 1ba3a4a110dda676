import { record, TplTable, VCus } from '#game';

/** A gift for so long a time in the game on one day. */
export class OnlineRwdTpl extends record('mydb_zaixianjiangli_tbl', {
  /** The bit of the server's record, and what a claim names. */
  id: '序号|d',
  seconds: '在线时间(秒)|d',
  rwd: ['奖励|s', VCus.splitAsObj],
}) {
  static queryAll(): readonly OnlineRwdTpl[] {
    return TplTable.getTbl(OnlineRwdTpl).getAll();
  }
}
