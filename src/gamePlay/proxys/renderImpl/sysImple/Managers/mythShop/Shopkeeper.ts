import type { Label, Picture } from '#engine';
import { Ease, Tween, timer } from '#engine';

/** Ms until he speaks. */
const SILENCE = 1000;
/** Ms for each letter. */
const TYPING = 50;
/** Ms for reading. */
const READING = 2000;
/** Ms in which the bubble comes and goes. */
const GROWING = 100;

/** Says the line that the scene has for him, letter by letter. */
export class Shopkeeper {
  private readonly _line: string;
  private _letters = 0;

  constructor(
    private readonly _bubble: Picture,
    private readonly _words: Label,
  ) {
    this._line = _words.text;
    _words.isGrowing = true;
  }

  speak(): void {
    this.hush();
    timer.once(SILENCE, this, this._grow);
  }

  hush(): void {
    timer.clearAll(this);
    Tween.clearAll(this._bubble);
    Object.assign(this._bubble, { scaleX: 0, scaleY: 0 });
    this._words.text = '';
    this._letters = 0;
  }

  /** Its tail points to him. */
  private _grow(): void {
    const complete = (): void => {
      timer.loop(TYPING, this, this._type);
      this._type();
    };
    Tween.to(this._bubble, { scaleX: -1, scaleY: 1 }, GROWING, { ease: Ease.backOut, complete });
  }

  private _type(): void {
    this._words.text = this._line.slice(0, ++this._letters);
    if (this._letters < this._line.length) return;
    timer.clear(this, this._type);
    timer.once(READING, this, this._shrink);
  }

  private _shrink(): void {
    this._words.text = '';
    Tween.to(this._bubble, { scaleX: 0, scaleY: 0 }, GROWING);
  }
}
