import { Box, Label, List, Picture } from '#engine';
import { EconomySrv, ItemTool, PriceButton, SendMsgTools, StrTools, SysRef, TimerServer } from '#game';
import type { FashionOffer } from './FashionOffer';
import { FashionPrevPanel } from './FashionPrevPanel';

const SOLD_OUT = 574; // 已售罄
const OVER = 2428; // 本次特卖已结束

/** A hero in a new robe, with the price of it. */
export class FashionShopCell extends Box<FashionOffer> {
  protected override onAwake(): void {
    super.onAwake();
    this.getChildByName('btnBuy')!.on('click', this, this._buy);
    this.getChildByName('imgBg')!.on('click', this, () => {
      if (this.dataSource) FashionPrevPanel.getMe().showFashion(this.dataSource);
    });
  }

  override set dataSource(offer: FashionOffer) {
    super.dataSource = offer;
    if (!offer) return;
    const { itemTpl, tpl } = offer;
    this.getChildByName('imgBg', Picture)!.skin = `ui/banner/${tpl.bgRes}`;
    this.getChildByName('lblFashionName', Label)!.text = itemTpl.name;
    this.getChildByName('listRwd', List)!.array = ItemTool.splitAsItems(tpl.rwd);
    this.updateT();
  }

  /** What changes with time. */
  updateT(): void {
    const { dataSource: offer } = this;
    if (!offer) return;
    const { ins, rechargeTpl, tpl } = offer;
    const { fashionShopManager: shop } = SysRef;
    const isSold = tpl.limitT === -1 || ins.buys < tpl.limitT;
    const button = this.getChildByName('btnBuy', PriceButton)!;
    button.disabled = !isSold;
    button.priceLabel = isSold ? rechargeTpl.name : StrTools.getLocalText(SOLD_OUT);
    const discount = shop.getDiscRestT(offer);
    const rest = discount > 0 ? discount : shop.getRestT(offer);
    const badge = this.getChildByName('boxDiscnt')!;
    badge.visible = isSold && discount > 0;
    badge.getChildByName('labDiscnt', Label)!.text = tpl.discnt;
    this.getChildByName('labRest', Label)!.text =
      isSold && rest > 0 ? `${discount > 0 ? '优惠' : '特卖'}还剩 ${TimerServer.getDownStrBySec2(rest * 1000)}` : '';
  }

  private _buy(): void {
    const { dataSource: offer } = this;
    if (!offer) return;
    const { discDuraT, discGoodsID, duraT, origGoodsID } = offer.tpl;
    const { fashionShopManager: shop } = SysRef;
    if (discDuraT && shop.getDiscRestT(offer) > 0) EconomySrv.rechargeGoods(discGoodsID);
    else if (!duraT || shop.getRestT(offer) > 0) EconomySrv.rechargeGoods(origGoodsID);
    else SendMsgTools.messageLocalText(OVER);
  }
}
