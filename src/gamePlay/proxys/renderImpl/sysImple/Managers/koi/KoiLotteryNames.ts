/*
 * Keeps a list of days with their places and shows it in a dialog. Opening it works out all rows
 * from the log first, then either redraws the open dialog or opens it, after which the present day
 * is brought into view.
 */
import { ManagerBase, UIStage, UITools } from '#game';
import type { stLuckyFishLog } from '#netData';
import { jinlizi1UI } from '#views';
import { placesFor, winnersFor } from './koiRules';

/** Who won on which day. */
export class KoiLotteryNames extends ManagerBase<jinlizi1UI> {
  private _days: readonly { readonly round: number; readonly places: ReturnType<typeof placesFor> }[] = [];
  private _now = 0;

  constructor() {
    super(jinlizi1UI);
  }

  /** `round` is the present day, from 0 on. */
  open(totalBuy: number, round: number, days: number, log: readonly stLuckyFishLog[]): void {
    this._now = round;
    this._days = Array.from({ length: days }, (_, i) => {
      const winners = log[i]?.info ?? [];
      // Only the present day counts purchases: 130 of them open two places. Other days open as
      // many as they have winners, and at least one.
      const open = i === round ? winnersFor(totalBuy) : winners.length || 1;
      return { round: i + 1, places: placesFor(winners, open) };
    });
    // An open list is only redrawn, so it doesn't jump back to the present day.
    if (this.isOpen) this._render();
    else this.openMe();
  }

  protected override initManager(): void {
    this.follow({ '28.29': this.closeMe });
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    this._render();
    UITools.reveal(this._ui.listRound, this._now);
  }

  private _render(): void {
    this._ui.listRound.array = this._days;
  }
}
