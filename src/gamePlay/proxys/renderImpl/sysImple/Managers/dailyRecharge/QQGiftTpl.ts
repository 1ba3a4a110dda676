import { record, VCus } from '#game';

/** A pack that only one host sells. */
export class QQGiftTpl extends record('mydb_zhuanshulibao_tbl', {
  index: '序号|d',
  day: '天数|d',
  name: '名称|s',
  desc: '描述|s',
  prize: ['奖励|s', VCus.splitAsItems],
  rechargeId: '充值档位|d',
  limitCnt: '限购次数|d',
}) {}
