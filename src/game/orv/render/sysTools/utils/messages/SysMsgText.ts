import { Box, Label } from '#engine';
import { HTMLColor } from '../HTMLColor';
import { MessageGround } from './MessageGround';

/** Longer texts get a second line. */
const WIDEST = 420;
/** Free ground on each side. */
const SIDE = 50;

/** A floating message of plain text. */
export class SysMsgText extends Box {
  readonly ground = this.addChild(new MessageGround());
  readonly label = this.addChild(new Label());

  constructor() {
    super();
    this.mouseEnabled = false;
    this.anchorX = this.anchorY = 0.5;
    Object.assign(this.label, { x: SIDE, y: 2, fontSize: 24, leading: 8, align: 'center', wordWrap: true });
  }

  setText(str: string, color: string = HTMLColor.SYS_TIP): void {
    const { label } = this;
    label.color = color;
    label.width = Number.NaN;
    label.text = str;
    if (label.textWidth > WIDEST) label.width = WIDEST;
    this.width = label.textWidth + 2 * SIDE;
    this.height = label.textHeight + 4;
    this.ground.cover(0, this.width, this.height);
  }

  get shownText(): string {
    return this.label.text;
  }
}
