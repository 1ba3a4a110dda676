import type { ActFrameManager } from '#game';
import { ActivityImpl, ItemTool } from '#game';
import { xinjiangdengluUI } from '#views';
import type { PreCardDay } from './PreCardRwdBox';

/** The new hero is here: each day with a login brings something, and the last one the hero. */
export class CardLoginAct extends ActivityImpl<xinjiangdengluUI> {
  constructor(type: number, subType: number, master: ActFrameManager) {
    super(type, subType, master, xinjiangdengluUI);
  }

  protected override renderPanel(): void {
    this.renderLogin();
  }

  renderLogin(): void {
    this._ui.listRwd.array = this._subTpls.map(
      (tpl, i): PreCardDay => ({
        tpl,
        item: ItemTool.splitAsItem(tpl.rwd0),
        day: i + 1,
        clickRwd: true,
        hasGet: this.isGot(i + 1),
        tip: this.isCanGet(i + 1),
      }),
    );
  }

  protected override checkTip(): void {
    const dot = this._info ? this._info.canAwardBit > 0 : true;
    this.Master.updateSubActTip(this.MAIN_TYPE, this.SUB_TYPE, dot);
  }
}
