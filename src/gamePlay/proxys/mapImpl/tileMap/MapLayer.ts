import { Sprite } from '#engine';

/** All that moves with the map. It lies on whole pixels, so that tiles leave no seams. */
export class MapLayer extends Sprite {
  override set x(value: number) {
    super.x = Math.floor(value);
  }
  override set y(value: number) {
    super.y = Math.floor(value);
  }
}
