import type { Player } from '../Player';

/** What each player has one of: made when somebody first asks for it. */
export function ofEach<T extends object>(make: (player: Player) => T): (player: Player) => T {
  const all = new WeakMap<Player, T>();
  return (player) => {
    const own = all.get(player) ?? make(player);
    all.set(player, own);
    return own;
  };
}
