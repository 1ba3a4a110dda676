import type { Sprite } from '#engine';
import { Component } from '#engine';

/** On a sheet: what is hidden at its foot, or has become lower, leaves no gap. All that stands above comes down, and the list gets the room. */
export class ClosesGaps extends Component<Sprite> {
  /** From the lower edge up, with their places when nothing is hidden. */
  private _parts: readonly { readonly part: Sprite; readonly bottom: number; readonly height: number }[] = [];

  protected override onAwake(): void {
    this._parts = this.owner.children
      .filter(({ bottom }) => !Number.isNaN(bottom))
      .map((part) => ({ part, bottom: part.bottom, height: part.height }))
      .sort((a, b) => a.bottom - b.bottom);
    for (const { part } of this._parts) {
      part.on('spritevisibilitychange', this, this._close);
      if (Number.isNaN(part.top)) part.on('resize', this, this._close);
    }
    this._close();
  }

  private _close(): void {
    const levels = [...new Set(this._parts.map(({ bottom }) => bottom))];
    let gap = 0;
    for (const [i, level] of levels.entries()) {
      const row = this._parts.filter(({ bottom }) => bottom === level);
      for (const { part } of row) part.bottom = level - gap;
      if (i + 1 === levels.length) break;
      if (!row.some(({ part }) => part.visible)) gap += levels[i + 1] - level;
      else if (row.every(({ part }) => Number.isNaN(part.top)))
        gap += Math.min(...row.map(({ height, part }) => height - part.height));
    }
  }
}
