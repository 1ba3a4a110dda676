/** Effects of privileges on the hunt. */
export const HuntPrivilege = { MORE_HUNTS: 0, MORE_ENERGY: 15, ENERGY_ROOM: 16, MORE_EXP: 18 } as const;
