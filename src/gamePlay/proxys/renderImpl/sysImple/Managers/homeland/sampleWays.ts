import type { Sprite } from '#engine';
import { Point } from '#engine';

const STEPS = 25;

/** The points of a curve through the middles between these places, so that it has no corners. */
function curveThrough(places: readonly Readonly<Pick<Point, 'x' | 'y'>>[]): Point[] {
  const middle = (a: number, b: number): number => (a + b) / 2;
  const ends = places.map((place, i) => {
    const next = places[i + 1] ?? place;
    return i === 0 ? place : { x: middle(place.x, next.x), y: middle(place.y, next.y) };
  });
  return places.slice(1).flatMap((turn, i) =>
    Array.from({ length: STEPS }, (_, step) => {
      const t = step / STEPS;
      const along = (axis: 'x' | 'y'): number =>
        (1 - t) ** 2 * ends[i][axis] + 2 * t * (1 - t) * turn[axis] + t ** 2 * ends[i + 1][axis];
      return new Point(along('x'), along('y'));
    }),
  );
}

/** The ways that a scene has drawn by places, in the order of their numbers. */
export const sampleWays = (ways: readonly Sprite[]): Point[][] => ways.map(({ children }) => curveThrough(children));
