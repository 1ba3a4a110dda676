import { Box } from '#engine';
import { UITools } from '#game';

/** A line about an offer, on one of several grounds. */
export class ChargeLineCell extends Box<{ readonly text: string; readonly ground: string }> {
  override set dataSource(line: { readonly text: string; readonly ground: string }) {
    super.dataSource = line;
    if (!line) return;
    UITools.showViewSwitcherByName(this.nodes.ground, line.ground);
    this.nodes.labLine.text = line.text;
  }
}
