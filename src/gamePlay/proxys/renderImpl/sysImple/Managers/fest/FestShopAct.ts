/*
 * Lists the packs on offer that the sub rows name in `param1`, each with the number of times it
 * was bought. List and dot both start from `_packs`, and `rechargechanged` brings both up to date.
 */
import type { ActFrameManager } from '#game';
import { ActivityImpl, packsLeft, RmbTpl, SysRef, UITools } from '#game';
import { huodongzi1UI } from '#views';

/** Paid packs of the festival. */
export class FestShopAct extends ActivityImpl<huodongzi1UI> {
  constructor(type: number, subType: number, master: ActFrameManager) {
    super(type, subType, master, huodongzi1UI);
  }

  protected override initManager(): void {
    super.initManager();
    this.followOpen({
      rechargechanged: () => {
        this.renderPanel();
        this.checkTip();
      },
    });
  }

  protected override initPanel(): void {
    UITools.bindListScrollTip(this._ui.listRwds, this._ui.imgArrow);
  }

  private get _packs(): readonly RmbTpl[] {
    return RmbTpl.onOffer(this._subTpls.map(({ param1 }) => param1));
  }

  /** What is sold out comes last. */
  protected override renderPanel(): void {
    // Being sold out counts as 1 and decides first; `order` only breaks ties. Orders 3 (left), 1
    // (sold out) and 2 (left) come out as 2, 3, 1. A pack without charge data counts as bought 0
    // times.
    this._ui.listRwds.array = this._packs
      .toSorted((a, b) => Number(!packsLeft(a)) - Number(!packsLeft(b)) || a.order - b.order)
      .map((tpl) => ({ tpl, data: { time: SysRef.activityMan.getChargeData(tpl.id)?.boughttimes ?? 0 } }));
  }

  protected override checkTip(): void {
    const isFree = this._packs.some(({ id }) => SysRef.activityMan.getRechargeTip(id));
    this.Master.updateSubActTip(this.MAIN_TYPE, this.SUB_TYPE, false, isFree);
  }
}
