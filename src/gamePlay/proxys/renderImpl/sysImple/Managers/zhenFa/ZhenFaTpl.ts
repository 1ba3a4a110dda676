import type { AttrPair } from '#src/game/resource/pattern/resource/templates/AttrPair';
import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { VCus } from '#src/game/resource/pattern/resource/templates/VCus';

/** What a battle array gives at one of its levels to the hero at each place. */
export class ZhenFaTpl extends record('mydb_zhenfa_tbl', {
  index: '主键|d',
  type: '阵法类型|d',
  lev: '等级|d',
  name: '阵法名称|s',
  attr0: ['位置属性0|s', VCus.cusSplitAsArr()],
  attr1: ['位置属性1|s', VCus.cusSplitAsArr()],
  attr2: ['位置属性2|s', VCus.cusSplitAsArr()],
  attr3: ['位置属性3|s', VCus.cusSplitAsArr()],
  attr4: ['位置属性4|s', VCus.cusSplitAsArr()],
  attr5: ['位置属性5|s', VCus.cusSplitAsArr()],
}) {
  static find(type: number, lev: number): ZhenFaTpl | null {
    return type ? TplTable.getTbl(ZhenFaTpl).getFirstTplInfo({ type, lev }) : null;
  }

  attrsAt(pos: number): readonly AttrPair[] | undefined {
    return [this.attr0, this.attr1, this.attr2, this.attr3, this.attr4, this.attr5][pos];
  }
}
