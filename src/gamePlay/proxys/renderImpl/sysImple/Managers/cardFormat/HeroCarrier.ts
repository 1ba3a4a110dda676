import type { PointerInput, Sprite } from '#engine';
import { pointer } from '#engine';
import type { yingxiongbuzhenUI } from '#views';
import { ModelBox } from '../../../../../../script/ModelBox';
import type { Card } from '../card/cardBase/Card';
import type { FormatBox } from './FormatBox';
import type { FormatCardCell } from './FormatCardCell';

/** Pixels that a finger may slip while it taps. A list takes the finger before that, when it goes along its way. */
const SLIP = 12;
/** The finger holds a figure by its waist. */
const WAIST = 56;

/** Lets a finger carry heroes between the places, and from the list to them. */
export class HeroCarrier {
  private _card: Card | null = null;
  /** The place it comes from; -1 is the list. */
  private _from = -1;
  private _startX = 0;
  private _startY = 0;
  private _carries = false;
  private _to = -1;

  /** `moved` gets the two places; -1 is outside. */
  constructor(
    private readonly _ui: yingxiongbuzhenUI,
    private readonly _boxes: readonly FormatBox[],
    private readonly _moved: (card: Card, from: number, to: number) => void,
  ) {
    for (const [pos, box] of _boxes.entries()) box.on('mousedown', box, () => this._press(box.dataSource, pos));
    _ui.listCard.on('mousedown', this, this._pressList);
  }

  /** Puts the hero back. */
  drop(): void {
    pointer.off('move', this);
    pointer.off('up', this);
    if (pointer.follower === this) pointer.follower = null;
    this._card = null;
    this._carries = false;
    this._ui.boxCarried.visible = false;
    for (const box of this._boxes) {
      box.light = 'off';
      box.lifted = false;
    }
  }

  private _pressList({ target }: PointerInput): void {
    const cell = this._ui.listCard.cells.find((each) => isWithin(target, each)) as FormatCardCell | undefined;
    this._press(cell?.dataSource?.card ?? null, -1);
  }

  private _press(card: Card | null, from: number): void {
    if (!card) return;
    this._card = card;
    this._from = from;
    this._startX = pointer.x;
    this._startY = pointer.y;
    pointer.on('move', this, this._move);
    pointer.on('up', this, this._release);
  }

  private _move(): void {
    if (!this._carries && !this._lift()) return;
    const { boxCarried } = this._ui;
    const at = boxCarried.parent!.globalToLocal(pointer.x, pointer.y);
    boxCarried.x = at.x;
    boxCarried.y = at.y + WAIST;
    this._to = this._boxes.findIndex((box) => isOver(box));
    for (const [pos, box] of this._boxes.entries()) box.light = pos === this._to ? 'aimed' : 'free';
  }

  private _lift(): boolean {
    if (pointer.follower) {
      this.drop();
      return false;
    }
    if (Math.hypot(pointer.x - this._startX, pointer.y - this._startY) < SLIP) return false;
    this._carries = true;
    pointer.follower = this;
    pointer.cancelClick();
    const { boxCarried } = this._ui;
    boxCarried.visible = true;
    boxCarried.getComponent(ModelBox)!.show(this._card!.model);
    if (this._from >= 0) this._boxes[this._from].lifted = true;
    return true;
  }

  private _release(): void {
    const { _card: card, _carries, _from, _to } = this;
    this.drop();
    if (card && _carries) this._moved(card, _from, _to);
  }
}

function isOver(box: Sprite): boolean {
  const { x, y } = box.globalToLocal(pointer.x, pointer.y);
  return x >= 0 && y >= 0 && x <= box.width && y <= box.height;
}

function isWithin(sprite: Sprite | null, owner: Sprite): boolean {
  for (let above = sprite; above; above = above.parent) if (above === owner) return true;
  return false;
}
