import { Box, Label } from '#engine';
import { IconGrid, QueryTools, StrTools, SysRef } from '#game';
import type { ClanTreasuryTpl } from './ClanTreasuryTpl';

/** A lot that the player could put into the treasury. */
export class ClanTreasuryGiveCell extends Box<ClanTreasuryTpl> {
  protected override onAwake(): void {
    super.onAwake();
    this.getChildByName('btnPut')!.on('click', this, () => {
      const { item, treasuryItemCnt } = this.dataSource;
      SysRef.sendRpcNotice('6.125', { itemid: item, itemnum: treasuryItemCnt });
    });
  }

  override set dataSource(lot: ClanTreasuryTpl) {
    super.dataSource = lot;
    if (!lot) return;
    const item = QueryTools.readItemTemplate({ dwBaseId: lot.item, dwCount: lot.treasuryItemCnt });
    this.getChildByName('ctn', IconGrid)!.dataSource = item;
    this.getChildByName('labName', Label)!.text = item.baseInfo.name;
    const have = StrTools.getCurrencyStr(QueryTools.getQuantityOfItems(lot.item).have);
    this.getChildByName('labGain', Label)!.text = `已有 ${have}　功勋 +${lot.treasuryAcquire[0]?.dwCount ?? 0}`;
  }
}
