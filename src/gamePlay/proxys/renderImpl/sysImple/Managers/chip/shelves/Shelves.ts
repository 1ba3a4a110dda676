import type { Asked } from '#game';
import type { stSingleCardInfo } from '#netData';
import type { Player } from '#sample';
import { isOpenTo, numbers } from '#sample';
import { getCPByAttrs } from '#src/gamePlay/proxys/logicImpl/types/attr/combatPower';
import type { ChipRow } from '../ChipSmith';
import { SmithRefusal } from '../ChipSmith';
import { boundAttrs, isUnlocked, reachedRow } from '../chipRules';
import type { Place } from '../shelf';
import { arrangeBest, Shelf } from '../shelf';
import type { Antique, Antiques } from './Antiques';
import { FREE } from './Antiques';

/** Of the places on heroes. */
const CHIPS = 5;
/** The item quality that the collection takes. */
const COLLECTED = 4;

/** What heroes have on their shelves and in their collections. */
export class Shelves {
  private readonly _placeRow = this._player.table('mydb_opengrids_tbl').find((row) => row['类型|d'] === CHIPS);
  private readonly _slots = this._player.table('mydb_gudongshoucang_tbl');
  private readonly _suits = this._player.table('mydb_gudongtaozhuang_tbl');
  /** A shelf that is only weighed. */
  private _trial: { readonly hero: number; readonly shown: Antique[] } | null = null;

  constructor(
    private readonly _player: Player,
    private readonly _antiques: Antiques,
  ) {}

  put(antique: Antique, hero: stSingleCardInfo | undefined, place: Place): number {
    if (!hero || !this.mayHold(hero)) return SmithRefusal.NOT_FOUND;
    const others = this.shownBy(hero.cardonlyid).filter((each) => each !== antique);
    const shelf = new Shelf(others.map((each) => ({ ...each, shape: this._shapeOf(each) })));
    const piece = { posx: place.posx, posy: place.posy, shape: this._shapeOf(antique) };
    if (this.isCrowded(antique, hero.cardonlyid) || !shelf.fits(piece)) return SmithRefusal.MISFIT;
    this._antiques.change([{ ...antique, cardonlyid: hero.cardonlyid, posx: place.posx, posy: place.posy }]);
    return 0;
  }

  /** The best for a hero, out of what nobody else has; false when that stands there already. */
  arrangeFor(hero: stSingleCardInfo): boolean {
    const antiques = this._antiques;
    const own = this.shownBy(hero.cardonlyid);
    const free = [...own, ...[...antiques.all.values()].filter((each) => !each.cardonlyid && !antiques.isHeld(each))];
    const byId = new Map(free.map((antique) => [`${antique.onlyid}`, antique]));
    const standing = own.map(({ onlyid, posx, posy }) => ({ id: `${onlyid}`, posx, posy }));
    const places = arrangeBest(
      free.map((antique) => {
        const row: ChipRow = antiques.smith.rowOf(antique);
        return {
          id: `${antique.onlyid}`,
          shape: row['占用格子类型|d'],
          kind: antique.baseid,
          most: row['装备上限|d'],
          worth: getCPByAttrs(this._attrsFor(antique, hero)),
          suit: row['套装ID|d'],
        };
      }),
      standing,
      (suit) => this._suits.filter((row) => row['套装ID|d'] === suit).map((row) => row['需要古董数量|d']),
      (shelf) => {
        this._trial = { hero: hero.cardonlyid, shown: shelf.map(({ id }) => byId.get(id)!) };
        const power = this._player.powerOf(hero.cardonlyid);
        this._trial = null;
        return power;
      },
    );
    if (places === standing) return false;
    const now = new Map(places.map(({ id, posx, posy }) => [id, { posx, posy, cardonlyid: hero.cardonlyid }]));
    antiques.change(free.map((antique) => ({ ...antique, ...(now.get(`${antique.onlyid}`) ?? FREE) })));
    return true;
  }

