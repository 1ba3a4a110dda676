/*
 * Shows one pill attribute as text and bar, and counts up when the same hero's value has risen.
 * The dataSource setter decides: a rise goes to playEff, which starts a timer on _count, and
 * everything else is drawn at once. Both ways end in _show, which reads max and type from the
 * current data.
 */
import type { ProgressBar } from '#engine';
import { Box, timer } from '#engine';
import { AttrType, ResGetTools } from '#game';
import type { PelletAttr } from './pellets';

const GLOW = 1066;
const TAKES = 600;
const STEP = 30;

/** What pills give of an attribute, and how much more they can. */
export class PelletAttrCell extends Box<PelletAttr> {
  private _begin = 0;
  private _from = 0;

  override set dataSource(attr: PelletAttr) {
    const { dataSource: before } = this;
    // The same hero has taken some.
    if (before && attr?.hero === before.hero && attr.type === before.type && attr.value > before.value) {
      this.playEff(attr.value);
      return;
    }
    super.dataSource = attr;
    // Stops a count that is still running, which would overwrite the new text or find its data
    // gone.
    timer.clear(this, this._count);
    if (!attr) return;
    this.nodes.labName.text = AttrType.toName(attr.type);
    this._show(attr.value);
  }
  override get dataSource(): PelletAttr {
    return super.dataSource as PelletAttr;
  }

  /** Counts up to what a pill has brought. */
  playEff(newValue: number): void {
    const { dataSource: attr } = this;
    ResGetTools.playSkEffect(this._bar, GLOW, 'texiao', false);
    // Has to be read before the data is replaced below.
    this._from = attr.value;
    this._begin = timer.now;
    super.dataSource = { ...attr, value: newValue };
    timer.loop(STEP, this, this._count);
  }

  private get _bar(): ProgressBar {
    return this.nodes.bar;
  }

  private _count(): void {
    const { max, value } = this.dataSource;
    const passed = Math.min(timer.now - this._begin, TAKES);
    // From 1000 to 2000, with 300 of 600 passed, this shows 1500.
    const shown = this._from + Math.floor(((value - this._from) * passed) / TAKES);
    this._show(shown);
    if (passed >= TAKES || shown >= max) timer.clear(this, this._count);
  }

  private _show(value: number): void {
    const { max, type } = this.dataSource;
    const isFull = value >= max;
    const shown = AttrType.toStr(type, isFull ? max : value);
    this.nodes.labAttr.text = `${shown}/${AttrType.toStr(type, max)}`;
    // With a max of 0 the bar is full, which avoids a division by zero.
    this._bar.value = max ? Math.min(1, value / max) : 1;
    this.nodes.imgMax.visible = isFull;
  }
}
