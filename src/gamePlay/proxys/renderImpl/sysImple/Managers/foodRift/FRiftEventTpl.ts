import { record } from '#game';

/** A kind of thing that lies on a floor. */
export class FRiftEventTpl extends record('mydb_shenjieqiyu_tbl', {
  /** Of `FRiftEventType`. */
  id: '类型|d',
  /** 1: it comes along without a tap. */
  auto: '是否自动拾取|d',
  name: '类型名称|s',
  icon: '图标|s',
}) {}
