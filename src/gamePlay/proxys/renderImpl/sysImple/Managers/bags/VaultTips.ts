import type { ItemRecord } from '#game';
import { StrTools, SysRef, TipsBase } from '#game';
import { boxtipsUI } from '#views';

/** An item that is to be moved; `vaultType` is set for those that lie in the vault. */
export type Moved = ItemRecord & { readonly vaultType?: number };

const TAKE_COUNT = 1399; // 取出数量：&0&/&1&
const STORE_COUNT = 1400; // 存入数量：&0&/&1&
const TAKE = 1401; // 取出
const STORE = 1402; // 存入

/** Asks how many of an item are to go into the vault, or out of it. One alone moves at once. */
export class VaultTips extends TipsBase<boxtipsUI, Moved> {
  private _num = 0;
  private _max = 0;

  constructor() {
    super(boxtipsUI);
  }

  protected override initPanel(): void {
    super.initPanel();
    const { _ui } = this;
    _ui.boxItem.canOperate = false;
    _ui.sliderNum.on('change', this, () => this._choose(Math.floor(_ui.sliderNum.value)));
    _ui.btnAdd.on('click', this, () => this._choose(this._num + 1));
    _ui.btnRec.on('click', this, () => this._choose(this._num - 1));
    _ui.btnDone.on('click', this, this._move);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    if (this._info.dwCount === 1) this._move();
  }

  protected override renderInfo(): void {
    const { _info: item, _ui } = this;
    this._max = item.dwCount;
    _ui.boxItem.dataSource = item;
    _ui.sliderNum.min = 1;
    _ui.sliderNum.max = this._max;
    _ui.btnDone.label = _ui.labPanelTitle.text = StrTools.getLocalText(item.vaultType ? TAKE : STORE);
    this._choose(this._max);
  }

  /** What the player chooses here must survive news of the bag. */
  protected override refresh(): void {}

  private _choose(num: number): void {
    const { _info, _max, _ui } = this;
    if (num < 1 || num > _max) return;
    this._num = num;
    _ui.sliderNum.value = num;
    _ui.labNum.text = StrTools.getLocalText(_info.vaultType ? TAKE_COUNT : STORE_COUNT, [num, _max]);
  }

  private _move(): void {
    // The next tap finds it closed.
    if (!this.isOpen) return;
    const items = [{ i64id: this._info.i64Id, itemnum: this._num }];
    SysRef.sendRpcNotice(this._info.vaultType ? '3.29' : '3.8', { items });
    this.closeMe();
  }
}
