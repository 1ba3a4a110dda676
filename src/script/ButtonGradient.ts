import type { Button, Gradient as Colors } from '#engine';
import { Component } from '#engine';
import type { Paintable } from './Gradient';
import { Gradient } from './Gradient';

/** The same for buttons, with colours of its own while they are pressed. */
export class ButtonGradient extends Component<Button & Paintable> {
  _direction = '纵向';
  _colors = '';
  _downDirection = '纵向';
  _downColors = '';
  private _normal: Colors | null = null;
  private _down: Colors | null = null;

  /** Takes the colours of the button's state. */
  onChanged(): void {
    const colors = { 0: this._normal, 2: this._down }[this.owner.state as number];
    if (colors) this.owner.setGradient?.(colors);
  }

  protected override onAwake(): void {
    this._normal = { ...Gradient.getGradientPos(this._direction), colors: this._colors.split(',') };
    this._down = { ...Gradient.getGradientPos(this._downDirection), colors: this._downColors.split(',') };
  }

  protected override onEnable(): void {
    this.owner.on('change', this, this.onChanged);
    this.onChanged();
  }

  protected override onDisable(): void {
    this.onChanged();
  }

  protected override onDestroy(): void {
    this.owner.off('change', this);
  }
}
