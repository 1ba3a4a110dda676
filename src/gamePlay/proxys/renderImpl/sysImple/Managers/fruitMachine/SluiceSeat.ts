import type { Person, Player } from '#sample';
import { isPlayer, postOf } from '#sample';

/** Seconds for which the seat can be held. */
const LONGEST = 1800;
/** Seconds after which a robot takes an empty one. */
const EMPTY = 1200;

/** The seat at the sluice, one for all players: whoever wins the best prize takes it. */
export class SluiceSeat {
  private _holder: Person | null = null;
  /** Server seconds at which somebody took it or left it. */
  private _since = 0;

  static of(player: Player): SluiceSeat {
    return player.shared('sluice', () => new SluiceSeat());
  }

  /** Who sits there now. */
  stateFor(player: Player): { readonly onPlacePlayerName: string; readonly onPlacePlayerTime: number } {
    this._pass(player);
    const { _holder: holder } = this;
    return { onPlacePlayerName: holder?.name ?? '', onPlacePlayerTime: holder ? player.now - this._since : 0 };
  }

  take(player: Player): void {
    this._pass(player);
    if (this._holder === player) return;
    this._leave(player.now);
    [this._holder, this._since] = [player, player.now];
  }

  /** Its time may be over. */
  private _pass(player: Player): void {
    if (this._holder && player.now - this._since >= LONGEST) this._leave(this._since + LONGEST);
    if (this._holder || player.now - this._since < EMPTY) return;
    this._holder = player.robots[player.now % player.robots.length] ?? null;
    this._since = player.now - (player.now % EMPTY);
  }

  private _leave(now: number): void {
    const { _holder: holder } = this;
    const held = now - this._since;
    const sitter = holder && isPlayer(holder) ? holder : null;
    const reached = sitter?.table('mydb_ouhuangzaiwei_tbl').findLast((row) => row['在位时间（秒）|d'] <= held);
    const time = held < 60 ? `${held}秒` : `${Math.floor(held / 60)}分钟`;
    if (sitter && reached)
      postOf(sitter).send(sitter, {
        title: '闸口主位',
        text: `你在听潮水磨的主位上坐了${time}，这是闸口的犒赏。`,
        items: reached['在位奖励|s'],
      });
    this._holder = null;
    this._since = now;
  }
}
