/*
 * Shows the shelf of an event in a panel of its own, with title, coins and remaining time. The
 * wares are built from the rows and the last info at each read, so the list and `hasOffer` go by
 * the same data.
 */
import { duihuan1UI } from '#views';
import { canPay, isSoldOut } from '../ware/Ware';
import type { ActFrameManager } from './ActFrameManager';
import { ActivityImpl } from './ActivityImpl';
import type { EventWare } from './EventWare';
import { keywordWares, showCoins } from './keywordWares';
import { RestTime } from './RestTime';

/** The shelf of an event by itself, above its window. */
export abstract class FloatingShop extends ActivityImpl<duihuan1UI> {
  private readonly _rest = new RestTime();

  constructor(type: number, subType: number, master: ActFrameManager) {
    super(type, subType, master, duihuan1UI);
  }

  protected override initManager(): void {
    super.initManager();
    // Redraws the whole panel, list included, not just the coins.
    this.followOpen({ updateBagWealth: this.renderPanel });
  }

  /** What can be had, by the last answer; `关键字4` says in which order. */
  get wares(): readonly EventWare[] {
    // A `param4` of 1 stands before 2; wares with equal numbers keep the order in which
    // `keywordWares` gave them.
    return keywordWares(this._subTpls, this._info).sort((a, b) => a.tpl.param4 - b.tpl.param4);
  }
  get hasOffer(): boolean {
    return this.wares.some((ware) => !isSoldOut(ware) && canPay(ware));
  }

  /**
   * Ends the countdown that `renderTime` started on `labTime`.
   */
  protected override afterClose(): void {
    this._rest.stop();
  }

  protected override renderPanel(): void {
    const { wares, _ui } = this;
    _ui.labTitle.text = this.title;
    _ui.listItem.array = wares;
    showCoins(_ui, wares[0]?.cost.type);
  }

  protected override renderTime(): void {
    this._rest.show(this._ui.labTime, this.restTime);
  }
}
