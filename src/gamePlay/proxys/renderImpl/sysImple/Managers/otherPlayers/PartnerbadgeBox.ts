import { Box } from '#engine';
import type { GridEntry } from '#game';
import { neighbours } from './neighbours';

/** A badge of somebody's hero, or its empty place; a tap explains it. */
export class PartnerbadgeBox extends Box<GridEntry> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, () => {
      const badge = this.dataSource;
      if (badge?.dwBaseId) neighbours.badgeTip?.open({ itemObj: [badge], index: 0 }, null, false);
    });
  }

  override set dataSource(badge: GridEntry) {
    super.dataSource = badge;
    const icon = this.nodes.ctn;
    icon.canOperate = false;
    icon.dataSource = badge?.dwBaseId ? { ...badge, lev: badge.lev ?? 1, starVal: badge.starVal ?? 0 } : null;
  }
}
