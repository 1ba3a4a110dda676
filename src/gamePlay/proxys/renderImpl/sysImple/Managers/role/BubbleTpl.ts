import { record } from '#src/game/resource/pattern/resource/templates/record';

/** Bubbles in which somebody's words stand in the chat. */
export class BubbleTpl extends record('mydb_qipaokuang_tbl', {
  id: '气泡框ID|d',
  name: '气泡框名称|s',
  namePic: '气泡框图片|s', // Idle: the bubble itself shows.
  desc: '头像框说明|s',
  expireT: '头像框时长|d',
  action: '跳转面板|d',
  time: '开启时间|s',
  eff: '气泡框特效|s',
  minWidth: '最小宽度|d',
}) {}
