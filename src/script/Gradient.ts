import type { Gradient as Colors, Sprite } from '#engine';
import { Component } from '#engine';

/** Labels and buttons; others are left alone. */
export type Paintable = Sprite & { setGradient?(colors: Colors): void };

/** Paints the letters of its node in colours that run into each other. */
export class Gradient extends Component<Paintable> {
  /** "纵向" is from top to bottom, all else from left to right. */
  _direction = '';
  /** Joined by ",". */
  _colors = '';

  static getGradientPos(direction: string): Pick<Colors, 'start' | 'end'> {
    return direction === '纵向' ? { start: [0.5, 0], end: [0.5, 1] } : { start: [0, 0.5], end: [1, 0.5] };
  }

  protected override onAwake(): void {
    const { _direction, _colors, owner } = this;
    owner.setGradient?.({ ...Gradient.getGradientPos(_direction), colors: _colors.split(',') });
  }
}
