import { record, TplTable } from '#game';
import { LoginInfo } from '#src/game/orv/login/business/LoginInfo';

/** A reminder that the host brings to players who are away. */
export class SubscribeTpl extends record('mydb_dingyuexitong_tbl', {
  id: 'ID|d',
  type: '类型|d',
  desc: '说明文本|s',
  funId: '功能ID|d',
  pushTime: '推送时间|d', // Idle: the server sends the reminders.
  strParams: '字符串参数|s', // Idle: the server sends the reminders.
  gameid: 'gameid|d',
}) {
  /** Those of this game. */
  static getAllTpl(): readonly SubscribeTpl[] {
    return TplTable.getTbl(SubscribeTpl)
      .getAll()
      .filter(({ gameid }) => `${gameid}` === LoginInfo.appID);
  }

  static getByType(kind: number): SubscribeTpl | null {
    return SubscribeTpl.getAllTpl().find(({ type }) => type === kind) ?? null;
  }
}
