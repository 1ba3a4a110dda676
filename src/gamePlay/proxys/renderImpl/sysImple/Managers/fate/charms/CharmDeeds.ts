/*
 * Carries out what is done with charms: wearing, taking off, devouring, advancing, fusing and
 * dressing new heroes. Requests are checked before anything changes, and payment comes after the
 * other checks. A result of 0 means done, and other numbers say why not. wear, takeOff and devour
 * return that number and leave telling the player to their caller, while advance and fuse send bag
 * and answer themselves.
 */
import type { Int64, pbFateInfo } from '#netData';
import type { Player } from '#sample';
import { once } from '#sample';
import type { CharmBag, Hero } from './CharmBag';
import { CELLS, FAIRY_CELLS } from './CharmBag';

const TOP_LEVEL = 10;
const EXPERIENCE = 12;
/** Never eaten. */
const PRECIOUS = 4;
const Refusal = { NOT_FOUND: 1, CLOSED: 2, SAME_TYPE: 3, FULL: 4, HIGHEST: 6 } as const;
const Advance = { NOT_FOUND: 1, LEVEL_FIRST: 2, TOO_FEW: 3 } as const;
const Fusion = { NOT_FOUND: 1, NO_MATCH: 2, TOO_FEW: 3 } as const;
export const OPENS = 45;
/** The first kind of the plainest charms: all heroes of such players wear them. */
const USUAL = 160001;
/** How far the kinds of the next quality are. */
const KINDS = 100;
/** The rarest quality that they wear. */
const RAREST = 3;
const LEVELS_A_QUALITY = 50;

/** What charms are for: heroes wear them, and they become better ones. */
export class CharmDeeds {
  constructor(
    private readonly _player: Player,
    private readonly _bag: CharmBag,
  ) {}

  wear(hero: Hero | undefined, id: Int64, cell: number): number {
    const bag = this._bag;
    const charm = bag.all.get(`${id}`);
    const row = charm && bag.rowOf(charm);
    if (!hero || !charm || !row || row['是否经验道具|d']) return Refusal.NOT_FOUND;
    const isFairy = bag.cells.some((each) => each['格子索引|d'] === cell && each['类型|d'] === FAIRY_CELLS);
    // The cell must be open and of the same sort as the charm, fairy with fairy and plain with
    // plain.
    if (!bag.isOpen(hero, cell) || Boolean(row['是否为仙术运势|d']) !== isFairy) return Refusal.CLOSED;
    // Without the cell's present charm, so that one of the same type can take its place.
    const others = bag.wornBy(hero).filter(({ cellIndex }) => cellIndex !== cell);
    const rival = (each: pbFateInfo): boolean => {
      const other = bag.rowOf(each);
      return !!other?.['是否为仙术运势|d'] && other['运势类型|d'] === row['运势类型|d'];
    };
    if (isFairy && others.some(rival)) return Refusal.SAME_TYPE;
    bag.all.delete(`${id}`);
    // The charm that had the cell goes back to the bag before saveWorn writes a list without it;
    // otherwise it would be in neither place.
    bag.lay(bag.wornBy(hero).filter(({ cellIndex }) => cellIndex === cell));
    bag.saveWorn(hero, [...others, { ...charm, cellIndex: cell }]);
    return 0;
  }

  takeOff(hero: Hero | undefined, id: Int64): number {
    const bag = this._bag;
    const charm = bag.wornBy(hero).find(({ onlyId }) => `${onlyId}` === `${id}`);
    if (!hero || !charm) return Refusal.NOT_FOUND;
    bag.lay([charm]);
    bag.saveWorn(
      hero,
      bag.wornBy(hero).filter((each) => each !== charm),
    );
    return 0;
  }

  devour(hero: Hero | undefined, id: Int64, ids: readonly Int64[]): number {
    const bag = this._bag;
    const charm = bag.find(id, hero);
    // Ids that aren't in the bag fall out here. The length check below then refuses the whole
    // request instead of eating what is left.
    const food = once(ids).flatMap((each) => bag.all.get(`${each}`) ?? []);
    // A charm can't eat itself. Quality 3 is still food, 4 is not.
    const isFood = (each: pbFateInfo): boolean => each !== charm && bag.qualityOf(each.baseId) < PRECIOUS;
    if (!charm || !food.length || food.length < ids.length || !food.every(isFood)) return Refusal.NOT_FOUND;
    const row = bag.rowOf(charm);
    // At the top when the table has no row for the next level.
    const isTop = !bag.rowOf({ ...charm, level: charm.level + 1 });
    if (!row || row['是否经验道具|d'] || row['是否可进阶|d'] || isTop) return Refusal.HIGHEST;
    // Food gives its gathered experience and its base value. A charm with 50 that eats one with 30
    // and a base of 20 comes to 100, and its level is then read from that sum.
    const exp = food.reduce((sum, each) => sum + each.expVal + (bag.rowOf(each)?.['基础经验|d'] ?? 0), charm.expVal);
    for (const { onlyId } of food) bag.all.delete(`${onlyId}`);
    bag.change(charm, { ...charm, expVal: exp, level: bag.levelAt(charm.baseId, exp) }, hero);
    return 0;
  }

