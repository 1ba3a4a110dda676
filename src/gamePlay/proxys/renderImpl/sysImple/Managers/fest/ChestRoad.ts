import { PrintRoad } from '#game';
import type { ChestState } from './ChestTab';

/** Chests stand so far above the prints. */
const ABOVE = 6;
/** The first one stands so far from the edge that the player doesn't hide it. */
const FIRST = 160;
const WIDE = 750;

/** A way along which chests stand: for each thing done some prints light up. */
export class ChestRoad extends PrintRoad {
  get stops() {
    const { chest0, chest1, chest2, chest3, chest4 } = this.nodes;
    return [chest0, chest1, chest2, chest3, chest4];
  }

  show(done: number, chests: readonly ChestState[]): void {
    const { prints, sign } = this.nodes;
    const marks = prints.children;
    const all = chests.at(-1)?.tpl.param1 || 1;
    const printsTo = (count: number): number => Math.round(Math.min(1, count / all) * marks.length);
    for (const [i, stop] of this.stops.entries()) {
      const chest = chests[i];
      stop.visible = !!chest;
      if (!chest) continue;
      stop.dataSource = chest;
      // Whoever waits at the end carries the last one.
      if (chest.tpl.param1 === all) continue;
      const mark = marks[printsTo(chest.tpl.param1) - 1];
      const middle = i > 0 ? mark.x : mark.x < WIDE / 2 ? Math.max(FIRST, mark.x) : Math.min(WIDE - FIRST, mark.x);
      stop.x = middle - stop.width / 2;
      stop.y = prints.y + mark.y - stop.height - ABOVE;
    }
    this.walk(printsTo(done));
    const next = chests.find(({ tpl }) => tpl.param1 > done);
    sign.visible = !!next;
    if (next) sign.nodes.labFar.text = `再做${next.tpl.param1 - done}件，有一箱`;
  }
}
