/*
 * Shows a suit's name and its first two stages, green where active and grey where not.
 */
import { Box } from '#engine';
import type { SuitLine } from './BadgeSuitPanel';

const MOST = 2;
const ACTIVE = '#147558';
const IDLE = '#5A5A5A';

/** A suit of badges in the list of all. */
export class SuitCell extends Box<SuitLine> {
  override set dataSource(line: SuitLine) {
    super.dataSource = line;
    if (!line) return;
    this.nodes.name.text = line.name;
    for (let i = 0; i < MOST; i++) {
      // A suit with fewer stages gives no row here, which empties the label instead of leaving
      // what the cell showed before.
      const { active = false, row } = line.stages[i] ?? {};
      const label = this.nodes[`stage${i as 0}`];
      label.text = row ? `${row.lev}件${row.star ? `${row.star}星` : ''}：${row.desc}` : '';
      label.color = active ? ACTIVE : IDLE;
    }
  }
}
