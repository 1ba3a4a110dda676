import type { pbFateInfo } from '#netData';
import { GOLD } from '#src/gamePlay/proxys/logicImpl/types/coins';
import type { Hero } from '../heroes/Roster';
import type { Keeper } from '../Keeper';
import type { Track } from './Track';

/** Of "3.65": takes what was drawn, and draws ten at once. */
const TAKE = 2;
const DRAW_TEN = 4;
/** Four of these a visit, while gold lasts and the bag has room. */
const DRAWS = 4;
const PLENTY = 400_000;
const ROOM = 50;
/** The last two are for charms of immortals. */
const CELLS = [0, 1, 2, 3, 6, 7, 4, 5];
const FAIRY_CELLS = [4, 5];
/** Rarer charms aren't eaten. */
const RARE = 4;

/** 运势: drawn with gold that nobody needs; the rarest are worn, one of a kind, and eat the others. */
export class Charms implements Track {
  constructor(private readonly _keeper: Keeper) {}

  grow(): void {
    const { team } = this._keeper;
    for (let i = 0; i < DRAWS && this._keeper.count(GOLD) > PLENTY && this._free.length < ROOM; i++) this._draw();
    for (const hero of team.fighters) for (const cell of CELLS) this._wear(hero, cell);
    this._feed();
  }

  private get _free(): pbFateInfo[] {
    return this._keeper.heard('3.68')?.infos ?? [];
  }

  private _draw(): void {
    this._keeper.ask('3.65', { opttype: DRAW_TEN });
    const itemids = (this._keeper.heard('3.67')?.items ?? []).map(({ itemid }) => itemid);
    this._keeper.ask('3.65', { opttype: TAKE, itempos: itemids.map((_, place) => place), itemids });
  }

  private _wear({ cardonlyid }: Hero, cellIndex: number): void {
    const all = this._wornBy(cardonlyid);
    const worn = all.find((charm) => charm.cellIndex === cellIndex);
    const others = new Set(all.filter((charm) => charm !== worn).map((charm) => this._rowOf(charm)?.['运势类型|d']));
    const [best] = this._free
      .filter((charm) => {
        const row = this._rowOf(charm);
        const isFairy = !!row?.['是否为仙术运势|d'];
        return (
          !!row &&
          !row['是否经验道具|d'] &&
          isFairy === FAIRY_CELLS.includes(cellIndex) &&
          !others.has(row['运势类型|d'])
        );
      })
      .sort((a, b) => this._qualityOf(b) - this._qualityOf(a) || b.level - a.level);
    if (best && (!worn || this._qualityOf(best) > this._qualityOf(worn)))
      this._keeper.ask('3.70', { onlyId: best.onlyId, cellIndex, cardonlyid });
  }

  /** The rarest first. */
  private _feed(): void {
    const food = this._free.filter((charm) => this._qualityOf(charm) < RARE).map(({ onlyId }) => onlyId);
    const worn = this._keeper.team.fighters
      .flatMap(({ cardonlyid }) => this._wornBy(cardonlyid).map((charm) => ({ cardonlyid, charm })))
      .sort((a, b) => this._qualityOf(b.charm) - this._qualityOf(a.charm) || a.charm.expVal - b.charm.expVal);
    for (const { cardonlyid, charm } of worn) {
      const fItem64Ids = food.splice(0, Math.max(2, Math.ceil(food.length / 5)));
      if (fItem64Ids.length) this._keeper.ask('3.72', { tItem64Id: charm.onlyId, fItem64Ids, cardonlyid });
      this._keeper.ask('3.193', { onlyId: charm.onlyId, cardonlyid });
    }
  }

  private _wornBy(cardonlyid: number): readonly pbFateInfo[] {
    return this._keeper.role.heroes.get(cardonlyid)?.fates ?? [];
  }

  private _rowOf({ baseId, level }: pbFateInfo) {
    return this._keeper.role.rowWith('mydb_yunshi_tbl', { '索引|d': baseId, '等级|d': level });
  }

  private _qualityOf({ baseId }: pbFateInfo): number {
    return this._keeper.role.row('mydb_item_base_tbl_utf8', baseId)?.['quality|d'] ?? 0;
  }
}
