/*
 * Passes a list cell's badge to a nested icon and a name label; without a badge both keep their
 * last content.
 */
import { Box } from '#engine';
import type { Badge } from './Badge';

/** A kind of badges with its name. */
export class BadgeCell extends Box<Badge> {
  override set dataSource(badge: Badge) {
    super.dataSource = badge;
    if (!badge) return;
    const icon = this.nodes.ctn;
    icon.canOperate = false;
    icon.dataSource = badge;
    this.nodes.name.text = badge.badgeTpl?.name ?? '';
  }
}
