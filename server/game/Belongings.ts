import { BAG, Bag } from './Bag';
import type { Goods } from './Goods';
import type { Realm } from './Realm';
import type { Role } from './Role';

const EXP = 3;
const MAX_EXP = 56;
const LEVEL = 57;
/** A global parameter. */
const MOST_EXP = 1322; // 满级后最多攒多少修为

/** Currencies, pieces and the bag of a player, and the level that experience leads to. */
export class Belongings {
  readonly bag: Bag;
  /** By currency. */
  readonly amounts = new Map<number, number>();
  readonly pieces = new Map<number, number>();

  constructor(
    private readonly _realm: Realm,
    private readonly _owner: Role,
    public level: number,
  ) {
    this.bag = new Bag(
      (item) => this._goods.pile(item),
      (item) => _owner.send('3.2', { btPosition: BAG, item }),
      () => _owner.bagPlaces,
    );
  }

  private get _goods(): Goods {
    return this._realm.rules.goods;
  }

  /** Experience that leads to the next level; 0 on the last one. */
  get maxExp(): number {
    return this._goods.expOf(this.level) ?? 0;
  }

  count(item: number): number {
    const currency = this._goods.currency(item);
    if (currency !== undefined) return this.amounts.get(currency) ?? 0;
    return this._goods.isPiece(item) ? (this.pieces.get(item) ?? 0) : this.bag.count(item);
  }

  /** Only the bag can be full. */
  fits(items: readonly (readonly [item: number, count: number])[], gone = 0): boolean {
    const inBag = items.filter(([item]) => this._goods.currency(item) === undefined && !this._goods.isPiece(item));
    return this.bag.fits(inBag, gone);
  }

  change(item: number, change: number, quietly = false): void {
    const currency = this._goods.currency(item);
    if (currency === EXP) this._learn(change);
    else if (currency !== undefined) this._setAmount(currency, this.count(item) + change, quietly ? 0 : change);
    else if (this._goods.isPiece(item)) {
      const finalcount = this.count(item) + change;
      this.pieces.set(item, finalcount);
      this._owner.send('3.42', { pieceid: item, finalcount });
    } else if (change > 0) this.bag.add(item, change);
    else this.bag.remove(item, -change);
  }

  private _learn(more: number): void {
    let exp = (this.amounts.get(EXP) ?? 0) + more;
    const before = this.level;
    for (let need = this.maxExp; need && exp >= need; need = this.maxExp) {
      exp -= need;
      this.level++;
    }
    // On the last level it gathers up to a limit.
    if (!this.maxExp) exp = Math.min(exp, Math.max(exp - more, this._owner.setting(MOST_EXP)));
    const changed = this.level - before;
    if (changed) {
      this._owner.send('2.2', { type: LEVEL, finalValue: this.level, changed });
      this._owner.send('2.2', { type: MAX_EXP, finalValue: this.maxExp });
    }
    this._setAmount(EXP, exp, more);
    if (!changed) return;
    this._owner.did('roleLevel', changed);
    for (let level = before + 1; level <= this.level; level++) this._owner.gain(this._goods.levelReward(level));
  }

  private _setAmount(type: number, finalValue: number, changed: number): void {
    this.amounts.set(type, finalValue);
    this._owner.send('2.2', { type, finalValue, changed });
  }
}
