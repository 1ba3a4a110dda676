import type { Place } from '../../../../game/orv/render/sysTools/utils/MyMath';
import { toward } from '../publics/toward';

/** The next place on the straight way, at most so far along each axis. */
export function flyStep(from: Place, to: Place, mostX: number, mostY: number): Place {
  const slope = Math.abs(to.y - from.y) / Math.abs(to.x - from.x);
  const isFlat = slope < mostY / mostX;
  return {
    x: toward(from.x, to.x, isFlat ? mostX : mostY / slope),
    y: toward(from.y, to.y, isFlat ? mostX * slope : mostY),
  };
}
