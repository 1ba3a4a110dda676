import type { Sprite } from '#engine';
import { Component, stage, TabBar } from '#engine';

/** Of a sheet: name slip and a row. */
const LEAST = 270;

/**
 * A sheet no higher than what its one list shows; taller phones leave it more room. With tabs it only grows: it would jump from page to page.
 */
export class FitsList extends Component<Sprite> {
  /** With tabs: only as high as the highest page that was seen since it opened. */
  _grows = false;
  /** How low it may get. */
  _least = LEAST;
  /** As it was built, for the lowest screens. */
  private _full = 0;
  private _needed = 0;
  private _list: Sprite | null = null;
  private _highest = 0;

  /** `spare` is how much of the list is free now; less than nothing if it lacks room. */
  fit(list: Sprite, spare: number): void {
    // Another list has the room that changes.
    if (this._list && this._list !== list && !follows(list, this.owner)) return;
    this._full ||= this.owner.height;
    this._needed = this.owner.height - spare;
    this._list = list;
    this._fit();
  }

  protected override onEnable(): void {
    this._highest = 0;
    stage.on('resize', this, this._fit);
    this._fit();
  }

  protected override onDisable(): void {
    stage.off('resize', this);
  }

  private _fit(): void {
    const { _full, _list, _needed, owner } = this;
    if (!_list) return;
    const most = _full + stage.height - stage.designHeight;
    const least = hasTabs(owner) && !this._grows ? Math.max(_full, owner.height) : Math.min(this._least, _full);
    const height = Math.min(most, Math.max(least, _needed, this._grows ? this._highest : 0));
    this._highest = height;
    if (Math.abs(height - owner.height) > 1 && follows(_list, owner)) owner.height = height;
  }
}

/** Whether all between list and sheet grows with the sheet, and what stands below the list keeps to the lower edge. */
function follows(list: Sprite, sheet: Sprite): boolean {
  for (let node = list; node !== sheet; node = node.parent!) {
    if (Number.isNaN(node.top) || Number.isNaN(node.bottom)) return false;
    const isBelow = (other: Sprite): boolean =>
      other.visible &&
      Number.isNaN(other.bottom) &&
      Number.isNaN(other.centerY) &&
      other.y > node.y &&
      other.y + other.height > node.y;
    if (node.parent!.children.some((other) => other !== node && isBelow(other))) return false;
  }
  return true;
}

const hasTabs = (node: Sprite): boolean =>
  node.children.some((child) => (child instanceof TabBar && child.visible) || hasTabs(child));
