import { Point } from '../core/Point';
import { Lines } from './Lines';

/** Where the cells of a list stand: in lines that follow each other along the way it scrolls. */
export class CellGrid {
  axis: 'x' | 'y' = 'y';
  /** Cells side by side, as set; 0 leaves it to the room. */
  readonly repeat = new Point();
  readonly space = new Point();
  /** Size of a cell. */
  readonly cell = new Point();
  /** Size of the list; NaN when it goes by the cells. */
  readonly room = new Point(Number.NaN, Number.NaN);
  private readonly _lines = new Lines();

  /** From one cell to the next. */
  pitch(axis: 'x' | 'y'): number {
    return this.cell[axis] + this.space[axis];
  }

  /** How many cells stand beside each other: as set, else what the room holds; 0 when nothing limits them. */
  fits(axis: 'x' | 'y'): number {
    const room = this.room[axis];
    if (this.repeat[axis] || Number.isNaN(room)) return this.repeat[axis];
    // Rounded sizes may lack a pixel.
    return Math.max(1, Math.floor((room + this.space[axis] + 1) / this.pitch(axis)) || 1);
  }

  /** Cells in a line. */
  get across(): number {
    return this.fits(this._cross) || 1;
  }

  lineOf(index: number): number {
    return Math.floor(index / this.across);
  }

  /** How long `count` cells are, however much of them is in view. */
  lengthOf(count: number): number {
    return this._measured.lengthOf(Math.ceil(count / this.across));
  }

  /** The size that the list has by its cells. */
  size(axis: 'x' | 'y', count: number): number {
    const limit = this.repeat[axis] || Number.POSITIVE_INFINITY;
    if (axis === this.axis) return this._measured.lengthOf(Math.min(limit, Math.ceil(count / this.across)));
    return Math.max(0, Math.min(this.across, count) * this.pitch(axis) - this.space[axis]);
  }

  startOf(index: number): number {
    return this._measured.startOf(this.lineOf(index));
  }

  /** The cells that a stretch of the content touches. */
  between(start: number, end: number, count: number): { first: number; end: number } {
    const lines = this._measured;
    const all = Math.ceil(count / this.across);
    if (end <= start || end <= 0) return { first: 0, end: 0 };
    const first = lines.at(start, all);
    const last = lines.at(end - 0.001, all);
    return { first: Math.min(count, first * this.across), end: Math.min(count, (last + 1) * this.across) };
  }

  /** Where one of `count` cells stands. Those that a wide list holds without scrolling fill its rows one by one. */
  place(index: number, out: Point, count = Number.POSITIVE_INFINITY): Point {
    const inRow = this.axis === 'x' && !Number.isNaN(this.room.x) ? this.fits('x') : 0;
    if (this.across > 1 && count <= inRow * this.across) {
      out.x = (index % inRow) * this.pitch('x');
      out.y = Math.floor(index / inRow) * this.pitch('y');
      return out;
    }
    const line = this.lineOf(index);
    out[this.axis] = this._measured.startOf(line);
    out[this._cross] = (index - line * this.across) * this.pitch(this._cross);
    return out;
  }

  /** This cell's line is as long as that. Answers whether it is news. */
  setLength(index: number, length: number): boolean {
    return this._measured.setLength(this.lineOf(index), length);
  }

  /** So many cells have left before all others. */
  moveUp(count: number): void {
    this._lines.moveUp(this.lineOf(count));
  }

  /** All lines are alike again. */
  forgetLengths(): void {
    this._lines.clear();
  }

  private get _cross(): 'x' | 'y' {
    return this.axis === 'x' ? 'y' : 'x';
  }

  private get _measured(): Lines {
    this._lines.setPitch(this.pitch(this.axis), this.space[this.axis]);
    return this._lines;
  }
}
