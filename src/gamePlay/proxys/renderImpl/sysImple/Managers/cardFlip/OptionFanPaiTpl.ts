import { record } from '#game';

/** A round of the card flip. */
export class OptionFanPaiTpl extends record('mydb_zixuanfanpai_tbl', {
  index: '序号|d',
  loop: '轮次|d',
  /** "item_count_howMany" */
  bigRwds: '可选大奖奖池|s',
  normalRwds: '一般奖池|s',
  costItem: '单次翻牌消耗道具|s',
}) {}
