import type { View } from '#engine';
import { TipsBase } from '#game';

/** What holds in a season or in one of its weeks: while it is open it turns with them, and goes when there is none. */
export abstract class SeasonTip<V extends View> extends TipsBase<V, null> {
  protected override initManager(): void {
    super.initManager();
    this.followOpen({ '5.1': this._turn });
  }

  private _turn(): void {
    if (this.beforeOpen()) this.refresh();
    else this.closeMe();
  }
}
