import type { Player } from '#sample';
import { JADE, oneOf, postOf } from '#sample';
import { rollPrice } from '../ringRules';

/** Up to where luck brings a prize of each kind, from the common ones to the rare ones. */
const CHANCES = [0.62, 0.9, 0.98, 1];

/** Three cards after each series: the first is a gift, the others cost. */
export class RingCards {
  private readonly _pool = this._player.table('mydb_kflt_jiangpinku_tbl');
  /** The cards after a fight: those that were turned have a bit in `state`. */
  private _roll = { fightid: 0, state: 0, prizes: [] as string[] };

  constructor(private readonly _player: Player) {}

  drawPrizes(fightid: number) {
    this.giveUnturned();
    const prizes = Array.from({ length: 3 }, () => this._drawPrize());
    this._roll = { fightid, state: 0, prizes };
    this._tellRoll();
  }

  turnCard(card: number, fightid: number): void {
    this._player.send('31.14', { thecode: this._pick(card, fightid) });
    // Also after a refusal: the card that was tapped goes on from there.
    if (this._roll.fightid) this._tellRoll();
  }

  /** The first card is a gift. Who lost the connection before turning it gets one by mail. */
  giveUnturned() {
    if (!this._roll.fightid || this._roll.state) return;
    postOf(this._player).gatherUnclaimed(this._player, '跨泽擂台翻牌', this._roll.prizes[0]);
    this._roll.state = 1;
    // Whoever still looks at the cards sees that the next one costs.
    this._tellRoll();
  }

  private _pick(card: number, fightid: number): number {
    if (fightid !== this._roll.fightid || !this._roll.fightid) return 4;
    if (!this._roll.prizes[card]) return 2;
    if ((this._roll.state >> card) & 1) return 3;
    const price = rollPrice(this._roll.state);
    if (price && !this._player.pay(`${JADE}_${price}`)) return 1;
    this._roll.state |= 1 << card;
    this._player.gain(this._roll.prizes[card]);
    return 0;
  }

  /** The kinds come less and less often. */
  private _drawPrize(): string {
    const luck = Math.random();
    const kind = CHANCES.findIndex((chance) => luck < chance) + 1;
    const prizes = this._pool.filter((row) => row['奖品类型|d'] === kind);
    return oneOf(prizes)['奖品|s'];
  }

  private _tellRoll() {
    const { fightid, prizes, state } = this._roll;
    const prizeitems = prizes.map((prize) => prize.split('_').map(Number));
    this._player.send('31.13', {
      fightid,
      state,
      prizeitems: prizeitems.map(([itemid, itemcount]) => ({ itemid, itemcount })),
    });
  }
}
