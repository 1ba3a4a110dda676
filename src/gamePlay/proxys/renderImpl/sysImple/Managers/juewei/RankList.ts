import type { Point } from '#engine';
import { Ease, List, pointer, Tween, timer } from '#engine';
import type { JueweiBox } from './JueweiBox';
import { ARCHES, seatAt } from './seats';

/** Ms from one arch to the next, and for a longer way. */
const STEP = 400;
const LONG = 800;
/** Ms after which a way that was let go between two arches goes on to the nearer one. */
const REST = 150;

/** All ranks: a finger moves along their way, and each arch goes from seat to seat. */
export class RankList extends List<JueweiBox> {
  /** For what moves along. */
  moved: (() => void) | null = null;

  /** Which rank is in front; between two, a part of the way. */
  get at(): number {
    return this.scrollBar.place / this.cellWidth;
  }

  comeTo(index: number): void {
    const { scrollBar: bar } = this;
    const value = Math.min(index * this.cellWidth, bar.max);
    const way = Math.abs(value - bar.value);
    bar.stopScroll();
    const isStep = way <= this.cellWidth;
    if (way) Tween.to(bar, { value }, isStep ? STEP : LONG, { ease: isStep ? Ease.backOut : Ease.cubicOut });
  }

  /** The last two stand on the hill at the end. */
  protected override setLength(axis: 'x' | 'y', length: number): void {
    super.setLength(axis, length + this.width - 2 * this.cellWidth);
  }

  protected override placeCell(cell: JueweiBox, _: Point, index: number): void {
    const { alpha, size, x, y } = seatAt(ARCHES, index - this.at);
    cell.x = x + this.scrollX;
    cell.y = y;
    cell.scaleX = cell.scaleY = size;
    cell.alpha = alpha;
    cell.zOrder = -index;
  }

  protected override scrolled(): void {
    super.scrolled();
    this.placesChanged();
    this.moved?.();
    timer.once(REST, this, this._settle);
  }

  private _settle(): void {
    const index = Math.round(this.at);
    if (pointer.pressed) timer.once(REST, this, this._settle);
    else if (this.at !== index) this.comeTo(index);
  }
}
