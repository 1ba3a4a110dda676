import { record } from '#game';

/** Who may speak in a channel. */
export class SpeechRules extends record('mydb_Config_Chat_tbl', {
  reqLev: '聊天需要等级|d',
  reqVip: 'vip限制|d',
}) {}
