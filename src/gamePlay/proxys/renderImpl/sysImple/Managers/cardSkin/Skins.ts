import type { Card } from '#game';
import { MyLogicData } from '#game';
import type { pbFashionSync } from '#netData';
import { CardFeatureTpl } from './CardFeatureTpl';
import { FeatureUpTpl } from './FeatureUpTpl';
import type { SkinState } from './skinAttrs';

/** A look that a hero could have: its own, or a skin. */
export interface SkinEntry {
  readonly card: Card;
  /** Null for its own look. */
  readonly tpl: CardFeatureTpl | null;
  /** -1 not owned, 0 for good, else the second at which it ends. */
  readonly time: number;
  readonly lev: number;
  readonly used: boolean;
}

const NOT_OWNED = -1;
const pairs = (list: pbFashionSync['fashions']): [number, number][] =>
  list.map(({ itemcount, itemid }) => [itemid, Number(itemcount)]);

/** The player's skins, as the server last told them. */
export class Skins implements SkinState {
  owned: ReadonlyMap<number, number> = new Map();
  levels: ReadonlyMap<number, number> = new Map();
  /** By hero. */
  private _worn: ReadonlyMap<number, number> = new Map();
  private _once: ReadonlySet<number> = new Set();
  /** Activated, and not worn since. */
  private readonly _new = new Set<number>();

  update({ acedfashions, cardselects, fashionlev, fashions }: pbFashionSync): void {
    this.owned = new Map(pairs(cardselects));
    this.levels = new Map(pairs(fashionlev));
    this._worn = new Map(pairs(fashions).filter(([, skin]) => skin));
    this._once = new Set(acedfashions.filter((skin) => this.owned.has(skin)));
    for (const skin of this._worn.values()) this._new.delete(skin);
  }

  setLevel(skin: number, level: number): void {
    this.levels = new Map(this.levels).set(skin, level);
  }
  welcome(skin: number): void {
    this._new.add(skin);
  }

  wornBy(sign: number): number {
    return this._worn.get(sign) ?? 0;
  }
  /** It was had at least once, and still is. */
  wasActivated(skin: number): boolean {
    return this._once.has(skin) && this.isHeld(this.owned.get(skin) ?? NOT_OWNED);
  }
  isHeld(time: number): boolean {
    return time === 0 || time > MyLogicData.data.srvSysSec;
  }

  /** Its own look first, then one entry for each family of skins: what is owned of it, else the family's own. */
  looksOf(card: Card): SkinEntry[] {
    const worn = this.wornBy(card.Sign);
    const rows = CardFeatureTpl.ofHero(card.Sign).filter(({ isShow }) => isShow);
    const shown = rows.filter(({ featureSign, id }) => {
      const family = rows.filter((row) => row.featureSign === featureSign);
      const mine = family.find((row) => this.owned.has(row.id));
      return mine ? mine.id === id : id === featureSign;
    });
    return [
      { card, tpl: null, time: 0, lev: 0, used: worn === 0 },
      ...shown.map((tpl) => ({
        card,
        tpl,
        used: tpl.id === worn,
        time: this.owned.get(tpl.id) ?? NOT_OWNED,
        lev: this.levels.get(tpl.id) ?? 0,
      })),
    ];
  }

  /** Its next level can be paid. Skins that end have none. */
  canRise(skin: number): boolean {
    const next = this.owned.get(skin) === 0 && FeatureUpTpl.of(skin, (this.levels.get(skin) ?? 0) + 1);
    return !!next && !MyLogicData.isNotEnough(next.cost);
  }

  /** A skin waits to be seen, or to rise. */
  hasNews({ Sign }: Card): boolean {
    const rows = CardFeatureTpl.ofHero(Sign).filter(({ id, isShow }) => isShow && this.owned.has(id));
    return rows.some(({ id }) => this._new.has(id) || this.canRise(id));
  }
}
