import { Box } from '#engine';
import { ReChargeTpl, StrTools } from '#game';
import { PfApi } from '#src/pf/PfApi';
import type { FanPaiTpl } from './FanPaiTpl';

/** One of the cards on the table. */
export interface SoldCard {
  readonly tpl: FanPaiTpl;
  readonly isBought: boolean;
  readonly isTurned: boolean;
  readonly man: { turn(tpl: FanPaiTpl): void; buy(tpl: FanPaiTpl): void };
}

const TENTHS = 10;
const OFF = 67616001; // [0]折

/** Face down until the player turns it; then it can be bought. */
export class HeroSellCell extends Box<SoldCard> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.back.on('click', this, () => this.dataSource?.man.turn(this.dataSource.tpl));
    for (const node of [this.nodes.btnMoney, this.nodes.btnCoin])
      node.on('click', this, () => this.dataSource?.man.buy(this.dataSource.tpl));
  }

  override set dataSource(card: SoldCard) {
    super.dataSource = card;
    if (!card) return;
    const { isBought, isTurned, tpl } = card;
    const isOpen = isTurned || isBought;
    this.nodes.back.visible = !isOpen;
    this.nodes.rare.visible = isOpen && tpl.isRare !== 0;
    this.nodes.ctn.dataSource = tpl.item;
    const discount = this.nodes.discount;
    discount.text = StrTools.toStr(OFF, [tpl.discount]);
    discount.visible = isOpen && tpl.discount > 0 && tpl.discount < TENTHS;
    const money = this.nodes.btnMoney;
    money.visible = isOpen && !isBought && tpl.rechargeID > 0;
    money.priceLabel = PfApi.getMe().rmb2PFMoneyDesc(ReChargeTpl.queryByID(tpl.rechargeID)?.needMoney ?? 0);
    const coin = this.nodes.btnCoin;
    coin.visible = isOpen && !isBought && tpl.rechargeID === 0;
    coin.label = `${tpl.price.dwCount}`;
    this.nodes.acted.visible = isBought;
  }
}
