import type { Sprite } from '#engine';
import { Ease } from '#engine';
import { settle } from '#src/game/orv/render/settle';
import { whenSeen } from './whenSeen';

const TIME = 320;
const FROM = 0.6;

/** Of a chest's cell: once the player has seen what it held, the chest springs open. */
export class Lid {
  private _chest: unknown = null;
  private _isOpen = true;

  /** `chest` names it: the cell may show another one the next time. */
  show(open: Sprite, chest: unknown, isOpen: boolean): void {
    const springs = isOpen && !this._isOpen && chest === this._chest;
    this._chest = chest;
    this._isOpen = isOpen;
    if (springs) whenSeen(open, () => settle(open, FROM, 1, Ease.backOut, TIME));
  }
}
