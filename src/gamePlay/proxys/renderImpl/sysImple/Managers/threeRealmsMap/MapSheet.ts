import { Box } from '#engine';

/** What shows a part of the map. The wheel brings it nearer. */
export class MapSheet extends Box {
  turned: ((delta: number) => void) | null = null;

  override onWheel(delta: number, axis: 'x' | 'y'): boolean {
    if (axis === 'y') this.turned?.(delta);
    return true;
  }
}
