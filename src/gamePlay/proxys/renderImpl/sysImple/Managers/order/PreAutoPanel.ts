/*
 * Remembers a yes: once confirmed, or told so through `confirm`, the question counts as selected.
 * A confirmation sets that flag first and then hands the index to the order manager.
 */
import { SysRef } from '#game';
import { AutoQuestion } from './AutoQuestion';

/** Asks before good orders are lost by it. */
export class PreAutoPanel extends AutoQuestion {
  protected override readonly text = 1193;
  private _confirmed = false;

  override get selected(): boolean {
    return this._confirmed || super.selected;
  }

  set confirm(isConfirmed: boolean) {
    this._confirmed = isConfirmed;
  }

  protected override confirmed(index: number): void {
    this._confirmed = true;
    SysRef.orderManager.reqOper(index);
  }
}
