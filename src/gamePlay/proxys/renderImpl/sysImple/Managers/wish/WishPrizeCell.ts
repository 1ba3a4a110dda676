/*
 * Shows one prize of the preview: its icon, its chance, a lock with a grey icon, and a frame for
 * the highest rank.
 */
import { Box } from '#engine';
import type { WishPrize } from './RwdPreviewPanel';

export class WishPrizeCell extends Box<WishPrize> {
  override set dataSource(prize: WishPrize) {
    super.dataSource = prize;
    // An empty cell still passes through the base setter but has no fields to read.
    if (!prize) return;
    const { dwBaseId, dwCount, isLock, isSupreme, rate } = prize;
    const icon = this.nodes.ctn;
    icon.dataSource = { dwBaseId, dwCount };
    icon.gray = isLock;
    this.nodes.labRate.text = rate;
    this.nodes.lock.visible = isLock;
    this.nodes.supreme.visible = isSupreme;
  }
}
