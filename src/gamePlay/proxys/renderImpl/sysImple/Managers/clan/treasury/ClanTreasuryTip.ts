/*
 * Lets the player choose a number of lots and asks for that many items with '6.126': three lots of
 * five make 15.
 */
import { BuyTip } from '#game';
import type { TreasuryWare } from './ClanTreasuryManager';

/** Asks how many lots to take out. */
export class ClanTreasuryTip extends BuyTip<TreasuryWare> {
  protected override initManager(): void {
    super.initManager();
    this.followOpen({ '6.1': this.closeMe });
  }

  protected override buy({ entry, item }: TreasuryWare, lots: number): void {
    this.sendRpcNotice('6.126', { itemid: entry.dwBaseId, itemnum: lots * Number(item.dwCount) });
  }
}
