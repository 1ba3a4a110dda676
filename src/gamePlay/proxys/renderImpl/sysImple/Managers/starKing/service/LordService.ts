import type { pbStarKing, stSingleCardInfo } from '#netData';
import type { Player } from '#sample';
import { LordResult } from './LordResult';
import type { Lords } from './Lords';

const FIRST_STAR = 912; // 英雄多少星起可以佩戴星君

/** Star lords go with heroes of their job that have the stars. */
export class LordService {
  constructor(
    private readonly _player: Player,
    private readonly _lords: Lords,
  ) {}

  /** Without a lord the hero goes alone again. */
  wear(starid: number, cardonlyid: number): number {
    const hero = this._player.heroes.get(cardonlyid);
    const lord = this._lords.find(starid);
    if (!hero) return LordResult.UNFIT;
    if (starid && !lord) return LordResult.CALL_FIRST;
    if (lord && !this._fits(lord, hero)) return LordResult.UNFIT;
    const before = this._lords.wornBy(hero);
    const wearer = lord?.caid_id ?? 0;
    if (before) before.caid_id = 0;
    if (lord) lord.caid_id = cardonlyid;
    for (const id of new Set([cardonlyid, wearer])) if (id) this._lords.update(id);
    return 0;
  }

  /** A lord of its job, if it is still free. */
  dress(cardonlyid: number): void {
    for (const row of this._player.table('mydb_xinglingjichu_tbl_utf8')) {
      const lord = { starid: row['星灵id|d'], jyLv: 0, qhLv: 0, caid_id: 0 };
      const hero = this._player.heroes.get(cardonlyid)!;
      const isTaken = row['品质等级|d'] || this._lords.has(row['原型id|d']) || this._lords.wornBy(hero);
      if (isTaken || !this._fits(lord, hero)) continue;
      this._lords.add(row['原型id|d'], lord);
      this.wear(lord.starid, cardonlyid);
    }
  }

  /** The hero was taken back to fewer stars, or turned into another. */
  follow(hero: stSingleCardInfo): void {
    const lord = this._lords.wornBy(hero);
    if (!lord || this._fits(lord, hero)) return;
    this.release(hero);
    this._lords.update(hero.cardonlyid);
  }

  /** The lord of a hero that is gone is free. */
  release(hero: stSingleCardInfo): void {
    const lord = this._lords.wornBy(hero);
    if (!lord) return;
    lord.caid_id = 0;
    this._lords.tell();
  }

  private _fits({ starid }: pbStarKing, hero: stSingleCardInfo): boolean {
    const form = this._player.row('mydb_cardobj_tbl', this._player.lifted(hero).cardid);
    const job = this._lords.rowOf(starid)?.['属性加成职业|d'];
    return !!form && form['职业|d'] === job && form['星级|d'] >= this._player.setting(FIRST_STAR);
  }
}
