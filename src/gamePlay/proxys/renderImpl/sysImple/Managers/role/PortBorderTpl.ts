import { record } from '#src/game/resource/pattern/resource/templates/record';

/** Frames around portraits. */
export class PortBorderTpl extends record('mydb_touxiangkuang_tbl', {
  id: '头像框ID|d',
  name: '头像框名称|s',
  sortIndex: '头像框排序|d',
  /** Picture, without its ending. */
  pic: '头像框图片|s',
  eff: '头像框特效|s',
  /** How it is to be had. */
  desc: '头像框说明|s',
  /** Seconds that it stays; 0 is for ever. */
  expireT: '头像框时长|d',
  action: '跳转面板|d',
}) {}
