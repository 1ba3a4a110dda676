import type { stSingleCardInfo } from '#netData';
import type { Counted, Deed, Player } from '../Player';

/** How far players come. Their own level is told of as it rises. */
const HEIGHTS = ['heroCount', 'heroLevel', 'heroStar', 'power', 'battleArray', 'vipLevel'] as const;

/** What a player has done, and how far they have come. */
export class Deeds {
  private readonly _counts = new Map<Deed, number>();
  /** The best that any hero ever was: what was reached stays when that hero goes, or begins anew. */
  private _topStar = 0;
  private _topLevel = 0;
  private _topPower = 0;
  /** All heroes who ever came, by sign. */
  private readonly _met = new Set<number>();
  /** The heights when `risen` was asked last. */
  private readonly _known = new Map<Counted, number>();

  constructor(private readonly _player: Player) {}

  add(what: Deed | Counted, count: number): void {
    this._counts.set(what, (this._counts.get(what) ?? 0) + count);
  }

  /** A hero has come, has grown, or has another form. */
  sees({ cardid = 0, lev = 0 }: Partial<stSingleCardInfo>): void {
    this._topLevel = Math.max(this._topLevel, lev);
    const form = this._player.row('mydb_cardobj_tbl', cardid);
    if (!form) return;
    this._topStar = Math.max(this._topStar, form['星级|d']);
    this._met.add(form['英雄标识|d']);
  }

  /** What is higher than when this was asked last. */
  risen(): readonly Counted[] {
    return HEIGHTS.filter((what) => {
      const before = this._known.get(what) ?? 0;
      const now = this.count(what);
      this._known.set(what, now);
      return now > before;
    });
  }

  count(what: Deed | Counted): number {
    const { arrayLevel, level, power, vip } = this._player;
    switch (what) {
      case 'roleLevel':
        return level;
      case 'vipLevel':
        return vip.level;
      case 'power':
        this._topPower = Math.max(this._topPower, power);
        return this._topPower;
      case 'battleArray':
        return arrayLevel;
      case 'heroLevel':
        return this._topLevel;
      case 'heroCount':
        return this._met.size;
      case 'heroStar':
        return this._topStar;
      default:
        return this._counts.get(what) ?? 0;
    }
  }
}
