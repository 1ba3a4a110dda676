/*
 * Runs the window that sells a pass's paid side. showMe stores the offer and the question before
 * it opens the window, because afterOpen draws from the offer and the buy button hands both to
 * sellPass. A 13.39 message that arrives meanwhile moves the offer to the pass's current round, or
 * closes the window if that round has no row.
 */
import { timer } from '#engine';
import type { pbWarHornfos } from '#netData';
import type { ItemEntry } from '#src/game/resource/pattern/resource/templates/ItemEntry';
import { zhanling1UI } from '#views';
import { ManagerBase } from '../../ManagerBase';
import { UIStage } from '../../UIStage';
import { UITools } from '../../UITools';
import { ReChargeTpl } from '../economy/ReChargeTpl';
import { RewardTpl } from './RewardTpl';
import { RewardType } from './RewardType';
import type { Offer } from './sellPass';
import { sellPass, showRewards } from './sellPass';

/** Sells the paid side of a pass: what it gives first, and all that there is. */
export class RewardBuy extends ManagerBase<zhanling1UI> {
  private _info: Offer | null = null;
  /** Asked before the purchase. */
  private _confirm = '';

  constructor() {
    super(zhanling1UI);
  }

  override get needsMoney(): boolean {
    return true;
  }

  protected override initManager(): void {
    this.followOpen({ '13.39': this._synced });
  }

  get info(): Offer | null {
    return this._info;
  }

  /** The first paid rewards of the round. */
  get actRwd(): readonly ItemEntry[] {
    // Looks the round up again by type and grade, so the rewards come from its first row even when
    // the offer is a later one. Without offer or row the list is empty.
    const { _info: info } = this;
    return (info && RewardTpl.queryByTypeAndGrade(info.type, info.grade)?.rmb) ?? [];
  }

  showMe(info: Offer, confirm = ''): void {
    this._info = info;
    this._confirm = confirm;
    this.openMe();
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    UITools.bindListScrollTip(_ui.listRwd, _ui.imgRight, _ui.imgLeft, true);
    UITools.bindListScrollTip(_ui.listAllRwd, _ui.imgRightAll, _ui.imgLeftAll, true);
    // Reads the fields at the click, so this one listener serves later offers too.
    _ui.btnBuy.on('click', this, () => this._info && sellPass(this._info, this._confirm, () => this.closeMe()));
  }

  protected override afterOpen(): void {
    this._refresh();
  }

  /** Nobody pays for a round that is over. */
  private _synced({ info: passes }: pbWarHornfos): void {
    const { _info: info } = this;
    const state = passes.find(({ type }) => type === info?.type);
    // An offer of grade 2 meets a state with step 3: the first row of round 3 replaces it. A pass
    // that the message lacks leaves the offer alone.
    if (info && state && state.step !== info.grade) {
      this._info = RewardTpl.queryByTypeAndGrade(state.type, state.step);
      if (!this._info) this.closeMe();
    }
    // After all passes have heard it.
    timer.callLater(this, this._refresh);
  }

  private _refresh(): void {
    // The delayed call from _synced can arrive after the window has closed.
    if (!this.isOpen) return;
    const { _info: info, _ui } = this;
    if (!info) return;
    showRewards(_ui.listRwd, this.actRwd);
    showRewards(_ui.listAllRwd, info.showRwd);
    // A pay of false on the offer counts as an answer; only null or undefined falls back to
    // RewardType.
    _ui.btnBuy.disabled = info.pay ?? RewardType.getBackInfoNpay(info.type);
    _ui.btnBuy.label = ReChargeTpl.queryByID(info.rechargeid)?.name ?? '';
  }

  protected override afterClose(): void {
    this._confirm = '';
  }
}
