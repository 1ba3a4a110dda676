import { record, VCus } from '#game';

/** A step of the first-charge offer. */
export class LuxuryChargeTpl extends record('mydb_HaoHuaShouChong_tbl', {
  id: '排序|d',
  /** Of the pack, and of what it costs. */
  rechargeid: '充值档位|d',
  days: '累计登陆天数|d',
  rwds: ['奖励|s', VCus.splitAsItems],
  /** The hero's stars. */
  desc1: '文本1|s',
  /** On the button. */
  desc2: '文本2|s',
  /** Lines, with "/n" between them, and the ground of each. */
  desc3: '文本3|s',
  desc3Img: '文本3底|s',
  yb: '需求充值元宝数量|d',
  tabRes: '页签图片|s', // Idle: tabs are written.
  pic: '美宣图片|s',
  modelId: '战斗模型ID|d',
  /** A battle that shows the hero at work. */
  previewID: '战斗预览ID|d',
}) {}
