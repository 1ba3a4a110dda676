import type { Place } from '#src/game/orv/render/sysTools/utils/MyMath';

/** The next place on the straight way, at most so far along each axis. */
export function flyStep(from: Place, to: Place, mostX: number, mostY: number): Place {
  const x = to.x - from.x;
  const y = to.y - from.y;
  const steps = Math.max(Math.abs(x) / mostX, Math.abs(y) / mostY);
  return steps <= 1 ? { x: to.x, y: to.y } : { x: from.x + x / steps, y: from.y + y / steps };
}
