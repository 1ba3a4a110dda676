import type { Player } from '../Player';

/** Tells players that somebody has fought them: at once, or when they come back. */
export function newsOf(player: Player, notice: '16.21' | '31.12' | '31.29') {
  const waiting = player.everywhere.shared(`news ${notice}`, () => new Set<string>());
  return {
    tell: (to: Player): void => {
      if (to.isOnline) to.send(notice);
      else waiting.add(`${to.id}`);
    },
    login: (): void => {
      if (waiting.delete(`${player.id}`)) player.send(notice);
    },
  };
}
