import { Box } from '#engine';
import { ItemTool, StrTools } from '#game';

const NAMES = 67004000;

/** A ring with its prizes. */
export class AstrologyPreviewCell extends Box<{ readonly rwdType: number; readonly showRwd: readonly string[] }> {
  override set dataSource(ring: { readonly rwdType: number; readonly showRwd: readonly string[] }) {
    super.dataSource = ring;
    if (!ring) return;
    this.nodes.labName.text = StrTools.getLocalText(NAMES + ring.rwdType);
    this.nodes.listItem.array = ring.showRwd.flatMap((prize) => ItemTool.splitAsItems(prize));
  }
}
