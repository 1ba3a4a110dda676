import { record } from '#game';

/** Who may speak on a channel, how much and how often. */
export class ChatCfgTpl extends record('mydb_Config_Chat_tbl', {
  id: '聊天id|d',
  type: '聊天类型|d',
  reqLev: '聊天需要等级|d',
  reqGold: '聊天需要金币|d',
  reqZq: '聊天需要真气|d', // Idle: talking costs nothing.
  /** Seconds between two lines. */
  reqTime: '聊天间隔时间|d',
  /** Characters of a line. */
  limit: '字符限制|d',
  chatID: 'ID|d',
  reqProop: '聊天需要道具|d',
  typeName: '类型名称|s',
  reqVip: 'vip限制|d',
}) {}
