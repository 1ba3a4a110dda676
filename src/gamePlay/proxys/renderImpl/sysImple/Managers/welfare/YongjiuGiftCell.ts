/*
 * Shows one gift from its table row and whether it was taken: picture, texts, awards, and below
 * them a priced button, a free one or the mark of a taken gift. The price comes from the recharge
 * table, by the gift's recharge id.
 */
import { Box } from '#engine';
import { EconomySrv, ReChargeTpl } from '#game';
import { PfApi } from '#src/pf/PfApi';
import type { YongjiuGiftTpl } from './YongjiuGiftTpl';

export interface ForeverGift {
  readonly tpl: YongjiuGiftTpl;
  readonly isTaken: boolean;
}

/** A gift that is sold once. */
export class YongjiuGiftCell extends Box<ForeverGift> {
  protected override onAwake(): void {
    super.onAwake();
    for (const node of [this.nodes.btnBuy, this.nodes.btnFree])
      node.on('click', this, () => this.dataSource && EconomySrv.rechargeGoods(this.dataSource.tpl.topUpId));
  }

  override set dataSource(gift: ForeverGift) {
    super.dataSource = gift;
    if (!gift) return;
    const { isTaken, tpl } = gift;
    // A recharge id without a row counts as 0, so that gift shows the free button, not the priced
    // one.
    const money = ReChargeTpl.queryByID(tpl.topUpId)?.needMoney ?? 0;
    this.nodes.titleImg.resID = `${tpl.titleImg}.png`;
    this.nodes.title.text = tpl.title;
    this.nodes.introl.text = tpl.introl;
    this.nodes.listItem.array = tpl.award;
    const buy = this.nodes.btnBuy;
    buy.visible = !isTaken && money > 0;
    buy.priceLabel = PfApi.getMe().rmb2PFMoneyDesc(money);
    this.nodes.btnFree.visible = !isTaken && money === 0;
    this.nodes.acted.visible = isTaken;
  }
}
