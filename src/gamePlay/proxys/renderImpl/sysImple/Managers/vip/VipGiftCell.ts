/*
 * Turns a gift and its two flags into the look of a row. Once bought, the price and the original
 * price go, and the disabled button says so instead.
 */
import { Box } from '#engine';
import { StrTools, SysRef, Texts } from '#game';
import type { VipGiftTpl } from './VipGiftTpl';

/**
 * The flags are independent: a bought gift may still have `canGet` true, as VipGiftManager checks
 * level and currency there, not ownership. The hint on the button therefore tests both.
 */
interface VipGift {
  readonly tpl: VipGiftTpl;
  readonly canGet: boolean;
  readonly hasGet: boolean;
}

/** A gift of a VIP level. */
export class VipGiftCell extends Box<VipGift> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.done.on('click', this, () => {
      if (this.dataSource) SysRef.sendRpcNotice('13.30', { index: this.dataSource.tpl.id });
    });
  }

  override set dataSource(gift: VipGift) {
    super.dataSource = gift;
    if (!gift) return;
    const { canGet, hasGet, tpl } = gift;
    const button = this.nodes.done;
    const coin = button.nodes.coin;
    this.nodes.desc.text = `${StrTools.getVIPStr(tpl.vip)} · ${tpl.name}`;
    this.nodes.rwds.array = tpl.rwds;
    this.nodes.orig.text = hasGet ? '' : `原价 ${tpl.orig}`;
    coin.nodes.money.text = `${tpl.money}`;
    coin.visible = !hasGet;
    button.disabled = hasGet;
    button.label = hasGet ? StrTools.getLocalText(Texts.BOUGHT) : '';
    button.nodes.tip.visible = canGet && !hasGet;
  }
}
