import { Box } from '#engine';
import type { Holder } from './holders';

const RADIUS = 18;
const RIM = '#FFFBEA';
const EDGE = '#C09223';

/** A guild with its colour and how much it holds. */
export class HolderCell extends Box<Holder> {
  override set dataSource(holder: Holder) {
    super.dataSource = holder;
    if (!holder) return;
    const { colour, count, isOwn, name } = holder;
    const { backOwn, chip, labCount, labName, labOwn } = this.nodes;
    backOwn.visible = labOwn.visible = isOwn;
    labName.text = name;
    labCount.text = `${count}`;
    chip.graphics.clear();
    for (const [more, tint] of [
      [4, EDGE],
      [2, RIM],
      [0, colour],
    ] as const)
      chip.graphics.fillCircle(RADIUS + 4, RADIUS + 4, RADIUS + more, tint);
  }
}
