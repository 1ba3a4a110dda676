import { BitmapLabel } from '#engine';
import type { CombatSlot } from './CombatSlot';
import type { Look } from './numberLook';

const WORD_AND_DIGITS = /^([^\d+-]+)([+-]?\d[\d,]*)$/;
const WORD_SIZE = 0.5;

/** A number that rises from a fighter. A word to it stands above the digits: beside them it would lie over others. */
export class FlyNumber extends BitmapLabel {
  /** Rows below it that were taken when it came. */
  row = 0;
  private readonly _word: BitmapLabel | null = null;

  constructor(
    readonly slot: CombatSlot,
    { font, text }: Look,
  ) {
    super();
    const [, word, digits] = WORD_AND_DIGITS.exec(text) ?? [];
    this.font = font;
    this.text = digits ?? text;
    if (!word) return;
    this._word = new BitmapLabel();
    this._word.font = font;
    this._word.text = word;
    this._word.scaleX = this._word.scaleY = WORD_SIZE;
    this.addChild(this._word);
  }

  /** Its digits lie around its origin. Gives half of its width. */
  arrange(): number {
    const { _word } = this;
    const half = this.textWidth / 2;
    this.pivotX = half;
    this.pivotY = this.height / 2;
    if (!_word) return half;
    const wordHalf = (_word.textWidth * WORD_SIZE) / 2;
    _word.x = half - wordHalf;
    _word.y = -_word.height * WORD_SIZE;
    return Math.max(half, wordHalf);
  }
}
