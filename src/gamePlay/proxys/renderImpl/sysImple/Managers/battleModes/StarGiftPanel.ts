/*
 * Fills the reward list of a window from `gifts`, which a subclass supplies, each time it opens
 * and whenever `render` is called.
 */
import type { Button, View } from '#engine';
import { ManagerBase } from '../../ManagerBase';
import { UIStage } from '../../UIStage';

interface GiftsView extends View {
  readonly btnClose: Button;
  readonly listRwd: { array: readonly unknown[] };
}

/** The window of a `<StarGifts>` scene. */
export abstract class StarGiftPanel<V extends GiftsView> extends ManagerBase<V> {
  /** What its rows show. */
  protected abstract get gifts(): readonly unknown[];

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this.render();
  }

  /**
   * Can be called at any time: while closed it does nothing, and `afterOpen` reads `gifts` afresh.
   */
  render(): void {
    if (this.isOpen) this._ui.listRwd.array = this.gifts;
  }
}
