import type { Sprite } from '#engine';
import { TextSprite, timer } from '#engine';

interface TypeOptions {
  /** Field of the target that gets the text. */
  readonly targetTextField?: string;
  /** Ms between two pieces. */
  readonly interval?: number;
  /** Stands between pieces and is never shown; without it each character is a piece. */
  readonly delim?: string;
  /** Gets the text so far. */
  readonly onType?: ((text: string) => void) | null;
  readonly onCompleted?: (() => void) | null;
}

const INTERVAL = 120;

/** Writes a text piece by piece. */
export class Typewriter {
  private _target: Sprite | null = null;
  private _options: TypeOptions = {};
  private _pieces: readonly string[] = [];
  private _index = 0;
  private _text = '';
  private _isRunning = false;
  private _isDestroyed = false;

  start(content: string, target: Sprite | null, opts: TypeOptions = {}): void {
    if (!content || this._isDestroyed) return;
    this._target = target;
    this._options = opts;
    this._pieces = opts.delim ? content.split(opts.delim) : [...content];
    this._index = 0;
    this._text = '';
    if (target instanceof TextSprite) target.isGrowing = true;
    this.resume();
  }

  pause(): void {
    this._isRunning = false;
  }

  resume(): void {
    this._isRunning = !this._isDestroyed;
    this._type();
  }

  destroy(): void {
    this._isDestroyed = true;
    this._isRunning = false;
    timer.clear(this, this._type);
    this._pieces = [];
    this._target = null;
    this._options = {};
  }

  private _type(): void {
    if (!this._isRunning) return;
    const { _options, _pieces, _target } = this;
    const isGone = _target !== null && (_target.destroyed || !_target.onStage);
    if (isGone || this._index >= _pieces.length) {
      this._isRunning = false;
      timer.clear(this, this._type);
      _options.onCompleted?.();
      return;
    }
    this._text += _pieces[this._index++];
    if (_target) Object.assign(_target, { [_options.targetTextField ?? 'text']: this._text });
    timer.once(_options.interval || INTERVAL, this, this._type);
    _options.onType?.(this._text);
  }
}
