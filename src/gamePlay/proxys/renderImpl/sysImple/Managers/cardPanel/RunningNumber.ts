import type { Label } from '#engine';
import { Tween } from '#engine';
import { motion } from '#src/game/orv/render/motion';
import { groupDigits } from '#src/game/orv/render/sysTools/utils/numberWords';

/** A label whose number runs to its new value. */
export class RunningNumber {
  private _value = Number.NaN;
  private readonly _shown = { value: 0 };

  constructor(private readonly _label: Label) {}

  /** Jumps there when there was none before. */
  show(value: number): void {
    if (value === this._value) return;
    const jumps = Number.isNaN(this._value);
    this._value = value;
    Tween.clearAll(this._shown);
    if (jumps) this._shown.value = value;
    else {
      const { time, ease } = motion.value;
      Tween.to(this._shown, { value }, time, { ease, update: () => this._draw(), complete: () => this._draw() });
    }
    this._draw();
  }

  /** The next value is another one's. */
  forget(): void {
    this._value = Number.NaN;
  }

  private _draw(): void {
    this._label.text = groupDigits(this._shown.value);
  }
}
