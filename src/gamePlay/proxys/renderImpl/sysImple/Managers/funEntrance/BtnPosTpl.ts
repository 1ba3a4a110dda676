import { record } from '#src/game/resource/pattern/resource/templates/record';

/** An entry of the city: where it stands, and from which level on it shows. */
export class BtnPosTpl extends record('mydb_zhujiemiantubiao_tbl', {
  id: '索引|d',
  type: '类型|d',
  order: '顺序|d',
  level: '等级条件|d',
  vip: 'vip限制|d',
  name: '控件名|s',
  func: '功能名称|s',
  btnSource: '控件资源|s',
  btnText: '入口文字描述|s',
  includeFun: '包含子功能|s',
}) {}
