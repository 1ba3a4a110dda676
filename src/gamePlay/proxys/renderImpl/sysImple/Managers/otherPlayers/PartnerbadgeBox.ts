import { Box } from '#engine';
import type { GridEntry } from '#game';

/** A badge of somebody's hero, or its empty place. */
export class PartnerbadgeBox extends Box<GridEntry> {
  override set dataSource(badge: GridEntry) {
    super.dataSource = badge;
    const icon = this.nodes.ctn;
    icon.canOperate = false;
    icon.dataSource = badge?.dwBaseId ? { ...badge, lev: badge.lev ?? 1, starVal: badge.starVal ?? 0 } : null;
  }
}
