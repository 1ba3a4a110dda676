/*
 * Lets the player choose one item from each pool of a pack, with the places in the upper list and
 * the current pool's items in the lower one. `openIndex` names the first pool, `afterOpen` copies
 * the stored choices, and selections change only that copy until `afterClose` hands it back
 * through `setVal`.
 */
import type { RmbTpl } from '#game';
import { StrTools, Texts, TipsBase } from '#game';
import { zixuanlibao1UI } from '#views';
import type { OptBoxManager } from './OptBoxManager';
import { poolsOf } from './pools';

interface Choosing {
  /** Keeps the choices. */
  readonly man: Pick<OptBoxManager, 'getVal' | 'setVal'>;
  readonly rTpl: RmbTpl;
}

const NOTHING = 773; // 请选择道具
const NEXT = 438; // 下一个

/** Chooses what a pack holds, one pool after another. */
export class OptBoxTip extends TipsBase<zixuanlibao1UI, Choosing> {
  private _index = 0;
  /** By pool, from 1; 0 is none. */
  private _chosen: number[] = [];
  private _isChanged = false;

  constructor() {
    super(zixuanlibao1UI);
  }

  override get holdsEdits(): boolean {
    return this._isChanged;
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({ '28.29': this.closeForNewDay });
  }

  /** Begins with one of the pools. */
  openIndex(info: Choosing, index: number): void {
    // Set before `open`, because `afterOpen` reads it to turn to the right pool.
    this._index = index;
    this.open(info);
  }

  protected override initPanel(): void {
    super.initPanel();
    const { _ui } = this;
    for (const button of [_ui.btnClose, _ui.btnCancel]) button.on('click', this, this.closeMe);
    _ui.btnGet.on('click', this, this._next);
    _ui.listItem1.on('select', this, (index: number) => {
      // Skips a cleared selection and the pool already shown, so the index that `_render` sets
      // cannot start another turn.
      if (index >= 0 && index !== this._index) this._turnTo(index);
    });
    _ui.listItem2.on('select', this, (index: number) => {
      // Choices count from 1: the third item has index 2 and is stored as 3. Choosing the same one
      // again is no edit.
      if (index < 0 || this._chosen[this._index] === index + 1) return;
      this._chosen[this._index] = index + 1;
      this._isChanged = true;
      this._render();
    });
  }

  protected override afterOpen(): void {
    const pools = poolsOf(this._info.rTpl);
    const known = this._info.man.getVal(this._info.rTpl.id);
    // Pools without a choice get 0, so a known `[2]` becomes `[2, 0, 0]` for three pools.
    this._chosen = pools.map((_, i) => known[i] ?? 0);
    this._turnTo(Math.min(this._index, pools.length - 1));
  }

  protected override afterClose(): void {
    super.afterClose();
    // Pools left open go back as 0, which the manager's `buy` takes as missing.
    this._info.man.setVal(this._info.rTpl.id, this._chosen);
    this._index = 0;
    this._isChanged = false;
  }

  protected override renderInfo(): void {}

  private _turnTo(index: number): void {
    this._index = index;
    this._render();
    this._ui.listItem2.scrollTo(0);
  }

  private _render(): void {
    const { _chosen, _index, _ui } = this;
    const pools = poolsOf(this._info.rTpl);
    // A choice of 0 looks up index -1 and finds nothing, which leads to the prompt and an empty
    // description below.
    const item = pools[_index][_chosen[_index] - 1];
    // As many as there are stand in the middle.
    const { cellWidth, parent, spaceX } = _ui.listItem1;
    // `cellWidth` is taken to include the gap, so one gap is given back: at 110 + 26 = 136, two
    // places cover 2 × 136 − 26 = 246.
    _ui.listItem1.x = (parent!.width - pools.length * cellWidth + spaceX) / 2;
    _ui.listItem1.array = pools.map((pool, i) => pool[_chosen[i] - 1] ?? null);
    _ui.listItem1.selectedIndex = _index;
    _ui.listItem2.array = pools[_index];
    _ui.listItem2.selectedIndex = _chosen[_index] - 1;
    _ui.labName.text = item?.baseInfo.name ?? StrTools.getLocalText(NOTHING);
    _ui.htmlDesc.innerHTML = item ? StrTools.formatHTML(item.baseInfo.desc, '#242424') : '';
    _ui.btnGet.label = StrTools.getLocalText(_index === pools.length - 1 ? Texts.CONFIRM : NEXT);
  }

  private _next(): void {
    if (this._index >= this._chosen.length - 1) this.closeMe();
    else this._turnTo(this._index + 1);
  }
}
