import { Box, Label } from '#engine';
import type { IconGrid } from '#game';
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
    this.on('click', this, () => this.dataSource && BeautyGiftPanel.getMe().turn(this.dataSource.gift));
  }

  override get dataSource(): Entry | null {
    return super.dataSource;
  }
  override set dataSource(entry: Entry | null) {
    super.dataSource = entry;
    if (!entry) return;
    const { gift, isChosen, isLiked } = entry;
    this.getChildByName('ctn', Box as unknown as new () => IconGrid)!.dataSource = gift;
    this.getChildByName('labExp', Label)!.text = `好感+${gift.addExp}`;
    this.getChildByName('like')!.visible = isLiked;
    this.getChildByName('chosen')!.visible = isChosen;
  }
}
