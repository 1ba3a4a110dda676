import type { Panel, PointerInput, ScrollBar, Sprite } from '#engine';
import { Component, host, Tween, timer } from '#engine';
import { CellStrip } from './CellStrip';
import { sceneName } from './sceneName';

/** No drag runs. */
const IDLE = -9999;
/** Pixels that a finger may slip while it taps. */
const SLIP = 10;
const LONGEST_WAY = 1000;

/**
 * Makes a panel a carousel: a cell for each item, built like the panel's first child.
 * The selected one stands at a fixed point; buttons, taps and flings select others.
 */
export class ClickSlidingPanel<T = unknown> extends Component<Panel> {
  /** The buttons for the item before and the next one. */
  _leftTarget: Sprite | null = null;
  _rightTarget: Sprite | null = null;
  /** Lies over the panel and takes taps and drags. */
  _clickNode: Sprite | null = null;
  _cellSpace = 0;
  /** A column, not a row. */
  _isVertical = true;
  _speed = 1;
  /** Selecting the selected item tells the handler again. */
  _canRepeatSelect = true;
  /** Can be dragged, by so many pixels for one of the finger. */
  _sliding = true;
  _slidingCoe = 1;
  /** Where the selected cell stands, as a fraction of the panel's length. */
  _gripAnchor = 0.5;

  private _selectedIndex = -1;
  private _index = -1;
  private _data: readonly T[] = [];
  private _selectHandler: ((index: number, item: T) => void) | null = null;
  private _cells: CellStrip | null = null;
  private _startValue = IDLE;
  private _startBarValue = IDLE;
  /** When the speed was last measured, and where the bar stood. */
  private _starMoveTime = 0;
  private _moveBarValue = 0;
  /** Pixels a ms. */
  private _moveV = 0;

  /** -1 is none. */
  get SelectIndex(): number {
    return this._selectedIndex;
  }

  /** The one last aimed at, from the first touch of a button on. */
  get MyIndex(): number {
    return this._index;
  }

  get DataArr(): readonly T[] {
    return this._data;
  }

  get SelectDataSource(): T | undefined {
    return this._data[this._selectedIndex];
  }

  get IndexDataSource(): T | undefined {
    return this._data[this._index];
  }

  /** Without a `selectIndex` nothing is selected. */
  setData(
    items: readonly T[],
    handler?: ((index: number, item: T) => void) | null,
    { selectIndex }: { readonly selectIndex?: number } = {},
  ): void {
    if (!this._cells) return;
    if (handler) this._selectHandler = handler;
    const last = items.length - 1;
    const start = selectIndex === undefined ? -1 : Math.min(Math.max(0, selectIndex), last);
    if (start < 0) this._selectedIndex = -1;
    this._data = items;
    this._index = start;
    this._cells.fill(items);
    timer.frameOnce(2, this, this.initSelect, [start, this._bar.value]);
  }

  changeSelect(index: number): void {
    if (!this._cells || !(index in this._data)) return;
    this._index = index;
    timer.callLater(this, this.initSelect, [index, this._bar.value]);
  }

  /** Measures how far it can go, begins at `value` and moves to the item. */
  initSelect(index: number, value: number): void {
    const { _min } = this;
    this._bar.setScroll(_min, _min + Math.max(0, this._data.length - 1) * this._cells!.step, value);
    this.refreshCellSize();
    this.onSelect(index);
  }

  onSelect(index: number): void {
    if (!this._cells || !(index in this._data)) return;
    this.scroTo(index);
    this.refreshBtn(index);
    if (!this._canRepeatSelect && index === this._selectedIndex) return;
    this._selectedIndex = index;
    this._selectHandler?.(index, this._data[index]);
  }

  scroTo(index: number): void {
    const { _bar, _cells } = this;
    const value = this._min + _cells!.step * index;
    const way = Math.floor(Math.abs((1.5 * (value - _bar.value)) / this._speed));
    Tween.to(_bar, { value }, Math.min(LONGEST_WAY, way), {
      coverBefore: true,
      update: () => this.refreshCellSize(),
      complete: () => _cells!.settle(index),
    });
  }

  refreshBtn(index: number): void {
    if (this._leftTarget) this._leftTarget.visible = this._data.length > 0 && index > 0;
    if (this._rightTarget) this._rightTarget.visible = index < this._data.length - 1;
  }

  /** Cells grow as they near the point of the selected one. */
  refreshCellSize(): void {
    this._cells?.grow(this._bar.value - this._min + this._cells.cellSize / 2);
  }

