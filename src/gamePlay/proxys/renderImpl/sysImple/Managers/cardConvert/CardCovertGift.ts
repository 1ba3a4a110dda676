import type { ActivitySubTpl } from '#game';
import { CardTableGift, packsOf, StrTools } from '#game';

const TITLE = 463; // 换座礼包

/** Packs that go with the conversions. */
export class CardCovertGift extends CardTableGift {
  showGifts(rows: readonly ActivitySubTpl[]): void {
    this.showPanel(packsOf(rows), false, StrTools.getLocalText(TITLE));
  }
}
