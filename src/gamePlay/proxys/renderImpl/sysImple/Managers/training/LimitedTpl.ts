import { record, TplTable, VCus } from '#game';

/** The gift shop that a function has for its first days. */
export class LimitedTpl extends record('mydb_qitianxiangou_tbl', {
  index: '序号|d',
  funName: '功能名|s',
  funId: '功能ID|d',
  durationDays: '持续天数|d',
  /** Packs, and how often each can be had. */
  giftBagIdArr: ['礼包id|s', VCus.splitAsPair()],
  iconUrl: '资源图片|s',
}) {
  static queryByFunId(funId: number): LimitedTpl | null {
    return TplTable.getTbl(LimitedTpl).getFirstTplInfo({ funId });
  }
}
