/** Effects of privileges on the hunt. */
export const HuntPrivilege = { MORE_HUNTS: 0, MORE_EXP: 18 } as const;
