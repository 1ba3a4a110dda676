/*
 * Shows how far the player is from the next gift for ringing the bell, and opens the list of all
 * gifts. That list gets this tab along with the rows, so it asks here for the count and for what
 * was claimed. Each redraw also refreshes the list while it is open.
 */
import type { ActFrameManager } from '#game';
import { ActivityImpl, GameAction, ItemTool } from '#game';
import { huodongzi2UI } from '#views';
import { FestSmRwdPanel } from './FestSmRwdPanel';

const TO_BELL = 1026;

/** Whoever rings the bell during the festival gets gifts for it. */
export class FestSummonAct extends ActivityImpl<huodongzi2UI> {
  constructor(type: number, subType: number, master: ActFrameManager) {
    super(type, subType, master, huodongzi2UI);
  }

  /** How often the player has rung. */
  get smNum(): number {
    // Every row has a value of its own, and the highest counts: 3, 5 and 5 give 5. The 0 keeps an
    // empty list from giving -Infinity.
    return Math.max(0, ...this._subTpls.map(({ subID }) => this.getOavalue(subID)));
  }

  rwdGot(subID: number): boolean {
    return this.isGot(subID);
  }

  protected override initPanel(): void {
    const { btnRing, imgItem } = this._ui;
    btnRing.on('click', this, () => GameAction.doAction(TO_BELL));
    imgItem.on('click', this, this._showGoals);
  }

  protected override renderPanel(): void {
    const { iconTarget, labCount, labPro } = this._ui;
    // The first unclaimed gift is shown; once all are claimed, the last one stays.
    const next = this._subTpls.find(({ subID }) => !this.isGot(subID)) ?? this._subTpls.at(-1);
    if (!next) return;
    [iconTarget.dataSource] = ItemTool.splitAsItems(next.rwd0);
    labPro.text = `${this.smNum}/${next.param1}`;
    labCount.text = `${this.smNum}`;
    if (FestSmRwdPanel.getMe().isOpen) this._showGoals();
  }

  protected override checkTip(): void {
    const waits = this._subTpls.some(({ subID }) => this.isCanGet(subID));
    if (this.isOpen) this._ui.imgTip.visible = waits;
    this.Master.updateSubActTip(this.MAIN_TYPE, this.SUB_TYPE, waits);
  }

  private _showGoals(): void {
    FestSmRwdPanel.getMe().showRwds(
      this._subTpls.map((tpl) => ({ tpl, man: this })),
      this,
    );
  }
}
