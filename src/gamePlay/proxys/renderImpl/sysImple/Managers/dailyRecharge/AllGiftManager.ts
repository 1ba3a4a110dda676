/*
 * Joins the rows of one activity into articles and their tiers, draws them as a list and lights
 * the tab's dot. Both the list and the dot go through the gifts getter, which computes everything
 * afresh from the rows and the current counts.
 */
import type { ActFrameManager, ActivitySubTpl } from '#game';
import { ActivityImpl, canClaim } from '#game';
import { quanminlibaoUI } from '#views';
import type { AllGift } from './AllGiftBox';

const GOODS = 1;

/** Things for sale whose purchases bring further gifts. */
export class AllGiftManager extends ActivityImpl<quanminlibaoUI> {
  constructor(type: number, subType: number, master: ActFrameManager) {
    super(type, subType, master, quanminlibaoUI);
  }

  override get needsMoney(): boolean {
    return true;
  }

  get gifts(): readonly AllGift[] {
    const goods = this._subTpls.filter(({ type }) => type === GOODS);
    return goods.map((tpl) => {
      // Never below zero: a limit of 2 with 3 bought leaves 0, which also marks it as sold out.
      const count = Math.max(0, tpl.param2 - this.getOavalue(tpl.subID));
      // A tier names its article by carrying the article's param1 in its own param5.
      const tiers = this._subTpls.filter(({ param5, type }) => type !== GOODS && param5 === tpl.param1);
      return { rmbGift: { tpl, count, hasGet: !count }, gift: tiers.map((tier) => this._tierOf(tier)) };
    });
  }

  private _tierOf(tpl: ActivitySubTpl) {
    const { param1: need, subID } = tpl;
    return {
      tpl,
      need,
      count: this.getOavalue(subID),
      canGet: this.isCanGet(subID),
      hasGet: this.isGot(subID),
    };
  }

  protected override renderPanel(): void {
    this._ui.listGift.array = this.gifts;
  }

  protected override checkTip(): void {
    // Only a tier waiting to be claimed lights the dot; an article that can still be bought does
    // not.
    const waits = this.gifts.some(({ gift }) => gift.some(canClaim));
    this.Master.updateSubActTip(this.MAIN_TYPE, this.SUB_TYPE, waits);
  }
}
