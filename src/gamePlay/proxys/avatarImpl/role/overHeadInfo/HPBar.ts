/*
 * Draws life as a strip cut to its share, and lays the energy over the right end of what is left
 * of it. Both changes end in mpChange, which works from the values last told.
 */
import type { Picture } from '#engine';
import { Rectangle, Sprite } from '#engine';
import { barPart, FULL, share } from './barPart';

/** An actor's life; the player's own has its energy at the right end. */
export class HPBar extends Sprite {
  private readonly _hp: Picture;
  private readonly _mp: Picture | null;
  private _rate = 0;
  private _curHP = 0;
  private _curMP = 0;
  private _mpOpen = false;

  constructor(fill: string, isMine = false) {
    super();
    this.pivotX = FULL / 2;
    this.addChild(barPart('ui/code/bg_xueliang_xiao.png'));
    this._hp = this.addChild(barPart(fill));
    this._mp = isMine ? this.addChild(barPart('ui/code/xuetiao_lan.png')) : null;
  }

  hpChange(cur: number, max: number): void {
    this._curHP = cur;
    this._rate = share(cur, max);
    this._hp.clip = new Rectangle(0, 0, FULL * this._rate, 6);
    // The energy hangs on the end of the life strip, so it must move whenever life changes.
    this.mpChange();
  }

  /** -1 keeps it. */
  mpChange(cur = -1): void {
    if (cur !== -1) this._curMP = cur;
    const { _mp: mp, _curMP, _curHP, _rate } = this;
    if (!mp) return;
    mp.visible = this._mpOpen;
    // Energy takes a quarter to a half of the life strip, or nothing at 0. With life 100 of 200
    // and energy 30, the part is 0.3: x is 0.7 * 0.5 * 63 + 1 = 23.05 and the width 9.45.
    const part = _curMP ? Math.min(Math.max(_curMP / _curHP, 0.25), 0.5) : 0;
    mp.x = (1 - part) * _rate * FULL + 1;
    mp.clip = new Rectangle(0, 0, FULL * _rate * part, 6);
  }

  setMPOpen(on: boolean): void {
    this._mpOpen = on;
    this.mpChange();
  }
}
