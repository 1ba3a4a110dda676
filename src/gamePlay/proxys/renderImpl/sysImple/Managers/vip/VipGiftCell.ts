import { Box, Button, Label, List } from '#engine';
import { StrTools, SysRef } from '#game';
import type { VipGiftTpl } from './VipGiftTpl';

interface VipGift {
  readonly tpl: VipGiftTpl;
  readonly canGet: boolean;
  readonly hasGet: boolean;
}

const BOUGHT = 368; // 已购买

/** A gift of a VIP level. */
export class VipGiftCell extends Box<VipGift> {
  protected override onAwake(): void {
    super.onAwake();
    this.getChildByName('done')!.on('click', this, () => {
      if (this.dataSource) SysRef.purchases.send('13.30', { index: this.dataSource.tpl.id });
    });
  }

  override set dataSource(gift: VipGift) {
    super.dataSource = gift;
    if (!gift) return;
    const { canGet, hasGet, tpl } = gift;
    const button = this.getChildByName('done', Button)!;
    const coin = button.getChildByName('coin')!;
    this.getChildByName('desc', Label)!.text = `${StrTools.getVIPStr(tpl.vip)} · ${tpl.name}`;
    this.getChildByName('rwds', List)!.array = tpl.rwds;
    this.getChildByName('orig', Label)!.text = hasGet ? '' : `原价 ${tpl.orig}`;
    coin.getChildByName('money', Label)!.text = `${tpl.money}`;
    coin.visible = !hasGet;
    button.disabled = hasGet;
    button.label = hasGet ? StrTools.getLocalText(BOUGHT) : '';
    button.getChildByName('tip')!.visible = canGet && !hasGet;
  }
}
