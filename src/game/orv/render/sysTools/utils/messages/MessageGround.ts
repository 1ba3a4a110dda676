import { IconApe } from '../../comp/IconApe';

const HEIGHT = 64;
/** How far its brush edges reach beyond the message on each side. */
const EDGE = 30;

/** The ink behind a floating message. */
export class MessageGround extends IconApe {
  constructor() {
    super('img_xtpz.png', true, false);
    this.sizeGrid = '0,120,0,120';
  }

  /** Lies behind a text of one line, or more, with room above and below. */
  cover(x: number, width: number, height: number): void {
    this.x = x - EDGE;
    this.width = width + 2 * EDGE;
    this.height = Math.max(HEIGHT, height + 24);
    this.y = (height - this.height) / 2;
  }
}
