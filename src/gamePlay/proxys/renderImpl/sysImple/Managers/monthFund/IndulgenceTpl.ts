import { record, TplTable } from '#game';

/** A day of a month fund. All days of a round name its prices and pictures. */
export class IndulgenceTpl extends record('mydb_zhizunyuekajijin_tbl', {
  id: '序号|d',
  type: '类型|d',
  round: '轮数|d',
  sort: '奖励排序|d',
  discount: '是否存在折扣|d',
  disTime: '折扣持续时间天|d',
  disStep: '折扣档位|d',
  chargeStep: '常规充值档位|d',
  total: '总价值|d',
  immediately: '立即获得元宝数量|d',
  reward: '可领奖励|s',
  disImg: '折扣气泡图|s',
  chargeActive: '充值激活奖励|s',
  pageImg: '页签图|s', // Idle: tabs are written.
  backImg: '背景资源图|s',
  text1: '显示宣传字1|s',
}) {
  /** In the order of their days. */
  static queryByRound(type: number, round: number): readonly IndulgenceTpl[] {
    return TplTable.getTbl(IndulgenceTpl).getTplInfo(0, { type, round }).list;
  }

  get imgDis(): string {
    return this.disImg;
  }

  get imgBack(): string {
    return this.backImg;
  }
}
