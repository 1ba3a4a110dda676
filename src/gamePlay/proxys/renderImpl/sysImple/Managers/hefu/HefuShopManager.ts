import type { ActFrameManager } from '#game';
import { ActivityImpl, packsLeft, packsOf, ReChargeTpl, SysRef, UITools } from '#game';
import { huodongzi1UI } from '#views';

/** Packs of both shops. */
export class HefuShopManager extends ActivityImpl<huodongzi1UI> {
  constructor(type: number, subType: number, master: ActFrameManager) {
    super(type, subType, master, huodongzi1UI);
  }

  protected override initManager(): void {
    super.initManager();
    this.followOpen({ rechargechanged: this.afterOpen });
  }

  protected override initPanel(): void {
    super.initPanel();
    UITools.bindListScrollTip(this._ui.listRwds, this._ui.imgArrow, null, true);
  }

  /** What is sold out comes last. */
  get wares() {
    return packsOf(this._subTpls)
      .map((tpl) => ({
        tpl,
        price: ReChargeTpl.queryByID(tpl.id)?.name ?? '',
        count: packsLeft(tpl),
        data: { time: SysRef.activityMan.getChargeData(tpl.id)?.boughttimes ?? 0 },
      }))
      .sort((a, b) => Number(!a.count) - Number(!b.count) || a.tpl.id - b.tpl.id);
  }

  protected override renderPanel(): void {
    this._ui.listRwds.array = this.wares;
  }

  protected override checkTip(): void {
    const isFree = this.wares.some(({ tpl }) => SysRef.activityMan.getRechargeTip(tpl.id));
    this.Master.updateSubActTip(this.MAIN_TYPE, this.SUB_TYPE, false, isFree);
  }
}
