/*
 * Draws a row for two passes and finds the right track by the type of the row's template. A claim
 * depends on that track: without a grade it opens the chooser, with an unlocked grade it shows a
 * message, and only a locked grade reaches the base class and the server.
 */
import type { Sprite } from '#engine';
import type { ItemEntry, PaidReward } from '#game';
import { neighboursOf, RDBinder, RewardBaseAwardCell, RewardType, SendMsgTools } from '#game';

/** What a row asks of its track. */
interface Track {
  readonly grade: number;
  readonly hasLock: boolean;
  openChoose(): void;
  getRwdTipType(order: number): number;
  getAwardRedType(order: number): number;
}
const tracks = neighboursOf<{ readonly optionReward: Track; readonly fashionReward: Track }>();

const LOCK_FIRST = 2160; // 请先选定并锁定奖励

/** A row of a pass where the player chooses: the grand reward is open until then. */
export class OpRewardCell extends RewardBaseAwardCell {
  /** The row whose dot the mark shows. */
  private _order = -1;

  private get _track(): Track {
    return this.dataSource!.tpl.type === RewardType.OP_REWARD ? tracks.optionReward : tracks.fashionReward;
  }

  protected override setFreeAward(): void {
    super.setFreeAward();
    const dot: Sprite | null = this.part('imgTip');
    const { order } = this.dataSource!.tpl;
    // Drawing the same row again keeps its binding; -1 stands for no row bound yet.
    if (!dot || order === this._order) return;
    if (this._order >= 0) RDBinder.releaseRD(dot, this._track.getAwardRedType(this._order));
    RDBinder.bindRD(dot, this._track.getRwdTipType(order));
    this._order = order;
  }

  protected override paidReward(item: ItemEntry, place: number): PaidReward {
    // Only the first paid item of the round's first row is grand. With grade 0 that item gets
    // hasChoose false, while the item at place 1 gets true.
    const isGrand = !this.dataSource!.preTpl && place === 0;
    return { ...super.paidReward(item, place), hasChoose: !isGrand || this._track.grade > 0 };
  }

  protected override claim(): void {
    const { grade, hasLock } = this._track;
    if (!grade) this._track.openChoose();
    else if (!hasLock) SendMsgTools.messageLocalText(LOCK_FIRST);
    else super.claim();
  }
}
