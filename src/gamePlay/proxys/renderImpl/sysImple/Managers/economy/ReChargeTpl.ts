import { record } from '../../../../../../game/resource/pattern/resource/templates/record';
import { TplTable } from '../../../../../../game/resource/pattern/resource/templates/TplTable';
import { VCus } from '../../../../../../game/resource/pattern/resource/templates/VCus';

/** Something sold for money. Paid packs have their row under the same id. */
export class ReChargeTpl extends record('mydb_recharge_tbl', {
  id: '编号|d',
  /** Its price in words. */
  name: '名称|s',
  needMoney: ['需要金额|d', VCus.fen2yuan()],
}) {
  static queryByID(id: number): ReChargeTpl | null {
    return TplTable.getTbl(ReChargeTpl).getTplInfo(id);
  }
}
