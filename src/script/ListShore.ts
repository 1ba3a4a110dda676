import type { Sprite } from '#engine';
import { ResImage } from '#src/game/orv/render/sysTools/comp/ResImage';

const drawings = {
  tea: 'ui/common/shoreTea.webp',
  cat: 'ui/common/shoreCat.webp',
  heron: 'ui/common/shoreHeron.webp',
};
const WIDTH = 640;
const HEIGHT = 272;
/** Smaller ones are a smudge below the last row. */
const SMALLEST = 0.6;
/** What stays free above it. */
const GAP = 36;

/** What lies at the foot of a sheet whose list is short. It loads when it is first needed. */
export class ListShore extends ResImage {
  constructor(private readonly _drawing: keyof typeof drawings) {
    super();
    this.mouseEnabled = false;
  }

  /** `free` is how much of the list no row takes. */
  fit(list: Sprite, free: number): void {
    const scale = Math.min(1.06, list.width / WIDTH, (free - GAP) / HEIGHT);
    this.visible = scale >= SMALLEST;
    if (!this.visible) return;
    this.skin = drawings[this._drawing];
    this.width = WIDTH * scale;
    this.height = HEIGHT * scale;
    this.x = list.x + (list.width - this.width) / 2;
    this.y = list.y + list.height - this.height;
  }
}
