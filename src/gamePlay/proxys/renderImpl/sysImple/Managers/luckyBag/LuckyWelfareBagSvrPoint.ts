import type { ActFrameManager } from '#game';
import { ActivityImpl, UITools } from '#game';
import { fudai3UI } from '#views';
import type { PointReward } from './LuckyWelfareBagSvrPointBox';

/** What everybody gets for the bags that all have opened together, if they have paid something themselves. */
export class LuckyWelfareBagSvrPoint extends ActivityImpl<fudai3UI> {
  constructor(type: number, subType: number, master: ActFrameManager) {
    super(type, subType, master, fudai3UI);
  }

  protected override initPanel(): void {
    super.initPanel();
    UITools.bindListScrollTip(this._ui.lisgRwd, this._ui.imgArrow, null, true);
  }

  /** What was taken comes last. */
  private get _showList(): readonly PointReward[] {
    const rewards = this._subTpls.map((tpl) => ({
      tpl,
      subType: this.SUB_TYPE,
      canGet: this.isCanGet(tpl.subID),
      hasGet: this.isGot(tpl.subID),
    }));
    return rewards.sort((a, b) => Number(a.hasGet) - Number(b.hasGet) || a.tpl.id - b.tpl.id);
  }

  protected override renderPanel(): void {
    this._ui.lisgRwd.array = this._showList;
  }

  /** The points have changed. */
  refresh(): void {
    if (this.isOpen) this.renderPanel();
  }
}
