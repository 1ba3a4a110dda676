import type { pbDisPlayFormationSingle, stSingleCardInfo } from '#netData';
import { combineAttrs } from '#src/gamePlay/proxys/logicImpl/types/attr/attrLists';
import type { Bonus } from '../battleTypes';
import { summed } from '../lists';
import type { Outgrown, Returned } from '../Player';
import type { Realm } from './Realm';
import type { Role } from './Role';
import type { Samples } from './Samples';

/** The job of those who stand in front. */
const GUARD = 0;
/** Heroes of a line-up. */
const PLACES = 6;
const newHero = { lev: 1, insqua: 0, task: 0 } as stSingleCardInfo;

/** A player's heroes, with what features lend and add to them. */
export class Heroes {
  /** By `cardonlyid`. */
  readonly all = new Map<number, stSingleCardInfo>();

  constructor(
    private readonly _realm: Realm,
    private readonly _owner: Role,
    private readonly _samples: Samples,
  ) {}

  update(hero: Partial<stSingleCardInfo> & Pick<stSingleCardInfo, 'cardonlyid'>): void {
    const known = this.all.get(hero.cardonlyid);
    if (!known && !hero.cardid) throw new Error(`${this._owner.name} has no hero ${hero.cardonlyid}`);
    const changed = { ...(known ?? newHero), ...hero };
    this.all.set(hero.cardonlyid, changed);
    this._owner.send('3.46', { cardinfo: this.lifted(changed) });
    this._samples.tell('heroChanged', changed, known);
    this._shed(hero.cardonlyid);
  }

  outgrownBy(hero: stSingleCardInfo): readonly Outgrown[] {
    return this._samples.with('outgrown').flatMap((sample) => sample.outgrown?.(hero) ?? []);
  }

  /** What it has used up and may no longer have comes back. */
  private _shed(id: number): void {
    const hero = this.all.get(id);
    const shed = hero ? this.outgrownBy(hero).filter((each) => each.hero) : [];
    if (!shed.length) return;
    this._owner.updateHero({ cardonlyid: id, ...Object.assign({}, ...shed.map((each) => each.hero)) });
    this._owner.strengthChanged(id);
    this._owner.award(summed(shed.map(({ items }) => items).join('|')));
  }

  /** They give back what they wear, and what features hold of them: gives the latter as a text of items. */
  remove(cardonlyids: readonly number[]): string {
    const returned: string[] = [];
    for (const id of cardonlyids) {
      const hero = this.all.get(id);
      if (!hero) continue;
      for (const { i64ItemID } of this._owner.wornBy(id)) this._owner.takeOff(i64ItemID);
      returned.push(this.returnsOf(hero).items);
      this._samples.tell('heroGone', hero);
      this.all.delete(id);
    }
    return returned.filter(Boolean).join('|');
  }

  returnsOf(hero: stSingleCardInfo): Returned {
    const all = this._samples.with('returns').flatMap((sample) => sample.returns?.(hero) ?? []);
    const items = all.flatMap((each) => each.items || []).join('|');
    return { items, hero: Object.assign({}, ...all.map((each) => each.hero)) };
  }

  /** Six different ones, guards in front. */
  strongest(): readonly stSingleCardInfo[] {
    const { fights } = this._realm.rules;
    const kindOf = ({ cardid }: stSingleCardInfo) => this._owner.row('mydb_cardobj_tbl', cardid);
    const weakestFirst = [...this.all.values()].sort((a, b) => fights.powerOf(a) - fights.powerOf(b));
    // Of those that are alike the strongest stays.
    const different = new Map(weakestFirst.map((hero) => [kindOf(hero)?.['英雄标识|d'], hero]));
    const isBehind = (hero: stSingleCardInfo): boolean => kindOf(hero)?.['职业|d'] !== GUARD;
    return [...different.values()]
      .reverse()
      .slice(0, PLACES)
      .sort((a, b) => Number(isBehind(a)) - Number(isBehind(b)));
  }

  // --- With what features do for them

  lifted(hero: stSingleCardInfo): stSingleCardInfo {
    if (hero.own) return hero;
    const lent = this._samples.with('lifts').flatMap((sample) => sample.lifts?.(hero) ?? []);
    if (!lent.length) return hero;
    const { cardid, insqua, lev, task } = hero;
    return Object.assign({ ...hero, own: { cardid, insqua, lev, task } }, ...lent);
  }

  isLifted(cardonlyid: number): boolean {
    const hero = this.all.get(cardonlyid);
    return !!hero && this._samples.with('lifts').some((sample) => sample.lifts?.(hero));
  }

  /** From all features. */
  bonusOf(hero: stSingleCardInfo): Required<Omit<Bonus, 'pet'>> & Pick<Bonus, 'pet'> {
    const lifted = this.lifted(hero);
    const attrs: string[] = [];
    const hidden: string[] = [];
    const skills: (readonly [number, number])[] = [];
    let skin = 0;
    let opens: Bonus['opens'];
    let pet: Bonus['pet'];
    for (const sample of this._samples.with('adds')) {
      const bonus = sample.adds?.(lifted);
      if (!bonus) continue;
      if (bonus.attrs) attrs.push(bonus.attrs);
      if (bonus.hidden) hidden.push(bonus.hidden);
      if (bonus.skills) skills.push(...bonus.skills);
      skin ||= bonus.skin ?? 0;
      opens ??= bonus.opens;
      pet ??= bonus.pet;
    }
    return { attrs: attrs.join('|'), hidden: hidden.join('|'), skills, skin, opens: opens ?? [0, 0], pet };
  }

  powerOf(cardonlyid: number): number {
    const hero = this.all.get(cardonlyid);
    return hero ? this._realm.rules.fights.powerOf(this.lifted(hero), this.bonusOf(hero)) : 0;
  }

  displayOf(hero: stSingleCardInfo): Partial<pbDisPlayFormationSingle> {
    const added = this._realm.rules.goods.parse(this.bonusOf(hero).attrs).map(([type, value]) => ({ type, value }));
    const attrs = combineAttrs([], added).map(({ type, value }) => ({ itemid: type, itemcount: Math.round(value) }));
    return Object.assign({ attrs }, ...this._samples.with('showsOf').map((sample) => sample.showsOf?.(hero)));
  }
}
