import { Box } from '#engine';
import { IconGrid } from '#game';
import type { WishPrize } from './RwdPreviewPanel';

export class WishPrizeCell extends Box<WishPrize> {
  override set dataSource(prize: WishPrize) {
    super.dataSource = prize;
    if (!prize) return;
    const { dwBaseId, dwCount, isLock, isSupreme } = prize;
    const icon = this.getChildByName('ctn', IconGrid)!;
    icon.dataSource = { dwBaseId, dwCount };
    icon.gray = isLock;
    this.getChildByName('lock')!.visible = isLock;
    this.getChildByName('supreme')!.visible = isSupreme;
  }
}
