/** Kinds of figures. */
export const RoleType = {
  BASE: 'base',
  PLAYER: 'player',
  /** The player's own. */
  MASTER: 'master',
  MONSTER: 'monster',
  NPC: 'npc',
  PET: 'pet',
  /** Something to gather. */
  STUFF: 'stuff',
  // In panels.
  PLAYER_UI: 'playerUI',
  MONSTER_UI: 'monsterUI',
  /** Follows another. */
  CHILD: 'child',
  ROLE_INFO: 'roleInfo',
} as const;

export type RoleType = (typeof RoleType)[keyof typeof RoleType];
