import { record, VCus } from '#game';

/** A day of a seven-day track. */
export class LuxFirstChargeTpl extends record('mydb_qirihaoli_tbl', {
  id: '排序|d',
  /** The edition. */
  qishu: '期数|d',
  /** The track. */
  type: '累充类型|d',
  desc1: '文本1|s',
  desc3: '文本3|s',
  days: '累计登陆天数|d',
  rwds: ['奖励|s', VCus.splitAsItems],
  /** What the track takes, in premium currency. */
  yb: '需求充值元宝数量|d',
  pic: '美宣图片|s',
  tabRes: '页签图片|s', // Idle: tabs are written.
}) {}
