import { Box } from '#engine';
import type { HitRwdTpl } from './HitRwdTpl';

export interface HitRwdTab {
  readonly tpl: HitRwdTpl;
  readonly label: string;
  /** Its gift has not been looked at. */
  readonly isNew: boolean;
  readonly isSelected: boolean;
  /** From 1 on. */
  readonly index: number;
}

/** The way to a pack. */
export class HitRwdTabCell extends Box<HitRwdTab> {
  override set dataSource(tab: HitRwdTab) {
    super.dataSource = tab;
    if (!tab) return;
    const button = this.nodes.btn;
    button.label = tab.label;
    button.selected = tab.isSelected;
    this.nodes.tip.visible = tab.isNew;
  }
}
