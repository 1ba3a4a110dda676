import type { Button } from '#engine';
import { Box, Component, Panel, TabBar } from '#engine';

/** Lets a panel scroll a strip of tabs, exactly as far as there are tabs. */
export class PanelTab extends Component {
  /** The node's own panel, and the first box and tab bar inside, when the scene names no others. */
  _componet: Panel | null = null;
  _Box: Box | null = null;
  _Tab: TabBar | null = null;
  /** Of an item; 0 is that of the first one. */
  _WIDTH = 0;
  _direction = 'h';
  /** 0 takes the panel's. */
  _PANEL_WIDTH = 0;
  /** Also items without a tag count. */
  _isShowAll = false;
  private _max = 0;

  get PANEL_WIDTH(): number {
    return this._PANEL_WIDTH;
  }
  set PANEL_WIDTH(value: number) {
    this._PANEL_WIDTH = value;
    this._fit();
  }

  get isShowAll(): boolean {
    return this._isShowAll;
  }
  set isShowAll(value: boolean) {
    this._isShowAll = value;
    this._fit();
  }

  protected override onAwake(): void {
    if (!(this.owner instanceof Panel)) return;
    this._componet ??= this.owner;
    const panel = this._componet;
    panel.right = -18;
    if (this._direction === 'h')
      for (const event of ['change', 'mousemove'] as const) panel.hScrollBar.on(event, this, this._keepMax);
    this._Box ??= panel.children.find((child) => child instanceof Box) ?? null;
    this._Tab ??= this._Box?.children.find((child) => child instanceof TabBar) ?? null;
    this._PANEL_WIDTH ||= panel.width;
    this._fit();
  }

  private _fit(): void {
    const { _componet: panel, _Tab: bar } = this;
    if (!panel || !bar?.items.length) return;
    const counts = ({ tag }: Button): boolean => this._isShowAll || (tag !== undefined && tag !== null);
    const count = bar.items.filter(counts).length;
    const width = count * ((this._WIDTH || bar.items[0].width) + bar.space) - bar.space;
    const isLong = width >= this._PANEL_WIDTH;
    panel.width = isLong ? this._PANEL_WIDTH : width;
    // Its own measure first, or it would replace ours.
    panel.refresh();
    const { hScrollBar } = panel;
    hScrollBar.touchScroll = hScrollBar.wheelScroll = isLong;
    this._max = isLong ? width - this._PANEL_WIDTH : 0;
    hScrollBar.max = this._max;
  }

  private _keepMax(): void {
    if (this._max > 1) this._componet!.hScrollBar.max = this._max;
  }
}
