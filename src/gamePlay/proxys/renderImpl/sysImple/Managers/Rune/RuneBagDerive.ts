/*
 * Shows the runes it is given and leaves the choice to the caller's picker. `showMe` stores runes,
 * picker and callback, `afterOpen` hands the picker to every row, and closing runs the callback,
 * whether or not anything was ticked.
 */
import { ManagerBase, UIStage } from '#game';
import { fuwencailiaoUI } from '#views';
import type { Rune } from './Rune';

/** Keeps what is chosen. */
export interface RunePicker {
  readonly isEnough: boolean;
  isInUpArr(rune: Rune): boolean;
  setInUpArr(rune: Rune): void;
}

/** Lists runes with all that they can, of which the player chooses what is used up. */
export class RuneBagDerive extends ManagerBase<fuwencailiaoUI> {
  private _runes: readonly Rune[] = [];
  private _picker: RunePicker | null = null;
  private _callBack: (() => void) | null = null;

  constructor() {
    super(fuwencailiaoUI);
  }

  /**
   * The fields are set before `openMe` because `afterOpen` reads them.
   */
  showMe(runes: readonly Rune[], picker: RunePicker, callBack: () => void): void {
    this._runes = runes;
    this._picker = picker;
    this._callBack = callBack;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.btnSure.on('click', this, this.closeMe);
  }

  protected override afterOpen(): void {
    const { _picker: picker } = this;
    if (picker) this._ui.listRune.array = this._runes.map((rune) => ({ rune, picker }));
  }

  protected override afterClose(): void {
    const callBack = this._callBack;
    // Cleared before the call, so that a callback which opens this list again doesn't have its new
    // callback wiped.
    this._callBack = null;
    callBack?.();
  }
}
