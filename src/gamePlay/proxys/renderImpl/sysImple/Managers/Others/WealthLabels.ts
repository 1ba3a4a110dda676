/*
 * Keeps labels in step with the player's wealth, grouped by currency type. Binding a label writes
 * its text at once, and update or updateAll write it again later. A buyer sprite can go with a
 * label, and a tap on it leads to more of that currency.
 */
import type { Label, Sprite } from '#engine';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { CoinType } from '../economy/CoinType';

interface Bound {
  readonly lab: Label;
  readonly cb: (() => void) | null;
}

/** Labels that show how much the player has of a currency. */
export class WealthLabels {
  private readonly _wealthBinder = new Map<number, Bound[]>();
  /**
   * The type that each buyer asks for at present; binding the buyer again under another label
   * replaces it.
   */
  private readonly _wealthBuyer = new Map<Sprite, number>();

  bind(type: number, lab: Label, buyer: Sprite | null, cb: (() => void) | null): void {
    const bound = this._wealthBinder.get(type) ?? [];
    this._wealthBinder.set(type, bound);
    // A label already bound to this type keeps its first callback, and the buyer passed with it
    // this time is ignored too.
    if (bound.some((each) => each.lab === lab)) return;
    show(type, lab);
    // Must come before the set below: the missing entry is what shows that no click handler is
    // attached yet, and a second one would ask twice per tap.
    if (buyer && !this._wealthBuyer.has(buyer)) buyer.on('click', this, () => this._buy(buyer));
    if (buyer) this._wealthBuyer.set(buyer, type);
    cb?.();
    bound.push({ lab, cb });
  }

  /**
   * Forgets the labels but not the buyers, whose clicks still work.
   */
  release(type: number): void {
    this._wealthBinder.delete(type);
  }

  /** After a login, which tells of no single change. */
  updateAll(): void {
    for (const type of this._wealthBinder.keys()) this.update(type);
  }

  update(type: number): void {
    // Destroyed labels are dropped here, before anything writes to them; a type that was never
    // bound or has been released does nothing.
    const bound = this._wealthBinder.get(type)?.filter(({ lab }) => !lab.destroyed);
    if (!bound) return;
    this._wealthBinder.set(type, bound);
    for (const { cb, lab } of bound) {
      show(type, lab);
      cb?.();
    }
  }

  private _buy(buyer: Sprite): void {
    // Looked up at the tap, not when the handler was made, so it follows the latest type.
    CoinType.getMoreOf(this._wealthBuyer.get(buyer)!);
  }
}

function show(type: number, lab: Label): void {
  lab.text = StrTools.getCurrencyStr(MyLogicData.data.wealth.getNumByType(type));
}
