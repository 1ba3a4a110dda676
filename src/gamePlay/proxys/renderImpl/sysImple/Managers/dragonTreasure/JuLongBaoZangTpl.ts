import { record, VCus } from '#game';

/** A draw of the dragon treasure: its cost, and what can come back. */
export class JuLongBaoZangTpl extends record('mydb_fengshenbaozang_tbl', {
  id: '主键|d',
  version: '轮数|d',
  count: '次数|d',
  costMoney: '累充金额|d',
  cost: '投入钻石|d',
  lowRangeWeight: '低区间权重|d',
  midRangeWeight: '中区间权重|d',
  highRangeWeight: '高区间权重|d',
  isGongGao: '是否公告|d',
  showRangeArr: ['显示区间|s', VCus.split2Int('_')],
  lowRangeArr: ['低区间|s', VCus.split2Int('_')],
  midRangeArr: ['中区间|s', VCus.split2Int('_')],
  highRangeArr: ['高区间|s', VCus.split2Int('_')],
}) {
  /** Undefined when nothing is shown. */
  get min(): number | undefined {
    return this.showRangeArr[0];
  }

  get max(): number | undefined {
    return this.showRangeArr[1];
  }
}
