import { record, VCus } from '#game';

/** A cell of the board. */
export class AdventureEventTpl extends record('mydb_qimiaoshijian_tbl', {
  id: '格子序号|d',
  event: '事件|s',
  img: '事件图标|s',
  desc: '说明|s',
  preview: ['奖励预览|s', VCus.splitAsItems],
  imgItem: '固定道具奖励|s',
}) {}
