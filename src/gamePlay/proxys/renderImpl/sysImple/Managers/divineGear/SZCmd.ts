/** Requests for divine gear, and what each asks for. */
export const SZCmd = { REQ_OPER: '3.184', MSG_ROLL: '3.185' } as const;

export const SZOper = {
  ROLL_SKILL: 0,
  INTENSIFY: 1,
  RECAST: 2,
  SAVE_SKILL: 3,
  SAVE_RECAST: 4,
  RISE: 5,
  MELT: 6,
} as const;
