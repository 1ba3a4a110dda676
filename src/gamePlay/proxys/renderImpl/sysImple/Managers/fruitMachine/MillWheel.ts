import { Box, Ease, Rectangle, Tween, timer } from '#engine';
import { UITools } from '#game';
import { anySymbol } from './resultLine';

/** Ms for a symbol to pass while the wheel turns, and as it slows down. */
const PACE = 70;
const SLOWING = [90, 130, 260];

/** A wheel of the mill: three symbols show, and the middle one counts. Its child "strip" holds four symbols. */
export class MillWheel extends Box {
  private _symbols = ['1', '3', '4', '5'];
  private _isTurning = false;
  /** What still has to pass before it rests. */
  private _last: string[] = [];
  private _landed: (() => void) | null = null;

  protected override onAwake(): void {
    super.onAwake();
    this.clip = new Rectangle(0, 0, this.width, this.height);
    this.show([anySymbol(), anySymbol(), anySymbol()]);
  }

  /** Rests at once, with these symbols from the top down. */
  show(symbols: readonly string[]): void {
    this._symbols = [...symbols, anySymbol()];
    this._isTurning = false;
    timer.clearAll(this);
    Tween.clearAll(this._strip);
    this._strip.y = 0;
    this._draw();
    this._rest();
  }

  /** Only the row that counts. */
  showResult(symbol: string): void {
    this.show([this._symbols[0], symbol, this._symbols[2]]);
  }

  /** As it stands now. */
  rest(): void {
    this._landed = null;
    if (this._isTurning) this.show(this._symbols.slice(0, 3));
  }

  turn(): void {
    if (this._isTurning) return;
    this._isTurning = true;
    this._last = [];
    this._step();
  }

  /** Slows down, and rests with this symbol in the middle. */
  land(symbol: string, landed: () => void): void {
    this._landed = landed;
    if (this._isTurning) this._last = [anySymbol(), symbol, anySymbol()];
    else this.showResult(symbol);
  }

  private get _strip() {
    return this.nodes.strip;
  }

  private _step(): void {
    const { _last, _strip } = this;
    const isLast = _last.length === 1;
    const ms = _last.length ? SLOWING[SLOWING.length - _last.length] : PACE;
    this._symbols = [_last.shift() ?? anySymbol(), ...this._symbols.slice(0, 3)];
    this._draw();
    _strip.y = -this.height / 3;
    const complete = (): void => {
      if (!isLast) this._step();
      else {
        this._isTurning = false;
        this._rest();
      }
    };
    Tween.to(_strip, { y: 0 }, ms, { ease: isLast ? Ease.backOut : Ease.linear, complete });
  }

  private _rest(): void {
    const landed = this._landed;
    this._landed = null;
    landed?.();
  }

  private _draw(): void {
    for (const [i, symbol] of this._symbols.entries()) UITools.showViewSwitcherByName(this._strip.children[i], symbol);
  }
}
