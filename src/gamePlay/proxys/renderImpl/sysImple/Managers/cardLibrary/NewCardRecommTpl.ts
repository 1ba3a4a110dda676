import { record, VCus } from '#game';

/** Heroes that many play, for players up to a level. */
export class NewCardRecommTpl extends record('mydb_remenyingxiong_tbl', {
  index: '序号|d',
  levStr: '等级|s',
  maxLev: '最大等级|d',
  /** 3 is about a line-up, all else about its heroes. */
  type: '类型|d',
  /** 0 is any. */
  maxVip: '最大VIP|d',
  heroStr: ['英雄id|s', VCus.split('|')],
  recommondDesc: '阵容推荐描述|s',
}) {
  get hero(): string {
    return this.heroStr.map((id) => `${id}_100`).join('|');
  }

  get vip(): boolean {
    return this.maxVip > 0;
  }
}
