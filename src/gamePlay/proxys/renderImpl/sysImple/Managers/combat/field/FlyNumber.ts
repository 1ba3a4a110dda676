import { BitmapLabel, Sprite } from '#engine';
import type { CombatSlot } from '../CombatSlot';
import type { Look } from './numberLook';

const WORD_AND_DIGITS = /^(\D*?)([+-]?\d[\d,]*)?$/;
const WORD_SIZE = 0.7;

/** A number that rises from a fighter. A word to it stands above the digits: beside them it would lie over others. */
export class FlyNumber extends Sprite {
  /** Half of its width. */
  halfWidth = 0;
  /** Rows below it that were taken when it came. */
  row = 0;
  private readonly _lines: readonly BitmapLabel[];

  constructor(
    readonly slot: CombatSlot,
    { font, text }: Look,
  ) {
    super();
    const [, word = text, digits = ''] = WORD_AND_DIGITS.exec(text) ?? [];
    this._lines = [digits, word].filter(Boolean).map((line) => {
      const label = new BitmapLabel();
      label.font = font;
      label.text = line;
      return this.addChild(label);
    });
    if (digits && word) this._lines[1].scaleX = this._lines[1].scaleY = WORD_SIZE;
  }

  /** Its lowest line lies around its origin. */
  arrange(): void {
    let bottom = (this._lines[0]?.height ?? 0) / 2;
    this.halfWidth = 0;
    for (const line of this._lines) {
      const half = (line.textWidth * line.scaleX) / 2;
      bottom -= line.height * line.scaleY;
      line.x = -half;
      line.y = bottom;
      this.halfWidth = Math.max(this.halfWidth, half);
    }
  }
}
