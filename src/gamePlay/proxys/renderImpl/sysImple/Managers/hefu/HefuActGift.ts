/*
 * Lists point rewards in a window and redraws them from whoever opened it. The caller hands over
 * the rows and a keeper of points and claims; the list is worked out from both at each drawing, so
 * no claim state is stored here. Message 28.12 redraws it, 28.29 closes it.
 */
import type { ActivitySubTpl, Goal } from '#game';
import { claimPlace, ManagerBase, UIStage, UITools } from '#game';
import { hefuzi3UI } from '#views';

/** A row of points to reach. */
export interface HefuGift {
  readonly tpl: ActivitySubTpl;
}

/** Who knows what was claimed, and how many points there are. */
interface PointKeeper {
  readonly smNum: number;
  rwdGot(subID: number): boolean;
}

/** What points bring, above their tab. */
export class HefuActGift extends ManagerBase<hefuzi3UI> {
  private _itemList: readonly HefuGift[] = [];
  private _keeper: PointKeeper | null = null;

  constructor() {
    super(hefuzi3UI);
  }

  protected override initManager(): void {
    this.followOpen({ '28.12': this.renderPanel });
    this.follow({ '28.29': this.closeMe });
  }

  showPanel(items: readonly HefuGift[], master: PointKeeper): void {
    this._itemList = items;
    this._keeper = master;
    // A closed window is drawn by afterOpen instead, so both fields must be set before this.
    if (this.isOpen) this.renderPanel();
    else this.openMe();
  }

  /** Those to claim first, those that were claimed last. */
  get goals(): readonly Goal[] {
    const { _itemList, _keeper } = this;
    const count = _keeper?.smNum ?? 0;
    // With 50 points, a row that needs 50 can be got and one that needs 80 can't. Sorting works on
    // the mapped copy, so the caller's array keeps its order; equal places fall back to subID.
    return _itemList
      .map(({ tpl }) => ({
        tpl,
        count,
        need: tpl.param1,
        canGet: count >= tpl.param1,
        hasGet: !!_keeper?.rwdGot(tpl.subID),
      }))
      .sort((a, b) => claimPlace(a) - claimPlace(b) || a.tpl.subID - b.tpl.subID);
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    UITools.bindListScrollTip(this._ui.lisgRwd, this._ui.imgTipDown, null, true);
  }

  protected override afterOpen(): void {
    this.renderPanel();
  }

  protected override afterClose(): void {
    this._itemList = [];
  }

  renderPanel(): void {
    this._ui.lisgRwd.array = this.goals;
  }
}
