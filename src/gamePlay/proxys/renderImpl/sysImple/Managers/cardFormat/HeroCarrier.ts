/*
 * Turns presses on a place or a list cell into a carried hero and reports where it was dropped. A
 * press records the card with its origin; while it is carried, a separate figure follows the
 * pointer and the places light up. The index found by the latest move is kept in a field, and the
 * release hands it to the callback together with card and origin. Nothing here changes the line-up
 * itself.
 */
import type { PointerInput, Sprite } from '#engine';
import { pointer } from '#engine';
import { ModelBox } from '#src/script/ModelBox';
import type { yingxiongbuzhenUI } from '#views';
import { Carrier, isWithin } from '../../Carrier';
import type { Card } from '../card/cardBase/Card';
import type { FormatBox } from './FormatBox';

/** The finger holds a figure by its waist. */
const WAIST = 56;
/** Not a place. */
const NOWHERE = -1;

/** A hero, and the place that it comes from. */
interface Carried {
  readonly card: Card;
  readonly from: number;
}

/** Lets a finger carry heroes between the places, and from the list to them. */
export class HeroCarrier extends Carrier<Carried> {
  private _to = NOWHERE;

  /** `moved` gets the two places; -1 is outside. */
  constructor(
    private readonly _ui: yingxiongbuzhenUI,
    private readonly _boxes: readonly FormatBox[],
    private readonly _moved: (card: Card, from: number, to: number) => void,
  ) {
    super();
    for (const [pos, box] of _boxes.entries()) box.on('mousedown', box, () => this._press(box.dataSource, pos));
    _ui.listCard.on('mousedown', this, this._pressList);
  }

  protected lifted({ card, from }: Carried): void {
    const { boxCarried } = this._ui;
    boxCarried.visible = true;
    boxCarried.getComponent(ModelBox).show(card.model);
    if (from !== NOWHERE) this._boxes[from].lifted = true;
  }

  protected moved(): void {
    const { boxCarried } = this._ui;
    const at = boxCarried.parent!.globalToLocal(pointer.x, pointer.y);
    boxCarried.x = at.x;
    boxCarried.y = at.y + WAIST;
    // findIndex gives -1 when the pointer is over no box, which equals NOWHERE, so a drop outside
    // needs no extra case. Over the third box it gives 2, and that box alone is lit as aimed.
    this._to = this._boxes.findIndex((box) => isOver(box));
    for (const [pos, box] of this._boxes.entries()) box.light = pos === this._to ? 'aimed' : 'free';
  }

  protected ended(): void {
    this._ui.boxCarried.visible = false;
    for (const box of this._boxes) {
      box.light = 'off';
      box.lifted = false;
    }
  }

  protected released({ card, from }: Carried): void {
    this._moved(card, from, this._to);
  }

  private _pressList({ target }: PointerInput): void {
    // A press beside the cells or on an empty one passes null instead of a card. NOWHERE as the
    // origin keeps the lifting step from indexing the boxes with -1.
    const cell = this._ui.listCard.cells.find((each) => isWithin(target, each));
    this._press(cell?.dataSource?.card ?? null, NOWHERE);
  }

  private _press(card: Card | null, from: number): void {
    this.press(card && { card, from });
  }
}

function isOver(box: Sprite): boolean {
  const { x, y } = box.globalToLocal(pointer.x, pointer.y);
  return x >= 0 && y >= 0 && x <= box.width && y <= box.height;
}