  advance(cardonlyid: number, onlyId: Int64) {
    const result = this._risen(this._player.heroes.get(cardonlyid), onlyId);
    // The bag goes out before the answer, so the risen charm is known when the result arrives. A
    // refusal changed nothing and sends only the result.
    if (!result) this._bag.tell();
    this._player.send('3.193', { onlyId, cardonlyid, result });
  }

  fuse(index: number, ids: readonly [Int64, Int64]) {
    const made = this._fused(index, ids);
    // A number is a refusal; otherwise made is the new charm.
    if (typeof made === 'number') return this._player.send('3.172', { thecode: made });
    this._bag.tell();
    this._player.send('3.172', { thecode: 0, newfate: made });
  }

  /** Heroes of who begins at a higher level wear the best that there is. */
  dressUp({ cardonlyid }: Hero, level: number) {
    const bag = this._bag;
    if (level < OPENS) return;
    // One step of quality for every 50 levels, up to RAREST. Level 45 gives 160001, level 120
    // gives 160201, and from level 150 on it stays at 160301.
    const usual = USUAL + KINDS * Math.min(RAREST, Math.floor(level / LEVELS_A_QUALITY));
    for (const { '格子索引|d': cell, '类型|d': type } of bag.cells) {
      // Looked up anew for each cell, since wear has just saved new fates, and the count of worn
      // charms below must include them.
      const hero = this._player.heroes.get(cardonlyid)!;
      if (type !== CELLS || !bag.isOpen(hero, cell)) continue;
      const better = [...bag.all.values()].filter(
        (charm) => bag.qualityOf(charm.baseId) >= bag.qualityOf(usual) && !bag.rowOf(charm)?.['是否经验道具|d'],
      );
      // The highest baseId in the bag wins. If nothing there is good enough, one is made, and the
      // number already worn picks its kind: with 160001 as usual, a hero who wears two gets
      // 160003.
      const charm = better.sort((a, b) => b.baseId - a.baseId)[0] ?? bag.make(usual + bag.wornBy(hero).length);
      // wear takes charms only from the bag, so a new one has to lie there first.
      bag.lay([charm]);
      this.wear(hero, charm.onlyId, cell);
    }
  }

  private _risen(hero: Hero | undefined, id: Int64): number {
    const bag = this._bag;
    const charm = bag.find(id, hero);
    const row = charm && bag.rowOf(charm);
    if (!charm || !row) return Advance.NOT_FOUND;
    if (!row['是否可进阶|d']) return Advance.LEVEL_FIRST;
    // Joins items and experience into one price. An experience cost of 500 becomes 12_500, set off
    // from the items by a bar, and an empty part is dropped.
    const price = [row['进阶消耗道具|s'], row['进阶消耗阅历|d'] ? `${EXPERIENCE}_${row['进阶消耗阅历|d']}` : ''];
    if (!this._player.pay(price.filter(Boolean).join('|'))) return Advance.TOO_FEW;
    const baseId = row['进阶后运势索引|d'];
    // The experience is kept and the level worked out by the new kind's thresholds, so it may
    // differ from the old one.
    bag.change(charm, { ...charm, baseId, level: bag.levelAt(baseId, charm.expVal) }, hero);
    return 0;
  }

  private _fused(index: number, ids: readonly [Int64, Int64]): pbFateInfo | number {
    const bag = this._bag;
    const recipe = this._player.row('mydb_ronghe_tbl', index);
    const [a, b] = ids.map((id) => bag.all.get(`${id}`));
    // The same id given twice finds the same object twice and is refused.
    if (!recipe || !a || !b || a === b) return Fusion.NOT_FOUND;
    // The order counts: the first charm must be the recipe's first.
    const isRight = a.baseId === recipe['fateID_1|d'] && b.baseId === recipe['fateID_2|d'];
    if (!isRight || Math.max(a.level, b.level) < TOP_LEVEL) return Fusion.NO_MATCH;
    if (!this._player.pay(recipe['fuseStuff|s'])) return Fusion.TOO_FEW;
    for (const { onlyId } of [a, b]) bag.all.delete(`${onlyId}`);
    // Only gathered experience is passed on, without the base value that counts in devouring.
    // Charms with 200 and 300 make one with 500, at the level this gives its kind.
    const made = bag.make(recipe['fuseID|d'], a.expVal + b.expVal);
    bag.lay([made]);
    return made;
  }
}
