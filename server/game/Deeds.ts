import type { Counted, Deed, Player } from '../sample';

/** What a player has done, and how far they have come. */
export class Deeds {
  private readonly _counts = new Map<Deed, number>();
  /** The highest star of any hero ever: what it has opened stays open when that hero goes. */
  private _topStar = 0;

  constructor(private readonly _player: Player) {}

  add(what: Deed | Counted, count: number): void {
    this._counts.set(what, (this._counts.get(what) ?? 0) + count);
  }

  /** A hero has come, or has another form. */
  sees(cardid: number): void {
    this._topStar = Math.max(this._topStar, this._formOf(cardid)?.['星级|d'] ?? 0);
  }

  count(what: Deed | Counted): number {
    const { arrayLevel, heroes, level, power, vip } = this._player;
    const all = [...heroes.values()];
    switch (what) {
      case 'roleLevel':
        return level;
      case 'vipLevel':
        return vip.level;
      case 'power':
        return power;
      case 'battleArray':
        return arrayLevel;
      case 'heroLevel':
        return Math.max(0, ...all.map(({ lev }) => lev));
      case 'heroCount':
        return new Set(all.map(({ cardid }) => this._formOf(cardid)?.['英雄标识|d'])).size;
      case 'heroStar':
        return this._topStar;
      default:
        return this._counts.get(what) ?? 0;
    }
  }

  private _formOf(cardid: number) {
    return this._player.row('mydb_cardobj_tbl', cardid);
  }
}
