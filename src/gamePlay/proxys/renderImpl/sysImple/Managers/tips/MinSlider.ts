import { Slider } from '#engine';

/** Can't be pulled below one when it begins at nothing. */
export class MinSlider extends Slider {
  protected override onMove(event: Parameters<Slider['onMove']>[0]): void {
    super.onMove(event);
    if (this.min === 0 && this.value < 1) this.value = Math.min(1, this.max);
  }
}
