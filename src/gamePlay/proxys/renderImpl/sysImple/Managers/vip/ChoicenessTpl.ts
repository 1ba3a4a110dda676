import type { ItemEntry } from '#src/game/resource/pattern/resource/templates/ItemEntry';
import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { VCus } from '#src/game/resource/pattern/resource/templates/VCus';

/** A pack or a privilege that is offered for money. */
export class ChoicenessTpl extends record('mydb_meirijingxuan_tbl', {
  id: '序号|d',
  type: '类型|d',
  /** Of the week, or how many it lasts. */
  day: '天数|d',
  name: '礼包名称|s',
  rwd: ['礼包奖励|s', VCus.splitAsItems],
  rwd2: ['额外礼包|s', VCus.splitAsItems],
  rechargeid: '充值档位|d',
  desc: '礼包描述|s',
  openLv: '开启等级|d',
}) {
  static queryByID(id: number): ChoicenessTpl | null {
    return TplTable.getTbl(ChoicenessTpl).getTplInfo(id);
  }

  /** All that a purchase brings. */
  get goods(): readonly ItemEntry[] {
    return [...this.rwd, ...this.rwd2];
  }
}
