import { Box, Button, Label, List } from '#engine';
import { EconomySrv, EditorImg, PriceButton, ReChargeTpl } from '#game';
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
    for (const name of ['btnBuy', 'btnFree'])
      this.getChildByName(name)!.on('click', this, () => {
        const goods = ReChargeTpl.queryByID(this.dataSource?.tpl.rechargeId ?? 0);
        if (goods) EconomySrv.gotoPrepay(goods);
      });
  }

  override set dataSource(gift: ForeverGift) {
    super.dataSource = gift;
    if (!gift) return;
    const { isTaken, tpl } = gift;
    const money = ReChargeTpl.queryByID(tpl.rechargeId)?.needMoney ?? 0;
    this.getChildByName('titleImg', EditorImg)!.resID = `${tpl.titleImg}.png`;
    this.getChildByName('title', Label)!.text = tpl.title;
    this.getChildByName('introl', Label)!.text = tpl.introl;
    this.getChildByName('listItem', List)!.array = tpl.award;
    const buy = this.getChildByName('btnBuy', PriceButton)!;
    buy.visible = !isTaken && money > 0;
    buy.priceLabel = PfApi.getMe().rmb2PFMoneyDesc(money);
    this.getChildByName('btnFree', Button)!.visible = !isTaken && money === 0;
    this.getChildByName('acted')!.visible = isTaken;
  }
}
