/*
 * Shows one place for outings with who is there and how long she stays away, and keeps an open
 * place bobbing. Each assignment of a spot redraws the texts, so the countdown moves on only when
 * one is assigned again. _float starts and stops the motion, and _sink then keeps itself going
 * through its own completion.
 */
import { Box, Ease, Tween } from '#engine';
import type { SkEffect } from '#game';
import { MyLogicData, ResGetTools, TimerServer } from '#game';

const GLOW = '1195';
const BOB = 10;
const BOB_TIME = 1000;

interface Spot {
  /** The portrait of who is there. */
  readonly head: string;
  readonly name: string;
  readonly lock: boolean;
  /** The favour that opens it. */
  readonly con: number;
  /** The second at which she is ready to come home. */
  readonly end: number;
}

/** A place for outings: it floats once it is open. */
export class BeautySpotBox extends Box<Spot> {
  private _glow: SkEffect | null = null;
  private _floats = false;

  override set dataSource(spot: Spot | null) {
    super.dataSource = spot;
    if (!spot) return;
    const { con, end, head, lock, name } = spot;
    const inner = this.nodes.inner;
    inner.nodes.head.resID = head;
    inner.nodes.bg.visible = head !== '';
    this.nodes.labName.text = name;
    this.gray = lock;
    // In seconds, while the formatter below is given milliseconds: 60 left are passed as 60000.
    const rest = end - MyLogicData.data.srvSysSec;
    this.nodes.labState.text = lock
      ? `好感${con}级开放`
      : !head
        ? ''
        : rest > 0
          ? TimerServer.formatByMiniSec('[hh]:[mm]:[ss]', rest * 1000, true)
          : '可以接她回家了';
    this._float(!lock);
  }

  private _float(on: boolean): void {
    if (on && !this._glow) this._glow = ResGetTools.playSkEffect(this.nodes.eff, GLOW, 'texiao', true);
    if (this._glow) this._glow.visible = on;
    // New data with the same lock must not restart the motion, or the portrait would jump back to
    // 0 at each update.
    if (on === this._floats) return;
    this._floats = on;
    const inner = this.nodes.inner;
    Tween.clearAll(inner);
    inner.y = 0;
    if (on) this._sink();
  }

  private _sink(): void {
    const inner = this.nodes.inner;
    // The height tells the direction: from 0 it goes to 10, from 10 back to 0, which is why _float
    // sets y to 0 first.
    Tween.to(inner, { y: inner.y ? 0 : BOB }, BOB_TIME, { ease: Ease.sineInOut, complete: () => this._sink() });
  }
}
