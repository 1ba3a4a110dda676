import { timer } from '#engine';
import type { GridEntry } from './GridItem';
import { IconGrid } from './IconGrid';

interface Cooling {
  /** Ms, and the engine time at which they began. */
  readonly dwRestCDTime?: number;
  readonly lastCDTime?: number;
}

/** An item's icon that shows how long it can't be used. Taps do nothing. */
export class BagGrid extends IconGrid {
  constructor(info: GridEntry | null = null, gridWidth = 120, gridHeight = 120, aptIconId: string | null = null) {
    super(info, gridWidth, gridHeight, aptIconId);
  }

  checkCD(): void {
    const { dwRestCDTime = 0, lastCDTime = 0 } = (this._info ?? {}) as Cooling;
    const rest = dwRestCDTime + lastCDTime - timer.now;
    if (rest > 0) this.startColdMe(dwRestCDTime);
  }

  protected override clickHandler(): void {}
}
