import type { PointerInput } from '#engine';
import type { ActFrameManager } from '#game';
import { ActivityImpl, ItemTool, RDBinder } from '#game';
import { nianshou4UI } from '#views';
import type { LuckyDay } from './FuRuiNianShouQianDaoOneDayCell';
import { Dot } from './hubRules';

/** A gift for each day of the festival. */
export class FuRuiNianShouQianDao extends ActivityImpl<nianshou4UI> {
  /** The server alone knows whether a day waits. */
  readonly tip = false;

  constructor(type: number, subType: number, master: ActFrameManager) {
    super(type, subType, master, nianshou4UI);
  }

  protected override mouse_click({ target }: PointerInput): void {
    if (target === this._ui.btnClose) this.Master.openMe();
  }

  protected override renderPanel(): void {
    this._ui.list.array = this.getListArr();
  }

  /** Whoever looks has seen it; the window lights the dot again as long as the server says so. */
  protected override checkTip(): void {
    this.Master.updateSubActTip(this.MAIN_TYPE, this.SUB_TYPE, this.tip);
    RDBinder.sendTip(this.Master, Dot.SIGN_IN, this.tip);
  }

  getListArr(): LuckyDay[] {
    const days = this._subTpls.map((tpl, i) => ({
      tpl,
      index: i + 1,
      item: ItemTool.splitAsItems(tpl.rwd0)[0],
      isCanGet: this.isCanGet(tpl.subID),
      isGot: this.isGot(tpl.subID),
    }));
    const maxIndex = days.filter(({ isCanGet, isGot }) => isCanGet || isGot).length;
    return days.map((day) => ({ ...day, maxIndex }));
  }
}
