import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';

/** The attributes. */
export class PetAttrTpl extends record('mydb_shuxingmeiju_tbl', {
  id: '属性枚举值|d',
  name: '属性名称|s',
  showName: 'UI名称|s',
  /** Spaced to the width of its neighbours. */
  layoutName: 'UI名称宽|s',
  percentage: '是否为百分比属性|d',
  /** 1 hides it from displays. */
  isVis: '是否隐藏|d',
  type: '属性类型|d',
  typeName: '类型名|s',
  attrIntro: '属性介绍|s',
}) {
  static queryByID(id: number): PetAttrTpl | null {
    return TplTable.getTbl(PetAttrTpl).getTplInfo(id);
  }
}
