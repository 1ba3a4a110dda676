import type { IconGrid, ItemEntry, PaidReward } from '#game';
import { neighboursOf, RewardBuy } from '#game';
import { RewardBox } from './RewardBox';

const neighbours = neighboursOf<{ readonly peachReward: { reqAll(): void } }>();

/** A tap anywhere on a reached row claims all, or offers the paid side when nothing else is left. */
export class PeachRewardCell extends RewardBox {
  protected override onAwake(): void {
    super.onAwake();
    this.mouseEnabled = true;
    this.on('click', this, this._claim);
  }

  private _claim(): void {
    const { canGet, freeAwardHasGot, pay } = this;
    if (!canGet) return;
    if (!freeAwardHasGot || pay || RewardBuy.getMe().isShut) neighbours.peachReward.reqAll();
    else RewardBuy.getMe().showMe(this.dataSource!.tpl);
  }

  // The row answers taps on what can be claimed.
  protected override setFreeAwardClickFun(icon: IconGrid): void {
    icon.isFun = this.canGet;
    icon.clickFunc(() => {});
  }

  protected override paidReward(item: ItemEntry, place: number): PaidReward {
    return { ...super.paidReward(item, place), otherConfig: this.dataSource!.tpl };
  }
}
