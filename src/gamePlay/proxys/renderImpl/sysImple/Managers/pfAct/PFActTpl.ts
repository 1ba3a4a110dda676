import { record } from '#game';

/** A reward for what players do on their channel or host. */
export class PFActTpl extends record('mydb_wechat_tbl', {
  id: '序号|d',
  fun: '功能|d',
  index: '类型|d',
  title: '奖励名称|s',
  param: '累计邀请次数|d',
  rwd: '对应奖励|s',
}) {}
