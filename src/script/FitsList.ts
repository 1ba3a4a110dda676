import type { Sprite } from '#engine';
import { Component, TabBar } from '#engine';

/** Of a sheet: name slip and a row. */
const LEAST = 270;

/** A sheet no higher than what its one list shows. With tabs it stays as it is: it would jump from page to page. */
export class FitsList extends Component<Sprite> {
  private _full = 0;

  /** `spare` is how much of the list is free now; less than nothing if it lacks room. */
  fit(list: Sprite, spare: number): void {
    const { owner } = this;
    this._full ||= owner.height;
    const height = Math.max(Math.min(LEAST, this._full), Math.min(this._full, owner.height - spare));
    if (Math.abs(height - owner.height) > 1 && follows(list, owner) && !hasTabs(owner)) owner.height = height;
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
