import { record } from '#game';

/** A goal for inviting others. */
export class WechatShareTpl extends record('mydb_yaoqingyouli_tbl', {
  id: '序号|d',
  name: '功能|s',
  type: '类型|d',
  desc: '奖励文本|s',
  shareNum: '邀请次数|d',
  items: '奖励内容|s',
}) {}
