import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';

/** A pool to draw from. All costs are for one draw. */
export class SummonTpl extends record('mydb_lotterycontrol_tbl', {
  id: 'ID|d',
  type: '召唤类型|d',
  /** currency_amount */
  srcCost: '资源消耗|s',
  /** item_count */
  itemCost: '道具消耗|s',
  vipLev: 'vip限制|d',
  /** Free draws in a period. */
  freeCnt: '免费次数|d',
  desc: '出卡界面描述|s',
  boxID: '对应宝箱id|d',
  maxUse: '最大批量次数|d',
  pic: '背景图片|s',
  reCnt: '重置次数|d',
  card: '保底英雄|d',
  rwdRare: '宝箱稀有奖励预览|s',
  rwdGreat: '宝箱极品奖励预览|s',
  reCount: '活动重置次数|d',
  /** Its own feature shows what it gives. */
  isTreasure: '是否是藏宝阁|d',
  /** Draws that are allowed in a period; 0 is any number. */
  limitCnt: '上限次数|d',
}) {
  static getAll(): readonly SummonTpl[] {
    return TplTable.getTbl(SummonTpl).getFlattenList();
  }

  static queryByType(type: number): SummonTpl | null {
    return TplTable.getTbl(SummonTpl).getFirstTplInfo({ type });
  }

  get itemCostId(): number {
    return costOf(this.itemCost)[0];
  }
  get itemCostCount(): number {
    return costOf(this.itemCost)[1];
  }
  get resCostId(): number {
    return costOf(this.srcCost)[0];
  }
  get resCostCount(): number {
    return costOf(this.srcCost)[1];
  }
}

/** Half a price is none. */
function costOf(text: string): readonly [id: number, count: number] {
  const [id, count] = text.split('_').map(Number);
  return id && count ? [id, count] : [0, 0];
}
