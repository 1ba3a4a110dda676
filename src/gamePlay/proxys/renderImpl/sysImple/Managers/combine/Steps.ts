import type { Button, Label, Slider } from '#engine';

/** What `<StepRow>` brings into a view. */
interface StepsView {
  readonly btnDecrease: Button;
  readonly btnAdd: Button;
  readonly sliderCount: Slider;
  readonly labCount: Label;
}

/** How many: chosen with a slider and two buttons that always agree. */
export class Steps {
  private _count = 0;

  constructor(
    private readonly _ui: StepsView,
    private readonly _changed: (count: number) => void,
    private readonly _least = 0,
  ) {
    _ui.sliderCount.min = _least;
    _ui.sliderCount.on('change', this, () => this.choose(_ui.sliderCount.value));
    _ui.btnAdd.on('click', this, () => this.choose(this._count + 1));
    _ui.btnDecrease.on('click', this, () => this.choose(this._count - 1));
  }

  get count(): number {
    return this._count;
  }

  /** From now on there may be so many; all are chosen. */
  reset(max: number): void {
    this._ui.sliderCount.max = Math.max(this._least, max);
    this.choose(max);
  }

  /** There are more or fewer now. Whoever wanted all still does; any other choice stays. */
  limit(max: number): void {
    const { _count: count, _ui } = this;
    const isAll = count >= _ui.sliderCount.max;
    _ui.sliderCount.max = Math.max(this._least, max);
    this.choose(isAll ? max : count);
  }

  choose(count: number): void {
    const { labCount, sliderCount } = this._ui;
    this._count = Math.max(this._least, Math.min(Math.round(count), sliderCount.max));
    if (sliderCount.value !== this._count) sliderCount.value = this._count;
    labCount.text = `×${this._count}`;
    this._changed(this._count);
  }
}
