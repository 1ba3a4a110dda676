import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { VCus } from '#src/game/resource/pattern/resource/templates/VCus';

/** Something sold for money. Paid packs have their row under the same id. */
export class ReChargeTpl extends record('mydb_recharge_tbl', {
  id: '编号|d',
  /** Its price in words. */
  name: '名称|s',
  /** Yuan. 0 is free. */
  needMoney: ['需要金额|d', VCus.fen2yuan()],
  /** Premium currency that it gives, and what the first purchase adds. */
  yb: '获得元宝|d',
  firstCharge: '首充赠送元宝|d',
  resID: '展示图片id|s',
  chargeType: '付费类型|d',
  channelType: '渠道类型|d',
  actID: '对应活动id|d',
  desc: '备注|s',
}) {
  /** Premium currency; 2 are packs, 3 cards. */
  static readonly TIER = 1;

  static queryByID(id: number): ReChargeTpl | null {
    return TplTable.getTbl(ReChargeTpl).getTplInfo(id);
  }

  /** What sells premium currency, the cheapest first. */
  static tiers(): ReChargeTpl[] {
    return TplTable.getTbl(ReChargeTpl)
      .getFlattenList()
      .filter(({ chargeType }) => chargeType === ReChargeTpl.TIER)
      .sort((a, b) => a.needMoney - b.needMoney);
  }
}
