import { Sprite } from '#engine';
import { ThreeRealmsInfo } from '#game';
import { MapGridManager } from './MapGridManager';
import { startDrawLine } from './roads';

/** Roads are drawn so far to both sides of a finger. */
const AROUND = 1100;
/** Roads are drawn so far above and below a finger. */
const ABOVE = 1400;

/** The roads around a point of the map. */
export class RoadLayer extends Sprite {
  private readonly _grid = new MapGridManager(ThreeRealmsInfo.fortTpl.values());

  drawAround(x: number, y: number): void {
    const scale = this.parent?.scaleX ?? 1;
    const wide = AROUND / scale;
    const high = ABOVE / scale;
    const area = { left: x - wide, right: x + wide, top: y - high, bottom: y + high };
    this.graphics.clear();
    startDrawLine(this.graphics, this._grid.getVisiblePoints(area));
  }
}
