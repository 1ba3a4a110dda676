/** Where a stored battle was opened from: its panel comes back afterwards. */
export const OperType = {
  /** Only its statistics are shown. */
  STATUS: 0,
  VIDEO: 1,
  CHAT: 2,
  ARENA: 3,
  KINGROAD: 4,
  CHLGBOOK: 5,
  LADDER: 6,
  CLAN_BATTLE: 7,
  BOSS: 8,
  WARGOD_BATTLE: 9,
  CS_CHAPION: 10,
  ZHUWANG: 11,
  TEAM_ARENA: 12,
  TRUGA: 13,
  THREEREALMS: 14,
  CAMP_SUPREME: 15,
} as const;
