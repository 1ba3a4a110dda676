/*
 * Draws a bar in which each holder's part is as wide as its share of the forts, with a label laid
 * over it.
 */
import { Box } from '#engine';
import { holders } from './holders';

const WIDE = 678;
const HIGH = 32;
const GAP = '#101425';
/** Below this width a number has no room. */
const LEAST = 30;

/** All held forts as one bar, shared by the guilds. */
export class ShareBar extends Box {
  refresh(): void {
    const { share0, share1, share2, share3, share4, share5 } = this.nodes;
    const labels = [share0, share1, share2, share3, share4, share5];
    // Holders without a label are cut off before the sum, so the parts shown still fill the bar.
    const shown = holders().slice(0, labels.length);
    const all = shown.reduce((sum, { count }) => sum + count, 0);
    this.visible = all > 0;
    this.graphics.clear();
    let x = 0;
    for (const [i, label] of labels.entries()) {
      const holder = shown[i];
      label.visible = !!holder;
      if (!holder) continue;
      // 3 of 12 forts take 678 * 3 / 12 = 169.5.
      const wide = (WIDE * holder.count) / all;
      this.graphics.fillRect(x, 0, wide, HIGH, GAP);
      this.graphics.fillRect(x + 1, 2, wide - 2, HIGH - 4, holder.colour);
      label.x = x;
      label.width = wide;
      label.text = holder.isOwn && wide > 4 * LEAST ? `我宗 ${holder.count}` : wide > LEAST ? `${holder.count}` : '';
      x += wide;
    }
  }
}
