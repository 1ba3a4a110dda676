import { record } from '#src/game/resource/pattern/resource/templates/record';
import { VCus } from '#src/game/resource/pattern/resource/templates/VCus';

/** A way to grow stronger, offered after a lost battle. */
export class StrongerTpl extends record('mydb_shibaibianqiang_tbl', {
  id: '序号|d',
  order: '优先级|d',
  res: '图标资源|s',
  funName: '功能名称|s',
  gameActionID: '行为|d',
  funID: '功能编号|d',
  /** 1: who has reached the highest level needs the hint no more. */
  maxLev: '满级消失判断|d',
  lev: '开启等级|d',
  /** On while there is something to do. */
  dots: ['红点|s', VCus.split('|')],
}) {}
