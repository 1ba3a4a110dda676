/*
 * Keeps the player's runes on the side that answers requests, and moves them between the bag and
 * the heroes. `lying` holds those in the bag by the text of their id, while worn ones live in each
 * hero's `amulets`. Changes to worn runes go through `_wear`, which updates the hero and then
 * their strength; `lay` and `take` change the bag and send '3.73'. A rune that leaves one place
 * must enter the other in the same call, or it is lost or doubled.
 */
import type { Int64, pbAmuletInfo, stSingleCardInfo } from '#netData';
import type { Player } from '#sample';
import { isOpenTo, numbers, once } from '#sample';
import { Refusal, RuneSmith } from '../RuneSmith';
import { attrsIn, skillsIn } from '../runeRows';

/** Of the places on heroes. */
const RUNES = 1;
/** The currency of wishes. */
export const WISHES = 59;
export type Named = { readonly amuletonlyid: Int64; readonly cardonlyid: number };

/** Where runes lie: in the bag, or on heroes. */
export class RuneBag {
  readonly smith = new RuneSmith(this._player);
  readonly lying = new Map<string, pbAmuletInfo>();
  private readonly _places = this._player.table('mydb_opengrids_tbl').filter((row) => row['类型|d'] === RUNES);

  constructor(private readonly _player: Player) {}

  wornBy(hero?: stSingleCardInfo): readonly pbAmuletInfo[] {
    return hero?.amulets ?? [];
  }

  /**
   * Ids are keyed as text, because two equal `Int64` values need not be the same key in a map.
   * Laying an id that is there already replaces its rune, and an empty list sends no message.
   */
  lay(runes: readonly pbAmuletInfo[]): void {
    for (const rune of runes) this.lying.set(`${rune.onlyid}`, rune);
    if (runes.length) this._player.send('3.73', { changed: [...runes], isadd: true });
  }

  add(kind: number, count: number): void {
    // At most 999 are made in one go: a count of 1500 gives 999 runes, each with a new id.
    this.lay(Array.from({ length: Math.min(count, 999) }, () => this.smith.make(kind, `${this._player.newId()}`)));
  }

  take(runes: readonly pbAmuletInfo[]): void {
    for (const { onlyid } of runes) this.lying.delete(`${onlyid}`);
    if (runes.length) this._player.send('3.73', { changed: [...runes], isadd: false });
  }

  tell(): void {
    this._player.send('3.33', {
      amulets: [...this.lying.values()],
      amuletpoint: this._player.count(WISHES),
      refreshtimes: [...this.smith.rolls].map(([itemid, itemcount]) => ({ itemid, itemcount })),
    });
  }

  /**
   * Worn runes are searched first. An unknown hero counts as wearing nothing, so the search goes
   * on in the bag.
   */
  find({ amuletonlyid, cardonlyid }: Named): pbAmuletInfo | undefined {
    return (
      this.wornBy(this._player.heroes.get(cardonlyid)).find(({ onlyid }) => `${onlyid}` === `${amuletonlyid}`) ??
      this.lying.get(`${amuletonlyid}`)
    );
  }

  /** Puts it where it was, as it is now. */
  change(rune: pbAmuletInfo, { cardonlyid }: Named): void {
    // The rune is matched by id, not by object, since `rune` is usually a changed copy. In the bag
    // it is replaced without a message; the replies in `RuneForge` carry the new state.
    const hero = this._player.heroes.get(cardonlyid);
    const isIt = ({ onlyid }: pbAmuletInfo): boolean => `${onlyid}` === `${rune.onlyid}`;
    if (hero && this.wornBy(hero).some(isIt))
      this._wear(
        hero,
        this.wornBy(hero).map((each) => (isIt(each) ? rune : each)),
      );
    else this.lying.set(`${rune.onlyid}`, rune);
  }

  /** All that a request names, or none. */
  chosen(ids: readonly Int64[]): pbAmuletInfo[] {
    // Worn runes and unknown ids aren't found here and make the counts differ. Three ids of which
    // one is worn give two runes, so the result is empty and nothing is used up.
    const runes = once(ids).flatMap((id) => this.lying.get(`${id}`) ?? []);
    return runes.length === ids.length ? runes : [];
  }

