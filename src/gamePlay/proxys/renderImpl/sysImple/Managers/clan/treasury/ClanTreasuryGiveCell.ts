/*
 * Shows one lot that the player can give, with the amount owned and the merit it earns, and sends
 * it off after a question where the item is rare.
 */
import { Box } from '#engine';
import { askBeforeUse, QueryTools, StrTools, SysRef } from '#game';
import type { ClanTreasuryTpl } from './ClanTreasuryTpl';

/** Gear of this quality isn't easily had again. */
const RARE = 4;

/** A lot that the player could put into the treasury. */
export class ClanTreasuryGiveCell extends Box<ClanTreasuryTpl> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnPut.on('click', this, this._put);
  }

  private _put(): void {
    const { item: itemid, treasuryItemCnt: itemnum } = this.dataSource;
    const { baseInfo, equipInfo } = QueryTools.readItemTemplate({ dwBaseId: itemid, dwCount: itemnum });
    // Only equipment counts as rare, from quality 4 up; a prop of quality 5 passes with an empty
    // list of names.
    const isRare = !!equipInfo && baseInfo.quality >= RARE;
    askBeforeUse(isRare ? [baseInfo.name] : [], () => SysRef.sendRpcNotice('6.125', { itemid, itemnum }));
  }

  override set dataSource(lot: ClanTreasuryTpl) {
    super.dataSource = lot;
    // An empty value is stored but not drawn.
    if (!lot) return;
    const item = QueryTools.readItemTemplate({ dwBaseId: lot.item, dwCount: lot.treasuryItemCnt });
    this.nodes.ctn.dataSource = item;
    this.nodes.labName.text = item.baseInfo.name;
    const have = StrTools.getCurrencyStr(lot.spare);
    // A lot without a listed gain shows +0.
    this.nodes.labGain.text = `已有 ${have}　功勋 +${lot.treasuryAcquire[0]?.dwCount ?? 0}`;
  }
}
