import type { PointerInput } from '#engine';
import { Box, timer } from '#engine';
import { StrTools } from '../utils/StrTools';

const CHOOSE = 399; // 请选择

/** Chooses one of several texts by a button to either side. */
export class Flipper extends Box {
  private _texts: readonly string[] = [];
  private _selectedIndex = -1;
  private _isloop = true;

  /** -1 is none. */
  get selectedIndex(): number {
    return this._selectedIndex;
  }
  set selectedIndex(value: number) {
    const { length } = this._texts;
    const isOutside = value < 0 || value >= length;
    const next = this._isloop && isOutside && length ? (value < 0 ? length - 1 : 0) : value;
    if (next === this._selectedIndex || next < -1 || next >= length) return;
    this._selectedIndex = next;
    this._refresh();
  }

  /** The last one is followed by the first. */
  get isloop(): boolean {
    return this._isloop;
  }
  set isloop(value: boolean) {
    this._isloop = value;
    this._refresh();
  }

  setSelections(texts: readonly string[]): void {
    this._texts = texts;
    this._refresh();
  }

  protected override onCreate(): void {
    super.onCreate();
    this.on('click', this, this._flip);
    this._refresh();
  }

  private _flip({ target }: PointerInput): void {
    if (target === this.nodes.btnPre) this.selectedIndex--;
    if (target === this.nodes.btnNext) this.selectedIndex++;
  }

  private _refresh(): void {
    timer.callLater(this, this._draw);
  }

  private _draw(): void {
    const { _texts, _selectedIndex: index, _isloop } = this;
    const text = this.nodes.labTxt;
    if (text) text.text = _texts[index] ?? StrTools.getLocalText(CHOOSE);
    const { btnNext, btnPre } = this.nodes;
    btnPre.disabled = !_isloop && index <= 0;
    btnNext.disabled = !_isloop && index >= _texts.length - 1;
  }
}
