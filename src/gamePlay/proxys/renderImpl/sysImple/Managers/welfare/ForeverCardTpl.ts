import { record, TplTable, VCus } from '#game';

/** The card that lasts for ever. */
export class ForeverCardTpl extends record('mydb_yongjiuka_tbl', {
  id: '序号|d',
  rechargeId: '充值档位|d',
  atOnce: ['购买奖励|s', VCus.splitAsItems],
  daily: ['每日奖励|s', VCus.splitAsItems],
}) {
  static get(): ForeverCardTpl | null {
    return TplTable.getTbl(ForeverCardTpl).getAll()[0] ?? null;
  }
}
