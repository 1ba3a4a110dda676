/*
 * Draws a treasury ware with its stock in lots, and opens the tip when it is asked for.
 */
import { StrTools, WareCell } from '#game';
import type { TreasuryWare } from './ClanTreasuryManager';
import { ClanTreasuryTip } from './ClanTreasuryTip';

const STOCK = 1747; // 库存：&0&

/** A lot of the guild's treasury. */
export class ClanTreasuryItemCell extends WareCell<TreasuryWare> {
  override set dataSource(ware: TreasuryWare) {
    super.dataSource = ware;
    // `limit` is at least 1 even when nothing is left, so `bought` has to decide whether 0 is
    // shown.
    if (ware) this.nodes.labNote.text = StrTools.getLocalText(STOCK, [ware.bought ? 0 : ware.limit]);
  }

  protected override ask(ware: TreasuryWare): void {
    ClanTreasuryTip.getMe().open(ware);
  }
}
