import { Box } from '#engine';
import type { GridItem } from '#game';
import { neighbours } from './neighbours';

/** A place of somebody's hero, with its badge if there is one. */
export interface ViewedBadge {
  readonly badge: GridItem | null;
  /** All that the hero wears: they count for the suit. */
  readonly worn: readonly GridItem[];
}

/** A badge of somebody's hero, or its empty place; a tap explains it. */
export class PartnerbadgeBox extends Box<ViewedBadge> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, () => {
      const { badge, worn = [] } = this.dataSource ?? {};
      if (badge) neighbours.badgeTip?.open({ itemObj: worn, index: worn.indexOf(badge) }, null, false);
    });
  }

  override set dataSource(shown: ViewedBadge) {
    super.dataSource = shown;
    const icon = this.nodes.ctn;
    icon.canOperate = false;
    icon.dataSource = shown?.badge ?? null;
  }
}
