import { timer } from '#engine';
import { single } from '#src/kelto/framework/single';
import type { ManagerBase } from './ManagerBase';
import { UIStage } from './UIStage';

/** Ms in which what the login has brought reaches the windows. */
const SETTLING = 300;

/** The window that the player has opened from the main screen. After a lost connection it opens again. */
export class LastDoor {
  private _door: ManagerBase | null = null;
  private _wayBack: (() => void) | null = null;

  static getMe(): LastDoor {
    return single(LastDoor);
  }

  enter(door: ManagerBase): void {
    this._door = door;
  }

  /** A new login closes all windows. */
  leave(): void {
    if (this._door?.isOpen) this._wayBack = this._door.wayBack();
  }

  comeBack(): void {
    if (this._wayBack) timer.once(SETTLING, this, this._open);
  }

  private _open(): void {
    const wayBack = this._wayBack;
    this._wayBack = null;
    // By now the player may have gone elsewhere.
    if (!UIStage.getMe().hasFloatUI()) wayBack?.();
  }
}
