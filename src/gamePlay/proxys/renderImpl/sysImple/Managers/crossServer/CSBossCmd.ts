/** The bosses across servers: messages, and what "16.76" asks for. */
export const CSBossCmd = {
  REQ_OPER: '16.76',
  RET_OPER: '16.77',
  RET_CHLG: '16.78',
  MSG_TIME: '16.79',
  OPER_UI: 0,
  OPER_KILL: 1,
  OPER_RANK: 2,
  OPER_MAX: 3,
} as const;

/** Challenges a day. */
export const CHALLENGES = 3;
