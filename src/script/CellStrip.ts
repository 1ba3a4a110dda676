import type { SceneNode, Sprite } from '#engine';
import { Box, scenes } from '#engine';

/** Scale of a cell that is far from the selection, and how much it grows on its way there. */
const SMALL = 0.9;
const GROWTH = 0.1;

/** The cells of a carousel, in a row or column. */
export class CellStrip {
  readonly box = new Box();
  /** Length of a cell; 0 until there was one. */
  cellSize = 0;
  /** Without an item. */
  private readonly _spare: Sprite[] = [];

  constructor(
    private readonly _template: SceneNode,
    private readonly _isVertical: boolean,
    private readonly _space: number,
  ) {}

  /** From one cell to the next. */
  get step(): number {
    return this.cellSize + this._space;
  }

  fill(items: readonly unknown[]): void {
    const { box } = this;
    const [at, pivot, size] = this._isVertical
      ? (['y', 'pivotY', 'height'] as const)
      : (['x', 'pivotX', 'width'] as const);
    this._spare.push(...[...box.children].reverse());
    box.removeChildren();
    let end = 0;
    for (const item of items) {
      const cell = box.addChild(this._spare.pop() ?? scenes.build(this._template));
      this.cellSize ||= cell[size];
      cell[at] = end + cell[pivot];
      box[size] = end + cell[size];
      end += cell[size] + this._space;
      cell.visible = true;
      cell.dataSource = item;
    }
  }

  /** The nearer a cell is to this place, the larger it shows. */
  grow(place: number): void {
    const { step } = this;
    for (const cell of this.box.children) {
      const far = Math.abs((this._isVertical ? cell.y : cell.x) - place);
      cell.scaleX = cell.scaleY = SMALL + GROWTH * Math.max(0, 1 - far / step);
    }
  }

  /** One cell large, the others small. */
  settle(index: number): void {
    for (const [i, cell] of this.box.children.entries()) cell.scaleX = cell.scaleY = i === index ? 1 : SMALL;
  }

  destroy(): void {
    for (const cell of this._spare) cell.destroy();
    this.box.destroy();
  }
}
