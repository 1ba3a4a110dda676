import { record, TplTable } from '#game';

/** A day of the sign-in: what it gives, and once more for those who have paid. */
export class SignTpl extends record('mydb_qiandao_tbl', {
  /** Cumulative days. */
  index: '累计登陆天数|d',
  rwd1: '可领取奖励(单)|s',
  rwd2: '可领取奖励(双)|s',
  /** What the second claim takes of the premium currency that was paid for. */
  yb: '保底充值金额(元宝)|d',
}) {
  static queryAll(): readonly SignTpl[] {
    return TplTable.getTbl(SignTpl).getAll();
  }
}
