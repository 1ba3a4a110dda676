import { record } from '../../../../../../game/resource/pattern/resource/templates/record';

/** Frames around portraits. */
export class PortBorderTpl extends record('mydb_touxiangkuang_tbl', {
  id: '头像框ID|d',
  name: '头像框名称|s',
  /** Picture, without its ending. */
  pic: '头像框图片|s',
}) {}
