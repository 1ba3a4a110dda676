import type { List, Sprite } from '#engine';
import { Rectangle } from '#engine';
import type { BoutCell } from './BoutCell';

/** From one fight to the next. */
const ROW = 106;

/** Before a series, players carry their line-ups up and down to meet other ones. */
export class HandCarrier {
  private _carried: { readonly hand: Sprite; readonly index: number; readonly y: number } | null = null;

  constructor(
    private readonly _list: List<BoutCell>,
    /** Two own line-ups change places, counted from 0. */
    private readonly _exchange: (from: number, to: number) => void,
  ) {}

  /** To be called once the list is filled. */
  bind(): void {
    for (const [index, row] of this._list.cells.entries()) {
      const hand = row.nodes.listMine;
      for (const event of ['mousedown', 'dragmove', 'dragend'] as const) hand.off(event, this);
      hand.on('mousedown', this, () => this._lift(hand, index));
      hand.on('dragmove', this, () => this.checkDragSelect(hand.y + index * ROW, index));
      hand.on('dragend', this, () => this._drop());
      row.nodes.labNumber.mouseEnabled = false;
    }
  }

  /** Lights the place that the line-up would get. */
  checkDragSelect(y: number, index: number): void {
    const target = Math.round(y / ROW);
    for (const [i, row] of this._list.cells.entries()) row.nodes.selectBox.visible = i === target && i !== index;
  }

  /** It was dropped: on another one they change places. */
  checkDragBox(y: number, index: number): void {
    const target = Math.round(y / ROW);
    if (target !== index && target >= 0 && target < this._list.array.length) this._exchange(index, target);
  }

  private _lift(hand: Sprite, index: number): void {
    this._carried = { hand, index, y: hand.y };
    hand.parent!.zOrder = 1;
    const places = this._list.array.length - 1;
    hand.startDrag({ area: new Rectangle(hand.x, hand.y - index * ROW, 0, places * ROW) });
  }

  private _drop(): void {
    const { _carried: carried } = this;
    if (!carried) return;
    this._carried = null;
    const { hand, index, y } = carried;
    const at = hand.y;
    hand.y = y;
    hand.parent!.zOrder = 0;
    for (const row of this._list.cells) row.nodes.selectBox.visible = false;
    this.checkDragBox(at - y + index * ROW, index);
  }
}
