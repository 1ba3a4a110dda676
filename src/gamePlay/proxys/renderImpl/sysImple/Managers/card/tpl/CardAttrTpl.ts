import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { VCus } from '#src/game/resource/pattern/resource/templates/VCus';

/** What each level adds to a hero, whatever its star. */
export class CardAttrTpl extends record('mydb_cardgrowattr_tbl', {
  /** The hero's sign. */
  id: '英雄标识|d',
  attrs: '成长属性|s',
  /** What its deputies must be, by slot. */
  rawfujiang: ['副将类型|s', VCus.cusCompAttr('fujiang')],
}) {
  static queryByID(sign: number): CardAttrTpl | null {
    return TplTable.getTbl(CardAttrTpl).getTplInfo(sign);
  }
}
