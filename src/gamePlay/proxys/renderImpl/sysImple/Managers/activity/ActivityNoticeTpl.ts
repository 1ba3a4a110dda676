import { record } from '#game';

/** An activity that is announced. */
export class ActivityNoticeTpl extends record('mydb_huodongyugao_tbl', {
  index: '序号|d',
  mainId: '活动主条目|d',
  /** Days before its start. */
  showBeginTime: '距离开始时间显示|d',
  order: '排序|d',
  awardShow: '核心奖励展示|s',
}) {}
