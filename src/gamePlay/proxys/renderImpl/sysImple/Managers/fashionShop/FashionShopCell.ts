/*
 * Draws one offer of the skin shop and starts its purchase. Setting `dataSource` fills in what
 * stays the same, then `updateT` sets the button, the price and the countdown; the shop's tick
 * calls `updateT` again as time runs. A tap on the picture opens the try-on panel.
 */
import { Box } from '#engine';
import { EconomySrv, ItemTool, SendMsgTools, StrTools, SysRef, Texts, TimerServer } from '#game';
import type { FashionOffer } from './FashionOffer';
import { FashionPrevPanel } from './FashionPrevPanel';

const OVER = 2428; // 本次特卖已结束

/** A hero in a new robe, with the price of it. */
export class FashionShopCell extends Box<FashionOffer> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnBuy.on('click', this, this._buy);
    this.nodes.imgBg.on('click', this, () => {
      if (this.dataSource) FashionPrevPanel.getMe().showFashion(this.dataSource);
    });
  }

  override set dataSource(offer: FashionOffer) {
    super.dataSource = offer;
    if (!offer) return;
    const { itemTpl, tpl } = offer;
    this.nodes.imgBg.skin = `ui/banner/${tpl.bgRes}`;
    this.nodes.lblFashionName.text = itemTpl.name;
    this.nodes.listRwd.array = ItemTool.splitAsItems(tpl.rwd);
    this.updateT();
  }

  /** What changes with time. */
  updateT(): void {
    const { dataSource: offer } = this;
    if (!offer) return;
    const { ins, isOwned, rechargeTpl, tpl } = offer;
    const { fashionShopManager: shop } = SysRef;
    // A limit of -1 has no end. With a limit of 1, the first purchase makes `ins.buys` 1, and 1 <
    // 1 turns the button off.
    const isSold = !isOwned && (tpl.limitT === -1 || ins.buys < tpl.limitT);
    const button = this.nodes.btnBuy;
    button.disabled = !isSold;
    button.priceLabel = isSold ? rechargeTpl.name : StrTools.getLocalText(isOwned ? Texts.OWNED : Texts.SOLD_OUT);
    const discount = shop.getDiscRestT(offer);
    // The end of a discount is shown before the end of the sale. A skin that is sold all week has
    // 0 for both once its discount is over, and then the line stays empty.
    const rest = discount > 0 ? discount : shop.getRestT(offer);
    const badge = this.nodes.boxDiscnt;
    badge.visible = isSold && discount > 0;
    badge.nodes.labDiscnt.text = tpl.discnt;
    this.nodes.labRest.text =
      isSold && rest > 0 ? `${discount > 0 ? '优惠' : '特卖'}还剩 ${TimerServer.getDownStrBySec2(rest * 1000)}` : '';
  }

  private _buy(): void {
    const { dataSource: offer } = this;
    if (!offer) return;
    const { discDuraT, discGoodsID, duraT, origGoodsID } = offer.tpl;
    const { fashionShopManager: shop } = SysRef;
    // The time is read again at the tap, so the price holds for this moment and not for the last
    // tick. A `duraT` of 0 has no end and goes on to the full price; a sale that is over brings
    // just the message.
    if (discDuraT && shop.getDiscRestT(offer) > 0) EconomySrv.rechargeGoods(discGoodsID);
    else if (!duraT || shop.getRestT(offer) > 0) EconomySrv.rechargeGoods(origGoodsID);
    else SendMsgTools.messageLocalText(OVER);
  }
}
