import { CellGrid } from './CellGrid';
import { ScrollArea } from './ScrollArea';
import type { ScrollBar } from './ScrollBar';

type Way = 'none' | 'horizontal' | 'vertical';

/** The part of a list that arranges: rows, columns, gaps, and which way it scrolls. */
export abstract class GridArea extends ScrollArea {
  protected readonly grid = new CellGrid();
  private _scroll: Way = 'none';
  /** Which way it scrolls now. */
  private _way: Way = 'none';
  private _ownRowHeights = false;
  private _centred = false;

  protected abstract get count(): number;

  /** Cells stand elsewhere, or others are in view. */
  protected abstract placesChanged(): void;

  /** One with more entries than it has room for scrolls also where nothing is set: players would never see the last ones. */
  get scroll(): Way {
    return this._scroll;
  }
  set scroll(value: Way) {
    this._scroll = value;
    this.sizeChanged();
  }

  get scrollBar(): ScrollBar {
    return this.bar(this.grid.axis);
  }

  /** Cells in a row and in a column: as set, else what the size holds. */
  get repeatX(): number {
    return this.grid.fits('x') || 1;
  }
  set repeatX(value: number) {
    this.grid.repeat.x = value;
    this.arrange();
  }

  get repeatY(): number {
    return this.grid.fits('y') || 1;
  }
  set repeatY(value: number) {
    this.grid.repeat.y = value;
    this.arrange();
  }

  /** As set, else 0. */
  get explicitRepeatX(): number {
    return this.grid.repeat.x;
  }

  get explicitRepeatY(): number {
    return this.grid.repeat.y;
  }

  get spaceX(): number {
    return this.grid.space.x;
  }
  set spaceX(value: number) {
    this.grid.space.x = value;
    this.arrange();
  }

  get spaceY(): number {
    return this.grid.space.y;
  }
  set spaceY(value: number) {
    this.grid.space.y = value;
    this.arrange();
  }

  /** From one cell to the next: the cell and the gap. */
  get cellWidth(): number {
    return this.grid.pitch('x');
  }

  get cellHeight(): number {
    return this.grid.pitch('y');
  }

  /** The gap alone. */
  get cellWidthSpace(): number {
    return this.spaceX;
  }

  get cellHeightSpace(): number {
    return this.spaceY;
  }

  /** Each row is as high as its cell came out. */
  get ownRowHeights(): boolean {
    return this._ownRowHeights;
  }
  set ownRowHeights(value: boolean) {
    if (value === this._ownRowHeights) return;
    this._ownRowHeights = value;
    this.grid.forgetLengths();
    this.arrange();
  }

  /** A row that isn't full stands in the middle. */
  get centred(): boolean {
    return this._centred;
  }
  set centred(value: boolean) {
    this._centred = value;
    this.placesChanged();
  }

  /** Where the row of an entry begins. */
  protected indentOf(index: number): number {
    if (!this._centred || !this.widthSet) return 0;
    const { count, grid } = this;
    const isEndless = grid.axis === 'x' && grid.across === 1;
    const columns = (isEndless ? 0 : grid.fits('x')) || count;
    const inRow = Math.min(columns, count - index + (index % columns));
    return Math.max(0, Math.round((this.width - inRow * this.cellWidth + this.spaceX) / 2));
  }

  /** Takes the range and the own size from the cells: at once, for code that scrolls or measures right after a change. */
  protected arrange(): void {
    this._turn(this._scroll === 'none' ? this._wayOut : this._scroll);
    if (this._way !== 'none') this.setLength(this.grid.axis, this.grid.lengthOf(this.count));
    if (!this.widthSet || !this.heightSet) this.contentChanged();
    this.placesChanged();
  }

  /** The entries whose cells are in view. */
  protected findView(): { first: number; end: number } {
    const { grid, count } = this;
    if (this._way !== 'none') {
      const { axis } = grid;
      const start = this.scrollBar.value;
      return grid.between(start, start + (axis === 'x' ? this.width : this.height), count);
    }
    const lines = grid.fits('y') || Number.POSITIVE_INFINITY;
    return { first: 0, end: Math.min(count, lines * grid.across) };
  }

  protected override scrolls(axis: 'x' | 'y'): boolean {
    return this._way === (axis === 'x' ? 'horizontal' : 'vertical');
  }

  protected override contentWidth(): number {
    return this.grid.size('x', this.count);
  }

  protected override contentHeight(): number {
    return this.grid.size('y', this.count);
  }

  protected override sizeChanged(): void {
    this.grid.room.set(this.widthSet ? this.width : Number.NaN, this.heightSet ? this.height : Number.NaN);
    this.arrange();
    if (this._way !== 'none') this.cut();
  }

  /** Where those go that it has no room for. */
  private get _wayOut(): Way {
    const { grid } = this;
    const columns = grid.fits('x') || 1;
    const lines = grid.fits('y');
    if (!lines || this.count <= lines * columns) return 'none';
    return lines === 1 && columns > 1 ? 'horizontal' : 'vertical';
  }

  private _turn(way: Way): void {
    if (way === this._way) return;
    if (this._way !== 'none') this.setLength(this.grid.axis, 0);
    this._way = way;
    this.grid.axis = way === 'horizontal' ? 'x' : 'y';
    if (way === 'none') this.clip = null;
    else this.cut();
  }
}
