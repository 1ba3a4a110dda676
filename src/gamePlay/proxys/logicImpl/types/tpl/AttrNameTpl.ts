/*
 * Ties the columns of the attribute table to typed fields and finds a row by its attribute number,
 * or null; `PetAttrTpl` reads the same table under other field names.
 */
import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';

/** The attributes. */
export class AttrNameTpl extends record('mydb_shuxingmeiju_tbl', {
  type: '属性枚举值|d',
  name: '属性名称|s',
  uiName: 'UI名称|s',
  /** Spaced to the width of its neighbours. */
  wideName: 'UI名称宽|s',
  isPercent: '是否为百分比属性|d',
  isHidden: '是否隐藏|d',
  group: '属性类型|d',
  groupName: '类型名|s',
  attrIntro: '属性介绍|s',
}) {
  static queryByID(type: number): AttrNameTpl | null {
    return TplTable.getTbl(AttrNameTpl).getTplInfo(type);
  }
}
