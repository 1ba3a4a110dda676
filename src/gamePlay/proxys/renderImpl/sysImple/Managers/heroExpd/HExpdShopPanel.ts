import { ItemGetPanel, ManagerBase, QueryTools, SendMsgTools, StrTools, SysRef, UIStage, WealthType } from '#game';
import type { stReturnExpeditionGoods } from '#netData';
import { yuanzheng5UI } from '#views';
import { HeroExpdCmd } from './HeroExpdCmd';
import { StageState } from './marchRules';

/** How the server answers who wants what is gone. */
const SOLD_OUT = 2;

/** A shop on the way: who stands in it can buy. */
export class HExpdShopPanel extends ManagerBase<yuanzheng5UI> {
  private _offer: stReturnExpeditionGoods | null = null;

  constructor() {
    super(yuanzheng5UI);
  }

  protected override initManager(): void {
    this.followOpen({ updateBagWealth: this._showPoints });
    SendMsgTools.addOperMsgHandler(HeroExpdCmd.REQ_BUY_ITEM, (_, code, { items }) => {
      if (code === 0 && items.length) ItemGetPanel.showPanel(items);
    });
  }

  checkShowGoods(offer: stReturnExpeditionGoods): void {
    if (offer.goods.every(({ bBuy }) => bBuy)) {
      // Who comes back to an empty shop hears why it stays shut.
      if (!this.isOpen && SysRef.heroExpdManager.isOpen) SendMsgTools.msgByOper(HeroExpdCmd.REQ_BUY_ITEM, SOLD_OUT);
      this.closeMe();
      return;
    }
    this._offer = offer;
    if (this.isOpen) this._render();
    else if (SysRef.heroExpdManager.isOpen) this.openMe();
  }

  checkCanBuy(): boolean {
    return this._canBeThere && this._isThere;
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    _ui.btnGoto.on('click', this, this._goThere);
    _ui.btnOper.on('click', this, () => {
      this.sendRpcNotice(HeroExpdCmd.REQ_BUY_ITEM, { giveup: true });
      this.closeMe();
    });
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._render();
  }

  private get _canBeThere(): boolean {
    const { pos = 0, subID = 0 } = this._offer ?? {};
    return SysRef.heroExpdManager.checkCanMove2(subID, pos);
  }
  private get _isThere(): boolean {
    const { pos = 0, subID = 0 } = this._offer ?? {};
    return (SysRef.heroExpdManager.getStageData(subID, pos)?.nState ?? StageState.UNTOUCHED) !== StageState.UNTOUCHED;
  }

  private _render(): void {
    const { _canBeThere: canBe, _isThere: isThere, _ui } = this;
    this._showPoints();
    _ui.listGoods.array = [...(this._offer?.goods ?? [])];
    _ui.btnOper.visible = isThere;
    _ui.btnGoto.visible = !isThere;
    _ui.btnOper.disabled = _ui.btnGoto.disabled = !canBe;
  }

  private _showPoints(): void {
    this._ui.labPoints.text = StrTools.getCurrencyStr(QueryTools.getQuantityOfItems(WealthType.HERO_EXPD_POINT).have);
  }

  private _goThere(): void {
    const { pos = 0, subID = 0 } = this._offer ?? {};
    SysRef.heroExpdManager.sendMove2(subID, pos);
    this.sendRpcNotice(HeroExpdCmd.REQ_SHOP_ITEMS, { subID, pos });
  }
}
