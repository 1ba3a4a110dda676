/** The war of the nations. */
export const CountryWarCmd = {
  REQ_OPER: '31.158',
  RET_UI: '31.159',
  MSG_CITY: '31.160',
  MSG_MAP: '31.161',
  MSG_RECORD: '31.162',
  MSG_RANK: '31.163',
  MSG_TASK: '31.164',
  REQ_WARDRUM: '3.190',
  RET_WARDRUM: '3.190',
  MSG_FIGHT: '31.166',
  MSG_PLAYER: '31.170',
  MSG_TIP: '31.171',
  MSG_LEAGUE: '31.172',
} as const;
