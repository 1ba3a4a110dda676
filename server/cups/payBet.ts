import type { Person, Player } from '../Player';
import { nameFor } from '../players/bareName';
import { plain, postOf } from '../players/Post';

/** Pays for a bet that was right. Who has left meanwhile finds a note about it. */
export function payBet(player: Player, winner: Person, coins: string): void {
  player.gain(coins);
  if (player.isOnline) return;
  const text = `你走之后，${plain(nameFor(player, winner))}赢了。你押对了，赢来的已经替你收好。`;
  postOf(player).send(player, { title: '竞猜押中', text });
}