  /** Selects the cell at this point of the stage; gaps select nothing. */
  getIndexByClickPoint(stageX: number, stageY: number): void {
    const { _cells, _clickNode } = this;
    if (!_cells || !_clickNode || !this._data.length || this._startValue !== IDLE) return;
    const { x, y } = _clickNode.globalToLocal(stageX, stageY);
    const place = (this._isVertical ? y : x) + this._bar.value;
    const index = Math.floor(place / _cells.step);
    if (!(index in this._data) || place - index * _cells.step > _cells.cellSize) return;
    this._index = index;
    this.onSelect(index);
  }

  onMouseClick({ currentTarget, stageX, stageY }: PointerInput): void {
    if (currentTarget === this._clickNode) {
      this.getIndexByClickPoint(stageX, stageY);
      return;
    }
    const index = this._selectedIndex + (currentTarget === this._leftTarget ? -1 : 1);
    if (index in this._data) this._index = index;
    timer.callLater(this, this.onSelect, [index]);
  }

  onDragStart(event: PointerInput): void {
    if (!this._cells || this._selectedIndex < 0) return;
    this._bar.stopScroll();
    this._startValue = this._along(event);
    this._startBarValue = this._moveBarValue = this._bar.value;
    this._starMoveTime = timer.now;
    this._moveV = 0;
  }

  onDragMove(event: PointerInput): void {
    if (this._startValue === IDLE) return;
    this.countSpeed(event);
    this.refreshCellSize();
  }

  countSpeed(event: PointerInput): void {
    const value = this._follow(event);
    const time = timer.now - this._starMoveTime;
    // Several moves can come in one frame: together they have a speed.
    if (!time) return;
    const speed = (value - this._moveBarValue) / (time * this._slidingCoe);
    if (speed * this._moveV < 0) {
      this._startBarValue = value;
      this._startValue = this._along(event);
    }
    this._moveV = speed;
    this._moveBarValue = value;
    this._starMoveTime = timer.now;
  }

  onDragEnd(event: PointerInput): void {
    if (this._startValue === IDLE) return;
    const isTap = Math.abs(this._startValue - this._along(event)) < SLIP && Math.abs(this._moveV) < 2;
    if (isTap) {
      this._startValue = IDLE;
      return;
    }
    // A fast finger leaves the panel before it has moved anything.
    this._follow(event);
    const { step } = this._cells!;
    const nearest = Math.floor((this._bar.value - this._min + step / 2) / step);
    const flung = Math.abs(this._moveV) < 1 ? 0 : Math.round(this._moveV);
    this._index = Math.max(0, Math.min(this._data.length - 1, nearest + flung));
    // Later, so that the click of this release selects nothing.
    timer.callLater(this, this._endDrag);
  }

  protected override onAwake(): void {
    const { owner } = this;
    const [template] = owner.children;
    if (!template?.uiJSON) {
      host.alert(`${sceneName(owner)}里的${owner.name} 中缺少渲染用的单元格组件`);
      return;
    }
    this._cells = new CellStrip(template.uiJSON, this._isVertical, this._cellSpace);
    template.destroy();
    owner.addChild(this._cells.box);
    // Fingers and wheel are this component's alone.
    owner.scroll = 'none';
    this._bar.touchScroll = this._bar.wheelScroll = false;
    for (const node of [this._leftTarget, this._rightTarget, this._clickNode])
      node?.on('click', this, this.onMouseClick);
    if (!this._sliding) return;
    this._clickNode?.on('mousedown', this, this.onDragStart);
    this._clickNode?.on('mousemove', this, this.onDragMove);
    this._clickNode?.on('mouseup', this, this.onDragEnd);
    this._clickNode?.on('mouseout', this, this.onDragEnd);
  }

  protected override onDestroy(): void {
    for (const node of [this._leftTarget, this._rightTarget, this._clickNode])
      for (const event of ['click', 'mousedown', 'mousemove', 'mouseup', 'mouseout'] as const) node?.off(event, this);
    if (!this._cells) return;
    Tween.clearAll(this._bar);
    timer.clearAll(this);
    this._cells.destroy();
    this._cells = null;
    this._selectHandler = null;
    this._data = [];
  }

  private get _bar(): ScrollBar {
    return this._isVertical ? this.owner.vScrollBar : this.owner.hScrollBar;
  }

  /** Where the bar stands with the first cell selected. */
  private get _min(): number {
    const { width, height } = this.owner;
    return this._cells!.cellSize / 2 - (this._isVertical ? height : width) * this._gripAnchor;
  }

  private _along({ stageX, stageY }: PointerInput): number {
    return this._isVertical ? stageY : stageX;
  }

  private _follow(event: PointerInput): number {
    const value = this._startBarValue + (this._startValue - this._along(event)) * this._slidingCoe;
    this._bar.value = value;
    return value;
  }

  private _endDrag(): void {
    this.onSelect(this._index);
    this._startValue = IDLE;
  }
}
