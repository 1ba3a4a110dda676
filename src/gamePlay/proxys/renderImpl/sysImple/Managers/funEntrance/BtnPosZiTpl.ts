import { record } from '#src/game/resource/pattern/resource/templates/record';
import { VCus } from '#src/game/resource/pattern/resource/templates/VCus';

/**
 * Tabs of an icon frame: one for each sub parameter. With `state` 1 they show while their function is closed. Those of the
 * city's own list are in its order; features name the `icon` that theirs belongs to.
 */
export class BtnPosZiTpl extends record('mydb_zhujiemiantubiao_zi_tbl', {
  state: ' 未开启时状态|d',
  funId: '功能ID|s',
  subParm: ['子ID|s', VCus.emptyasZero],
  text: '描述文本|s',
  source: '描述图片|s',
  funName: '备注功能名字|s',
  id: '主键|s',
  icon: '控件名|s',
}) {}
