import { Box, Ease, Tween } from '#engine';
import type { ItemRecord } from '#game';

const HALF = 130;

export interface FlippedCard {
  /** None while it lies face down. */
  readonly prize: ItemRecord | null;
  /** The great one of its round. */
  readonly isBig: boolean;
}

/** A card on the table. It turns over when its prize is known. */
export class FlipCard extends Box<FlippedCard> {
  private _isOpen = false;

  /** Shows it as it lies, without turning it. */
  override set dataSource(card: FlippedCard) {
    super.dataSource = card;
    if (!card) return;
    Tween.clearAll(this);
    this.scaleX = 1;
    this._draw();
  }

  /** Turns it over before all eyes. */
  turn(card: FlippedCard, turned: () => void): void {
    super.dataSource = card;
    const complete = (): void => {
      this._draw();
      Tween.to(this, { scaleX: 1 }, HALF * 2, { ease: Ease.backOut, complete: turned });
    };
    Tween.to(this, { scaleX: 0 }, HALF, { ease: Ease.linear, coverBefore: true, complete });
  }

  get isTurned(): boolean {
    return this._isOpen;
  }

  private _draw(): void {
    const { isBig, prize } = this.dataSource;
    this._isOpen = prize !== null;
    this.nodes.back.visible = !this._isOpen;
    this.nodes.front.visible = this._isOpen;
    this.nodes.best.visible = isBig;
    const icon = this.nodes.ctn;
    icon.visible = this._isOpen;
    if (prize) icon.dataSource = prize;
  }
}