  /**
   * Returns 0 or a refusal. Everything is checked before the first change, so a refusal leaves bag
   * and hero as they were.
   */
  putOn(id: Int64, hero: stSingleCardInfo | undefined, pos: number): number {
    const rune = this.lying.get(`${id}`);
    const place = this._places.find((row) => row['格子索引|d'] === pos);
    if (!hero || !rune || this.smith.rowOf(rune)['是否经验仙玉|d']) return Refusal.NOT_FOUND;
    if (!place || !isOpenTo(this._player, hero, place)) return Refusal.CLOSED;
    this.lying.delete(`${id}`);
    // Gathered before `_wear` replaces the hero's list; the rune that held this place goes back to
    // the bag afterwards.
    const old = this.wornBy(hero).filter((each) => each.pos === pos);
    this._wear(hero, [...this.wornBy(hero).filter((each) => each.pos !== pos), { ...rune, pos }]);
    this.lay(old);
    return 0;
  }

  takeOff(id: Int64, hero: stSingleCardInfo | undefined): number {
    const rune = this.wornBy(hero).find(({ onlyid }) => `${onlyid}` === `${id}`);
    // Without a hero `wornBy` gives an empty list, so the search above needs no check of its own.
    if (!hero || !rune) return Refusal.NOT_FOUND;
    this._wear(
      hero,
      this.wornBy(hero).filter((each) => each !== rune),
    );
    this.lay([rune]);
    return 0;
  }

  /** Puts on the best that there are. */
  dress(cardonlyid: number): void {
    const scoreOf = (rune: pbAmuletInfo): number => this.smith.rowOf(rune)['评分|d'];
    // The bag is sorted and the hero fetched anew for each place, because every `putOn` changes
    // both. Its refusals are ignored: a closed place is simply passed over.
    for (const { '格子索引|d': pos } of this._places) {
      const free = [...this.lying.values()].filter((rune) => !this.smith.rowOf(rune)['是否经验仙玉|d']);
      const [best] = free.sort((a, b) => scoreOf(b) - scoreOf(a));
      if (best) this.putOn(best.onlyid, this._player.heroes.get(cardonlyid), pos);
    }
  }

  inShutPlaces(hero: stSingleCardInfo): readonly pbAmuletInfo[] {
    const open = this._places
      .filter((place) => isOpenTo(this._player, hero, place))
      .map((place) => place['格子索引|d']);
    return this.wornBy(hero).filter(({ pos }) => !open.includes(pos));
  }

  /** Taken back to fewer stars or levels a hero has fewer places. */
  leaveShutPlaces(hero: stSingleCardInfo): void {
    // Kept as a list before `_wear`, since the same runes must be left out of the hero's list and
    // then laid in the bag.
    const shut = this.inShutPlaces(hero);
    if (!shut.length) return;
    this._wear(
      hero,
      this.wornBy(hero).filter((rune) => !shut.includes(rune)),
    );
    this.lay(shut);
  }

  /**
   * Only the first entry of `dattrs` counts. Pairs are joined as type_value and parted by |, and a
   * type may occur several times.
   */
  strengthOf(hero: stSingleCardInfo): { attrs: string; skills: (readonly [number, number])[] } {
    const levels = this._player.table('mydb_fuwendengji_tbl');
    const attrs = this.wornBy(hero).flatMap(({ dattrs: [now], lev }) => {
      const own = attrsIn(now.attrs);
      const more = numbers(levels.find((row) => row['强化等级|d'] === lev)?.['增加属性|s']);
      // A level raises only the types that the rune has among its own `attrs`. If it has type 1 at
      // 100 and the level row gives 1_50 and 3_20, the result holds 1_100 and 1_50, while type 3
      // is dropped.
      const grown = more.filter(([type]) => own.some((attr) => attr.type === type));
      const fixed = [...own, ...attrsIn(now.attrsPlus)].map(({ type, value }) => [type, value]);
      return [...fixed, ...grown].map((pair) => pair.join('_'));
    });
    const skills = this.wornBy(hero).flatMap(({ dattrs: [now] }) => skillsIn(now.skills));
    return { attrs: attrs.join('|'), skills: skills.map(({ dwBaseId, dwLevel }) => [dwBaseId, dwLevel] as const) };
  }

  private _wear({ cardonlyid }: stSingleCardInfo, amulets: pbAmuletInfo[]): void {
    // `strengthChanged` gets just the id, so the hero must hold the new runes before it is called.
    this._player.updateHero({ cardonlyid, amulets });
    this._player.strengthChanged(cardonlyid);
  }
}
