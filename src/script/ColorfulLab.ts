import { Label } from '#engine';

/** Takes a colour by its number: the first when that is above the threshold. */
export class ColorfulLab extends Label {
  stateThreshold = 0;
  /** Both show with the next text or state. '' leaves the colour as it is. */
  color1 = '#3BBF98';
  color2 = '#D52A29';
  private _state = false;

  get state(): boolean {
    return this._state;
  }
  set state(value: boolean) {
    this._state = value;
    this.color = value ? this.color1 : this.color2;
  }

  override set text(value: string) {
    super.text = value;
    const number = this.text.trim() ? Number(this.text) : Number.NaN;
    if (!Number.isNaN(number)) this.state = number > this.stateThreshold;
  }

  setColor1(color: string): void {
    this.color1 = color;
  }

  setColor2(color: string): void {
    this.color2 = color;
  }
}
