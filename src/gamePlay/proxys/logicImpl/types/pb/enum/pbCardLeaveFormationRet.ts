/** Results of taking a hero out of all line-ups. */
export const pbCardLeaveFormationRet = {
  pbCardLeaveFormationRet_EC_SUCC: 0,
  pbCardLeaveFormationRet_EC_LASTONE: 1,
  pbCardLeaveFormationRet_EC_NOFORMATION: 3,
  pbCardLeaveFormationRet_EC_ETC: 4,
} as const;
