/*
 * Shows a window with a title and a list of paid packs that the caller picks by id. The ids and
 * title are kept in fields, and the list is built from them after opening and again on
 * rechargechanged.
 */
import { rmblibaoUI } from '#views';
import { UITools } from '../../../../../../game/orv/render/sysTools/utils/UITools';
import { ManagerBase } from '../../ManagerBase';
import { UIStage } from '../../UIStage';
import { RmbTpl } from '../economy/RmbTpl';

/** Offers a few paid packs, above whatever asks for it. */
export class RMBGiftPanel extends ManagerBase<rmblibaoUI> {
  private _rwds: readonly number[] = [];
  private _title = '';

  constructor() {
    super(rmblibaoUI);
  }

  protected override initManager(): void {
    this.followOpen({ rechargechanged: this.renderPanel });
  }

  /**
   * Both fields must be set before openMe, because afterOpen reads them to fill the window.
   */
  open(rwds: readonly number[], title: string): void {
    this._rwds = rwds;
    this._title = title;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getInstance().setFree(this);
    UITools.bindListScrollTip(this._ui.listGift, this._ui.imgTipDown);
  }

  protected override afterOpen(): void {
    this._ui.labPanelTitle.text = this._title;
    this.renderPanel();
  }

  renderPanel(): void {
    // An id without a template is dropped, so the list has no empty entries.
    this._ui.listGift.array = this._rwds.flatMap((id) => {
      const tpl = RmbTpl.queryByID(id);
      return tpl ? [{ tpl }] : [];
    });
  }
}
