import type { Rectangle, Sprite } from '#engine';
import { Rectangle as Area, LayoutBox, timer } from '#engine';

/** From one icon to the next. */
const STEP = { x: 104, y: 116 };
/** Columns that have room before the icons at the other side. */
const COLUMNS = 6;
/** Lines that have room above the chat. */
const LINES = 8;
/** When there are more, all are smaller, and one more column has room. */
const SMALL = 0.8;
/** Folded icons stand so much further off: their names are wider than they are, and would reach into the first column. */
const ASIDE = 20;
/** So many of the folded ones are drawn in one frame. */
const AT_ONCE = 3;

/** The icons at a side of the city: from top to bottom, then in further columns. "change" tells that some came or went. */
export class IconColumns extends LayoutBox {
  /** Icons in a column. */
  rows = 5;
  private _folded = true;
  /** So many of the folded ones are drawn. */
  private _ready = 0;

  /** Shows the first column alone. */
  get folded(): boolean {
    return this._folded;
  }
  set folded(value: boolean) {
    this._folded = value;
    this.refresh();
  }

  get shown(): readonly Sprite[] {
    return this.children.filter((child) => child.visible);
  }

  /** Those that are folded away. */
  get hidden(): readonly Sprite[] {
    return this._folded ? this.shown.slice(this.rows) : [];
  }

  /** What the unfolded icons take with their names, from the place of the first. */
  get room(): { readonly width: number; readonly height: number } {
    const { scaleX, shown } = this;
    const reach = (places: readonly number[], step: number): number => (Math.max(0, ...places) + step) * scaleX;
    return {
      width: reach(
        shown.map(({ x, pivotX }) => x - pivotX),
        STEP.x,
      ),
      height: reach(
        shown.map(({ y, pivotY }) => y - pivotY),
        STEP.y,
      ),
    };
  }

  protected override layout(): void {
    const { shown, rows } = this;
    const isCrowded = !this._folded && shown.length > COLUMNS * rows + (COLUMNS - 1) * (LINES - rows);
    const columns = isCrowded ? COLUMNS + 1 : COLUMNS;
    this.scaleX = this.scaleY = isCrowded ? SMALL : 1;
    shown.forEach((icon, i) => {
      const [column, row] = placeOf(i, rows, columns);
      icon.x = column * STEP.x + (this._folded && column ? ASIDE : 0) + icon.pivotX;
      icon.y = row * STEP.y + icon.pivotY;
    });
    const hidesSome = this._folded && shown.length > rows;
    this.clip = hidesSome ? firstColumn(rows) : null;
    this.leaveOut(this.hidden.slice(this._ready));
    if (this._ready < this.hidden.length) timer.frameLoop(1, this, this._prepare);
    this.emit('change');
  }

  /** A few a frame, while nobody sees them: so neither the city nor its unfolded icons wait for all at once. */
  private _prepare(): void {
    if (!this.visible) return;
    this._ready += AT_ONCE;
    this.leaveOut(this.hidden.slice(this._ready));
    if (this._ready >= this.hidden.length) timer.clear(this, this._prepare);
  }
}

/** Those that have no room in columns stand in lines below, beside the arrow that folds them. */
function placeOf(i: number, rows: number, columns: number): readonly [column: number, row: number] {
  const rest = i - columns * rows;
  if (rest < 0) return [Math.floor(i / rows), i % rows];
  return [1 + (rest % (columns - 1)), rows + Math.floor(rest / (columns - 1))];
}

/** With room for red dots, and for the labels below. */
const firstColumn = (rows: number): Rectangle => new Area(-10, -10, STEP.x + 8, rows * STEP.y + 20);
