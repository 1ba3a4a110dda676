import { record, TplTable, VCus } from '#game';

/** A day of the cumulative logins: its gift, and what is sold on that day alone. */
export class AddLoginTpl extends record('mydb_leijidenglu_tbl', {
  index: '排序|d',
  day: '累计登录天数|d',
  /** Sells the offer. */
  rechargeid: '充值类型id|d',
  res1: ['七天登录资源图|s', VCus.addPngExt],
  text1: '文字1|s',
  rwd1: ['七天登录奖励|s', VCus.splitAsItems],
  res2: ['限时特惠资源图|s', VCus.addPngExt],
  text2: '文字2|s',
  rwd2: ['限时特惠奖励|s', VCus.splitAsItems],
  /** Heroes beside the gift and the offer. */
  card: '七天登录英雄头像|s',
  card1: '限时特惠英雄头像|s',
  icon: '主界面图标|s',
  round: '轮数|d',
}) {
  static queryByRound(round: number): readonly AddLoginTpl[] {
    return TplTable.getTbl(AddLoginTpl).getTplInfo(0, { round }).list;
  }
}
