/*
 * Draws a pack with its name, description and items, and starts its payment. The setter fills the
 * nodes from the data, and the click looks the goods up again by the same rechargeId.
 */
import type { Button } from '#engine';
import { Box } from '#engine';
import { EconomySrv, ReChargeTpl, StrTools, Texts } from '#game';
import { missingGoods } from './missingGoods';
import type { QQGiftTpl } from './QQGiftTpl';

const GAP = 12;

export type QQGift = Pick<QQGiftTpl, 'name' | 'desc' | 'prize' | 'rechargeId'> & { readonly hasGet: boolean };

/** A pack that only this host sells. */
export class QQGiftBox extends Box<QQGift> {
  protected override onAwake(): void {
    super.onAwake();
    this._button.on('click', this, this._buy);
  }

  override set dataSource(gift: QQGift) {
    super.dataSource = gift;
    if (!gift) return;
    const { desc, hasGet, name, prize, rechargeId } = gift;
    const words = this.nodes.labReqDesc;
    const title = this.nodes.labName;
    title.text = `【${name}】`;
    words.innerHTML = StrTools.formatHTML(desc);
    // The title's text has to be set before this, because its shown width decides where the words
    // begin: a title at 20 that is 100 wide puts them at 132.
    words.x = title.x + title.shownWidth + GAP;
    this.nodes.listItem.array = prize;
    this._button.disabled = hasGet;
    this._button.label = hasGet ? StrTools.getLocalText(Texts.BOUGHT) : (ReChargeTpl.queryByID(rechargeId)?.name ?? '');
  }

  private _buy(): void {
    const { rechargeId } = this.dataSource;
    const goods = ReChargeTpl.queryByID(rechargeId);
    // Goods that the table does not know are reported instead of going to payment.
    if (goods) EconomySrv.gotoPrepay(goods);
    else missingGoods('QQGiftBox.onClick', 'rechargeId', rechargeId);
  }

  private get _button(): Button {
    return this.nodes.btnOper;
  }
}