  /** Antiques go into the collection of a hero. */
  store({ cardonlyid, storeinfos }: Asked<'3.188'>) {
    const hero = this._player.heroes.get(cardonlyid);
    const stored = new Set(this.storedBy(cardonlyid).map(({ posx }) => posx));
    for (const { collectiononlyid, posx } of storeinfos) {
      const antique = this._antiques.find(collectiononlyid);
      if (!hero || !antique || antique.cardonlyid || this._antiques.isHeld(antique) || stored.has(posx)) continue;
      if (this._qualityOf(antique) !== COLLECTED || !this.isOpen(posx, cardonlyid)) continue;
      stored.add(posx);
      this._antiques.change([{ ...antique, cardonlyid, posx, posy: -1 }]);
    }
  }

  empty({ cardonlyid }: stSingleCardInfo): void {
    this._antiques.change(
      [...this.shownBy(cardonlyid), ...this.storedBy(cardonlyid)].map((each) => ({ ...each, ...FREE })),
    );
  }

  /** What the shelf and the collection give to a hero. */
  bonusFor(hero: stSingleCardInfo) {
    const shown = this.shownBy(hero.cardonlyid);
    const attrs = shown
      .flatMap((antique) => this._attrsFor(antique, hero))
      .map(({ type, value }) => `${type}_${value}`);
    const kept = this.storedBy(hero.cardonlyid).filter(({ posx }) => this.isOpen(posx, hero.cardonlyid));
    const stored = kept
      .flatMap(({ level, posx }) => [
        ...numbers(this._slots[posx]['属性加成|s']),
        ...numbers(this._slots[posx]['额外属性|s']).map(([type, value]) => [type, value * level]),
      ])
      .map((pair) => pair.join('_'));
    const suitIds = [...shown, ...kept].map((antique) => this._antiques.smith.rowOf(antique)['套装ID|d']);
    const skills = [...new Set(suitIds)].flatMap((suit) => {
      const rows = this._suits.filter((row) => row['套装ID|d'] === suit);
      const needs = rows.map((row) => row['需要古董数量|d']);
      const row = rows[reachedRow(suitIds.filter((id) => id === suit).length, needs)];
      return row ? [row['套装技能|s'].split('_').map(Number) as [number, number]] : [];
    });
    return { attrs: [...attrs, ...stored].join('|'), skills };
  }

  shownBy(hero: number): Antique[] {
    return this._trial?.hero === hero ? this._trial.shown : this._antiques.heldBy(hero).filter(({ posy }) => posy >= 0);
  }

  storedBy(hero: number): Antique[] {
    return this._antiques.heldBy(hero).filter(({ posx, posy }) => posy < 0 && posx >= 0);
  }

  isOpen(slot: number, hero: number): boolean {
    const row = this._slots[slot];
    const shown = this.shownBy(hero).map((antique) => ({
      type: this._antiques.smith.levelOf(antique)['类型|d'],
      level: antique.level,
      quality: this._qualityOf(antique),
    }));
    return !!row && isUnlocked({ param1: row['参数1|d'], param2: row['参数2|d'] }, shown);
  }

  mayHold(hero: stSingleCardInfo): boolean {
    return !this._placeRow || isOpenTo(this._player, hero, this._placeRow);
  }

  /** Only so many of a kind stand on one shelf. */
  isCrowded(antique: Antique, hero: number): boolean {
    const others = this.shownBy(hero).filter(
      ({ baseid, onlyid }) => baseid === antique.baseid && onlyid !== antique.onlyid,
    );
    return others.length >= this._antiques.smith.rowOf(antique)['装备上限|d'];
  }

  private _shapeOf(antique: Antique): number {
    return this._antiques.smith.rowOf(antique)['占用格子类型|d'];
  }

  private _qualityOf({ baseid }: Antique): number {
    return this._player.row('mydb_item_base_tbl_utf8', baseid)?.['quality|d'] ?? 0;
  }

  private _attrsFor(antique: Antique, { cardid }: stSingleCardInfo) {
    const level = this._antiques.smith.levelOf(antique);
    const hero = this._player.row('mydb_cardobj_tbl', cardid);
    const kind = { camp: hero?.['阵营|d'] ?? 0, job: hero?.['职业|d'] ?? 0 };
    return boundAttrs(numbers(level['阵营属性|s']), numbers(level['职业属性|s']), kind);
  }
}
