import type { Rectangle, Sprite } from '#engine';
import { Rectangle as Area, LayoutBox } from '#engine';

/** From one icon to the next. */
const STEP = { x: 104, y: 116 };

/** The icons at a side of the city: from top to bottom, then in further columns. "change" tells that some came or went. */
export class IconColumns extends LayoutBox {
  /** Icons in a column. */
  rows = 5;
  private _folded = true;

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

  protected override layout(): void {
    const { shown, rows } = this;
    shown.forEach((icon, i) => {
      icon.x = Math.floor(i / rows) * STEP.x + icon.pivotX;
      icon.y = (i % rows) * STEP.y + icon.pivotY;
    });
    const hidesSome = this._folded && shown.length > rows;
    this.clip = hidesSome ? firstColumn(rows) : null;
    this.emit('change');
  }
}

/** With room for red dots, and for the labels below. */
const firstColumn = (rows: number): Rectangle => new Area(-10, -10, STEP.x + 8, rows * STEP.y + 20);
