import { GameArgs } from '#src/kelto/tools/GameArgs';

/** One step of a player, for the operators' statistics. */
export class HttpTestValue {
  static readonly EVENT_BEFORE_LOAD_FLASH = 1;
  static readonly EVENT_PROGRAM_LOADED = 2;
  static readonly EVENT_LOGIN_GATE = 3;
  static readonly EVENT_GATE_LOGGED = 4;
  static readonly EVENT_REQ_LOGIN = 5;
  static readonly EVENT_LOGIN_SUC = 6;
  static readonly EVENT_ROLE_LIST_GOT = 7;
  static readonly EVENT_PRELOAD_OK = 8;
  static readonly EVENT_START_CREATE_ROLE = 9;
  static readonly EVENT_SEND_CREATE_ROLE = 10;
  static readonly EVENT_ROLE_CREATE_SUC = 11;
  static readonly EVENT_LOGIN_GAME_SRV = 12;
  static readonly EVENT_SECOND_LOAD_START = 13;
  static readonly EVENT_SECOND_LOAD_END = 14;
  static readonly EVENT_GAME_ENTERED = 15;
  static readonly EVENT_PING = 16;
  static readonly EVENT_DELETE_ROLE = 17;
  static readonly EVENT_LEVEL_UP = 18;
  static readonly EVENT_DISCONNECTED = 19;
  static readonly EVENT_ROLE_CREATE_FAIL = 20;
  static readonly EVENT_SHOW_INTRO_STORY = 21;
  static readonly EVENT_SHOW_REC_FMT = 22;
  static readonly EVENT_SDK_LOGIN_SUC = 23;
  static readonly EVENT_VERIFICATION_SUC = 24;
  static readonly EVENT_SERVERLIST_REC = 25;
  static readonly EVENT_LOAD_RESLIST_BEGIN = 26;
  static readonly EVENT_LOAD_RESLIST_SUC = 27;

  gameid = '';
  /** The client's version code. */
  pf = '';
  sid: string | number = '0';
  /** The account. */
  qid = '';
  event = 0;
  lv: string | number = '0';
  inviter = '';
  fps = 0;
  os = 'unknown';
  browser = 'unknown';
  clientVer: string | number = '';
  param1: string | number = '';
  /** Not sent. */
  role = '';

  /** The address that counts it. */
  getResult(): string {
    const { gameid, pf, sid, qid, event, lv, inviter, fps, os, browser, clientVer, param1 } = this;
    const values = { gameid, pf, sid, qid, event, lv, inviter, fps, os, browser, clientVer, seeintro: 0, param1 };
    const pairs = Object.entries(values).map(([key, value]) => `${key}=${inQuery(value)}`);
    return `${GameArgs.statisticsURL}?${pairs.join('&')}`;
  }
}

/** Colons and commas stay as they are; what would end the value doesn't. */
function inQuery(value: string | number): string {
  return encodeURI(String(value)).replace(/[&#=?+]/g, encodeURIComponent);
}
