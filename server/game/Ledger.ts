import type { Int64, stBaseItemInfo } from '#netData';
import { Coin } from '#src/gamePlay/proxys/logicImpl/types/coins';
import type { Answers } from '../Answers';
import type { Belongings } from './Belongings';
import type { Goods } from './Goods';
import type { Realm } from './Realm';
import type { Role } from './Role';
import type { Samples } from './Samples';

/** What comes to a player, and what they spend. Heroes join the others, some things go into bags of features, which hear of all. */
export class Ledger {
  /** What nobody has told the player of yet. */
  private _found: stBaseItemInfo[] = [];
  /** What comes while somebody counts it. */
  private _coming: stBaseItemInfo[] | null = null;

  constructor(
    private readonly _realm: Realm,
    private readonly _owner: Role,
    private readonly _belongings: Belongings,
    private readonly _samples: Samples,
  ) {}

  private get _goods(): Goods {
    return this._realm.rules.goods;
  }

  // --- In

  gain(items: string): stBaseItemInfo[] {
    // Counts may come from a request.
    const gains = this._goods.list(items).filter(([, count]) => count > 0);
    if (gains.length) this._owner.unseen.gained();
    for (const [item, count] of gains) {
      const hero = this._heroOf(item);
      if (hero) {
        for (let i = 0; i < count; i++) this._owner.updateHero({ cardid: hero, cardonlyid: this._realm.nextId() });
        continue;
      }
      const keeper = this._keeperOf(item);
      if (keeper) keeper.keeps?.(item, count);
      else this._belongings.change(item, count);
    }
    const gained = gains.map(([itemid, itemcount]) => ({ itemid, itemcount }));
    this._coming?.push(...gained);
    return gained;
  }

  find(items: string): void {
    this._found.push(...this.gain(items));
  }

  /** Once. */
  found(): readonly stBaseItemInfo[] {
    return this._found.splice(0);
  }

  gainsOf(deed: () => void): readonly stBaseItemInfo[] {
    const outer = this._coming;
    const coming: stBaseItemInfo[] = [];
    this._coming = coming;
    try {
      deed();
    } finally {
      this._coming = outer;
    }
    outer?.push(...coming);
    return coming;
  }

  hasRoom(item: number, count: number): boolean {
    if (this._heroOf(item)) return this._hasRoomForHeroes(count);
    return !!this._keeperOf(item) || this._belongings.fits([[item, count]]);
  }

  hasRoomFor(items: string, gone = 0): boolean {
    const list = this._goods.list(items);
    const heroes = list.reduce((sum, [item, count]) => sum + (this._heroOf(item) ? count : 0), 0);
    const others = list.filter(([item]) => !this._heroOf(item) && !this._keeperOf(item));
    return this._hasRoomForHeroes(heroes) && this._belongings.fits(others, gone);
  }

  private _hasRoomForHeroes(count: number): boolean {
    // Some come where there is no place left: all else is still welcome.
    return !count || this._owner.heroes.size + count <= this._owner.heroPlaces.size;
  }

  /** The hero that comes with it; 0 for all else. */
  private _heroOf(item: number): number {
    return this._goods.isHero(item) ? item : this._goods.heroOf(item);
  }

  /** The feature in whose own bag it goes. */
  private _keeperOf(item: number): Answers | undefined {
    return this._samples.with('hasPlaceFor').find((sample) => sample.hasPlaceFor?.(item));
  }

  // --- Out

  pay(items: string, quietly = false): boolean {
    const taken = this._take(items, quietly);
    for (const [item, count] of taken ?? []) this._hasUsed(item, count);
    return taken !== null;
  }

  stake(items: string): boolean {
    return this._take(items, false) !== null;
  }

  use(itemId: Int64, count?: number): boolean {
    const { dwBaseID: item = 0, dwCount: all = 0 } = this._owner.item(itemId) ?? {};
    const isTaken = this._belongings.bag.take(itemId, count);
    if (isTaken) this._hasUsed(item, count ?? all);
    return isTaken;
  }

  /** Gives what was taken, each thing once; null when there is too little. */
  private _take(items: string, quietly: boolean): ReadonlyMap<number, number> | null {
    const costs = this._goods.list(items);
    if (!costs.every(([, count]) => count >= 0)) return null;
    const wanted = new Map<number, number>();
    for (const [item, count] of costs) wanted.set(item, (wanted.get(item) ?? 0) + count);
    if ([...wanted].some(([item, count]) => this._belongings.count(item) < count)) return null;
    for (const [item, count] of wanted) this._belongings.change(item, -count, quietly);
    return wanted;
  }

  private _hasUsed(item: number, count: number): void {
    if (count && this._goods.currency(item) === Coin.JADE) this._owner.did('costYb', count);
    for (const sample of this._samples.with('uses')) sample.uses?.(item, count);
  }
}
