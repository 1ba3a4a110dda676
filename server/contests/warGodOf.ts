import type { Player } from '../Player';

/** What the war god's tournament leaves for others: the player who was supreme last, or nobody. */
export const warGodOf = (player: Player): { supreme: Player | null } =>
  player.shared('war god', () => ({ supreme: null }));
