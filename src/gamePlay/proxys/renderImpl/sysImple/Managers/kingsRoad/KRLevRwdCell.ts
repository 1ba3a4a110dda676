import { Box, Label, List } from '#engine';
import type { ItemEntry } from '#game';

/** What a tier gives. */
export interface TierGift {
  readonly name: string;
  readonly items: readonly ItemEntry[];
}

export class KRLevRwdCell extends Box<TierGift> {
  override set dataSource(gift: TierGift) {
    super.dataSource = gift;
    if (!gift) return;
    this.getChildByName('labLevName', Label)!.text = gift.name;
    this.getChildByName('listRwd', List)!.array = [...gift.items];
  }
}
