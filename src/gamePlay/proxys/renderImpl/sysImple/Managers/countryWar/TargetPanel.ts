import { ManagerBase, UIStage } from '#game';
import type { pbCountryWarGuard } from '#netData';
import { guozhanzi7UI } from '#views';

/** Chooses whom of a city's guards to challenge. */
export class TargetPanel extends ManagerBase<guozhanzi7UI> {
  private _guards: readonly pbCountryWarGuard[] = [];

  constructor() {
    super(guozhanzi7UI);
  }

  showMe(guards: readonly pbCountryWarGuard[]): void {
    this._guards = guards;
    this.openMe();
  }

  /** Others were faster, or somebody has come to help. */
  hearOf(guards: readonly pbCountryWarGuard[]): void {
    if (!this.isOpen) return;
    this._guards = guards;
    if (guards.length) this.afterOpen();
    else this.closeMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    this._ui.listTarget.array = [...this._guards];
  }
}
