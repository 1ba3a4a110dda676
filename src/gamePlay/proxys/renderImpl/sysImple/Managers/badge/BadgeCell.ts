import { Box, Label } from '#engine';
import { IconGrid } from '#game';
import type { Badge } from './Badge';

/** A kind of badges with its name. */
export class BadgeCell extends Box<Badge> {
  override set dataSource(badge: Badge) {
    super.dataSource = badge;
    if (!badge) return;
    const icon = this.getChildByName('ctn', IconGrid)!;
    icon.canOperate = false;
    icon.dataSource = badge;
    this.getChildByName('name', Label)!.text = badge.badgeTpl?.name ?? '';
  }
}
