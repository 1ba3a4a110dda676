/*
 * Shows one piece of a gift and passes taps to BeautyGiftPanel, which is told by turn; the marks
 * for chosen and liked come in with the data.
 */
import { Box } from '#engine';
import { BeautyGiftPanel } from '../BeautyGiftPanel';
import type { BeautyGift } from '../beautyGifts';

interface Entry {
  readonly gift: BeautyGift;
  readonly isChosen: boolean;
  readonly isLiked: boolean;
}

/** A gift to choose. */
export class BeautyGiftCell extends Box<Entry> {
  protected override onAwake(): void {
    super.onAwake();
    // An empty cell has no data, so its taps do nothing.
    this.on('click', this, () => this.dataSource && BeautyGiftPanel.getMe().turn(this.dataSource.gift));
  }

  override get dataSource(): Entry | null {
    return super.dataSource;
  }
  override set dataSource(entry: Entry | null) {
    super.dataSource = entry;
    if (!entry) return;
    const { gift, isChosen, isLiked } = entry;
    this.nodes.ctn.dataSource = gift;
    this.nodes.labExp.text = `好感+${gift.addExp}`;
    this.nodes.like.visible = isLiked;
    this.nodes.chosen.visible = isChosen;
  }
}
