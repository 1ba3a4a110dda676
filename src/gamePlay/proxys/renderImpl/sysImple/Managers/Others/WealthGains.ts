/*
 * Collects currency gains for a short while and shows them as items in a single popup. Someone
 * must set isShow first; add then ignores what is not a gain or not in SHOWN, and _show ends the
 * round by clearing both the sums and the flag.
 */
import { timer } from '#engine';
import { CoinTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/CoinTpl';
import { WealthType } from '#src/gamePlay/proxys/logicImpl/types/WealthType';
import { ItemGetPanel } from '../item/ItemGetPanel';

const { CARD_SOUL, CUR_EXP, EXPERIENCE, GOLD, LADDER_SCORE, ORDER_ENERGY, PREST, QIANCHOUZIXUAN, YB } = WealthType;
const SHOWN = new Set([
  CUR_EXP,
  GOLD,
  YB,
  EXPERIENCE,
  ORDER_ENERGY,
  -1,
  LADDER_SCORE,
  PREST,
  CARD_SOUL,
  QIANCHOUZIXUAN,
]);

/** Ms in which gains come together. */
const GATHERING = 50;

/** Shows the currencies that the next action brings in one gain popup. */
export class WealthGains {
  /**
   * Stays on until a round has been shown, so gains after that need it set again.
   */
  isShow = false;
  private readonly _gained = new Map<number, number>();

  add(type: number, change: number): void {
    if (!this.isShow || !SHOWN.has(type) || change <= 0) return;
    // Only the first gain of a round starts the timer; later ones join it without prolonging the
    // wait.
    if (!this._gained.size) timer.once(GATHERING, this, this._show);
    // Gains of 30 and 20 of one type become a single entry of 50.
    this._gained.set(type, (this._gained.get(type) ?? 0) + change);
  }

  private _show(): void {
    const items = [...this._gained].flatMap(([type, dwCount]) => {
      // A type without a coin template has no item to show and is left out.
      const coin = CoinTpl.queryByID(type);
      return coin ? [{ dwBaseId: coin.item, dwCount }] : [];
    });
    this._gained.clear();
    this.isShow = false;
    if (items.length) ItemGetPanel.showPanel(items);
  }
}
