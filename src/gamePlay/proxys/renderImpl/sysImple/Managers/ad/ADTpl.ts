import { record, TplTable } from '#game';

/** An advertisement, with its numbers on the ad platforms. */
export class ADTpl extends record('mydb_guanggao_tbl', {
  id: '广告ID|d',
  recTotal: '领取最大次数|d',
  adUnitId: '微信广告id|s',
  ksAdUnitId: '快手广告id|s',
  ttAdUnitId: '抖音广告id|s',
}) {
  static queryByID(id: number): ADTpl | null {
    return TplTable.getTbl(ADTpl).getTplInfo(id);
  }
}
