import { record } from '#src/game/resource/pattern/resource/templates/record';
import { VCus } from '#src/game/resource/pattern/resource/templates/VCus';

/** What a camp lends a line-up that has enough of its heroes. */
export class FmtTpl extends record('mydb_zhenyingjiacheng_tbl', {
  id: '索引ID|d',
  camp: '阵营ID|d',
  desc: '阵营描述|s',
  reqNum: '需要英雄数量|d',
  attrs: ['增加属性|s', VCus.cusSplitAsArr()],
}) {}
