import { Box } from '#engine';

interface ChargeTab {
  /** The track. */
  readonly type: number;
  /** '' keeps the one of the scene. */
  readonly label: string;
  readonly selected: boolean;
  readonly hasGift: boolean;
}

/** The way to a seven-day track. */
export class ChargeTabCell extends Box<ChargeTab> {
  override set dataSource(tab: ChargeTab) {
    super.dataSource = tab;
    if (!tab) return;
    const button = this.nodes.btn;
    if (tab.label) button.label = tab.label;
    button.selected = button.labelBold = tab.selected;
    this.nodes.tip.visible = tab.hasGift;
  }
}
