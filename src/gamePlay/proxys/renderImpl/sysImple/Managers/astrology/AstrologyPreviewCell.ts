/*
 * Shows one ring as a name with a grid of prizes, and fits its own height to the number of rows.
 */
import { Box } from '#engine';
import { ItemTool, StrTools } from '#game';

const NAMES = 67004000;
const COLUMNS = 5;
/** Of its prizes, and what it takes besides. */
const ROW = 96;
const AROUND = 64;

/** A ring with its prizes. */
export class AstrologyPreviewCell extends Box<{ readonly rwdType: number; readonly showRwd: readonly string[] }> {
  override set dataSource(ring: { readonly rwdType: number; readonly showRwd: readonly string[] }) {
    super.dataSource = ring;
    if (!ring) return;
    this.nodes.labName.text = StrTools.getLocalText(NAMES + ring.rwdType);
    const { listItem } = this.nodes;
    const prizes = ring.showRwd.flatMap((prize) => ItemTool.splitAsItems(prize));
    // Eleven prizes need ceil(11 / 5) = 3 rows, which makes the list 288 high and the cell 352.
    const rows = Math.ceil(prizes.length / COLUMNS);
    listItem.height = rows * ROW;
    this.height = rows * ROW + AROUND;
    listItem.array = prizes;
  }
}
