/** What a player asks the chieftain's host for, and what the host tells. */
export const ClanLeaderCmd = { REQ_CLAN_DEADER: '6.146', RET_CLAN_DEADER: '6.145' } as const;

export const Operate = { operateFight: 0, operateReserve: 1, operateGetDiamond: 2 } as const;
