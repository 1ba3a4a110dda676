import { ManagerBase, MyLogicData, RDBinder, SendMsgTools, SysRef } from '#game';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import { viplibaoUI } from '#views';
import { VipGiftTpl } from './VipGiftTpl';

declare module '#game' {
  interface LocalNotices {
    /** Another VIP gift is bought. */
    vipGiftsChanged: null;
  }
}

/** Red dots of the city's button, its frame and the tab. */
const Dot = { CITY: 303, FRAME: 3, TAB: 305 } as const;
const BOUGHT = 1;
/** Gifts of higher levels show from one level below. */
const ALWAYS_SHOWN = 10;

/** Packs that VIP levels may buy with premium currency, each once. */
export class VipGiftManager extends ManagerBase<viplibaoUI> {
  /** Bits by gift. */
  private _log = 0;

  constructor() {
    super(viplibaoUI);
  }

  protected override initManager(): void {
    this.follow({
      '13.31': ({ vipgiftlog }) => this._updateLog(Number(vipgiftlog)),
      vipLevChange: this.checkTip,
      updateBagWealth: this.checkTip,
      funcConditionInited: this.checkTip,
    });
    this.followOpen({
      vipGiftsChanged: this.renderPanel,
      vipLevChange: this.renderPanel,
      updateBagWealth: this.renderPanel,
    });
    SendMsgTools.addOperMsgHandler('13.30', (_, code, { nParam1 }) => {
      if (code === BOUGHT) this._updateLog(Number(nParam1));
    });
  }

  isBought(gift: VipGiftTpl): boolean {
    return gift.isBought(this._log);
  }

  canBuy(gift: VipGiftTpl): boolean {
    return MyLogicData.VipLev >= gift.vip && MyLogicData.MyYB >= gift.money;
  }

  /** Whether there is one to buy now. */
  get hasOffer(): boolean {
    return this._tpls.some((gift) => this.canBuy(gift) && !this.isBought(gift));
  }

  protected override afterOpen(): void {
    this.renderPanel();
  }

  renderPanel(): void {
    const shown = this._tpls.filter(({ vip }) => vip <= ALWAYS_SHOWN || MyLogicData.VipLev >= vip - 1);
    this._ui.listRwds.array = shown
      .map((tpl) => ({ tpl, canGet: this.canBuy(tpl), hasGet: this.isBought(tpl) }))
      .sort((a, b) => Number(a.hasGet) - Number(b.hasGet) || a.tpl.id - b.tpl.id);
  }

  checkTip(): void {
    const { hasOffer } = this;
    RDBinder.invite(this, Dot.CITY, hasOffer && !GameArgs.vip2Mini());
    for (const dot of [Dot.FRAME, Dot.TAB]) RDBinder.invite(this, dot, hasOffer);
  }

  /** Those for money have their place among the VIP levels. */
  private get _tpls(): readonly VipGiftTpl[] {
    return VipGiftTpl.queryByType(VipGiftTpl.GIFT_TYPE.yb);
  }

  private _updateLog(log: number): void {
    this._log = log;
    this.checkTip();
    SysRef.sendCall('vipGiftsChanged', null);
  }
}
