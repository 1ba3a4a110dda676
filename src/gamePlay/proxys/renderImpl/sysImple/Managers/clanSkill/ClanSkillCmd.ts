/** Messages about the skills of a guild. */
export const ClanSkillCmd = { REQ_UP: '6.114', MSG_INFO: '6.113' } as const;

/** What `REQ_UP` asks for. */
export const ClanSkillOpt = { CSOT_UPGRADE: 0, CSOT_RESET: 1 } as const;
