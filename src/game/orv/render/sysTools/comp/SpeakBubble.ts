import type { Sprite } from '#engine';
import { Box, Label, Picture, timer } from '#engine';

const WIDTH = 260;
const PADDING = 16;
/** How high the point of the bubble is. */
const POINT = 26;
/** How far from the left the point ends. */
const POINT_X = 34;
/** Ms for each letter. */
const TYPING = 60;
/** Ms for reading once all letters are there. */
const READING = 1500;

/** What someone says, written letter by letter. */
export class SpeakBubble extends Box {
  private readonly _ground = new Picture();
  private readonly _words = new Label();
  private _text = '';
  private _onRead: (() => void) | null = null;
  /** It lies to the left of its tip. */
  private _isLeft = false;

  constructor() {
    super();
    Object.assign(this._words, { x: PADDING, y: PADDING, fontSize: 22, color: '#242E3A', wordWrap: true });
    Object.assign(this._ground, { skin: 'ui/kit/bubble.png', sizeGrid: '24,40,40,72' });
    this.addChild(this._ground);
    this.addChild(this._words);
    this.mouseThrough = true;
  }

  static getBubble(width = WIDTH, isLeft = false): SpeakBubble {
    const bubble = new SpeakBubble();
    bubble._isLeft = isLeft;
    bubble.width = width;
    bubble._words.width = width - 2 * PADDING;
    return bubble;
  }

  /** The tip of the bubble stands at this place. */
  showBubble(words: string, layer: Sprite, x: number, y: number, onRead?: () => void): void {
    this._text = words;
    this._onRead = onRead ?? null;
    this._words.text = words;
    this.height = this._words.height + 2 * PADDING + POINT;
    const mirrored = this._isLeft ? { x: this.width, scaleX: -1 } : {};
    Object.assign(this._ground, { width: this.width, height: this.height, ...mirrored });
    const left = this._isLeft ? x + POINT_X - this.width : x - POINT_X;
    this._words.text = '';
    Object.assign(this, { x: Math.min(Math.max(8, left), layer.width - this.width - 8), y: y - this.height });
    layer.addChild(this);
    timer.loop(TYPING, this, this._type);
    // It is never empty.
    this._type();
  }

  /** All words at once. */
  checkFinishWordType(): void {
    if (this._words.text === this._text) return;
    this._words.text = this._text;
    timer.clear(this, this._type);
    timer.once(READING, this, this._read);
  }

  /** It goes, and nobody hears of it. */
  end(): void {
    this._onRead = null;
    this.destroy();
  }

  private _type(): void {
    const letters = this._words.text.length + 1;
    if (letters >= this._text.length) this.checkFinishWordType();
    else this._words.text = this._text.slice(0, letters);
  }

  private _read(): void {
    const onRead = this._onRead;
    this.end();
    onRead?.();
  }
}
