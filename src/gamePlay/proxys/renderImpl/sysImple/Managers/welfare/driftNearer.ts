import type { Sprite } from '#engine';
import { Ease, Tween } from '#engine';

const DRIFT = 600;
/** Those that still drift. */
const drifting = new WeakSet<Sprite>();

/** Whatever floats comes in from the place behind its own. The first is the nearest. */
export function driftNearer(places: readonly Sprite[]): void {
  if (places.some((place) => drifting.has(place))) return;
  for (const [i, place] of places.slice(0, -1).entries()) {
    if (!place.visible) continue;
    const { width, x, y } = places[i + 1];
    const scale = width / place.width;
    const complete = (): void => void drifting.delete(place);
    drifting.add(place);
    Tween.from(place, { x, y, scaleX: scale, scaleY: scale }, DRIFT, { ease: Ease.cubicOut, complete });
  }
}
