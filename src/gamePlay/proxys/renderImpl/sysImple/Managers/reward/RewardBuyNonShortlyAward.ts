/*
 * Runs a purchase window with a single reward list, the offer's showRwd. showMe has to store offer
 * and question before openMe, since afterOpen draws from the offer and the buy button passes both
 * to sellPass. The content is drawn once per opening.
 */
import { zhanling10UI } from '#views';
import { ManagerBase } from '../../ManagerBase';
import { UIStage } from '../../UIStage';
import { UITools } from '../../UITools';
import { ReChargeTpl } from '../economy/ReChargeTpl';
import { RewardType } from './RewardType';
import type { Offer } from './sellPass';
import { sellPass, showRewards } from './sellPass';

/** Sells the paid side of a pass that gives nothing at once. Idle: all passes have something to show at once. */
export class RewardBuyNonShortlyAward extends ManagerBase<zhanling10UI> {
  private _info: Offer | null = null;
  private _confirm = '';

  constructor() {
    super(zhanling10UI);
  }

  showMe(info: Offer, confirm = ''): void {
    this._info = info;
    this._confirm = confirm;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    const { imgLeftAll, imgRightAll, listAllRwd } = this._ui;
    UITools.bindListScrollTip(listAllRwd, imgRightAll, imgLeftAll, true);
    this._ui.btnBuy.on('click', this, () => this._info && sellPass(this._info, this._confirm, () => this.closeMe()));
  }

  protected override afterOpen(): void {
    const { _info: info, _ui } = this;
    // Without an offer the list and the button stay as they are.
    if (!info) return;
    showRewards(_ui.listAllRwd, info.showRwd);
    _ui.btnBuy.disabled = info.pay ?? RewardType.getBackInfoNpay(info.type);
    // A recharge id without a row gives an empty label.
    _ui.btnBuy.label = ReChargeTpl.queryByID(info.rechargeid)?.name ?? '';
  }

  protected override afterClose(): void {
    // Only the question is dropped here; the offer stays until the next showMe replaces it.
    this._confirm = '';
  }
}
