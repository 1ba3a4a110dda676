import { LoginInfo } from '#src/game/orv/login/business/LoginInfo';
import { record } from '#src/game/resource/pattern/resource/templates/record';

/** A page of this version type shows the first two entries alone. */
const SHORT_VERSION = '1';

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
}) {
  static isInVersion(btnID: number): boolean {
    return LoginInfo.varsiontype !== SHORT_VERSION || btnID <= 2;
  }
}
