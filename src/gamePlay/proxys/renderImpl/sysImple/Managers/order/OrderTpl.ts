import { record, TplTable } from '#game';

/** An errand that heroes can be sent on. */
export class OrderTpl extends record('mydb_waimaidingdan_tbl', {
  id: '订单id|d',
  name: '任务名|s',
  /** 1 to 5. */
  quality: '品质|d',
  rwds: '奖励|s',
  energy: '所需精力值|d',
  /** Seconds. */
  time: '所需时间|d',
  /** Stars that each hero has at least. */
  reqQua: '英雄星级要求|d',
  /** Jobs that must be among the heroes, joined by "|". */
  reqType: '伙伴类型要求|s',
  maxNum: '最大派遣数量|d',
  desc: '品质描述|s',
  /** Whom it is for: a portrait. */
  customer: '顾客|s',
}) {
  static get all(): readonly OrderTpl[] {
    return TplTable.getTbl(OrderTpl).getFlattenList();
  }

  static queryByID(id: number): OrderTpl | null {
    return TplTable.getTbl(OrderTpl).getTplInfo(id);
  }

  get jobs(): number[] {
    return this.reqType.split('|').filter(Boolean).map(Number);
  }
}
