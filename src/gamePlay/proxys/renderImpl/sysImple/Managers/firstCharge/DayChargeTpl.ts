import { record, VCus } from '#game';

/** A gift for what was paid today, or on several days. */
export class DayChargeTpl extends record('mydb_meirichongzhi_tbl', {
  id: '序号|d',
  type: '类型|d',
  gear: '档位|d',
  /** Days. */
  time: '时间要求|d',
  rwds: ['奖励|s', VCus.splitAsItems],
  yb: '需求元宝|d',
  res: '页签资源|s',
  word: '页签文字|s',
}) {}
