import { numbers } from '../lists';
import type { GrownDay } from './grownDays';
import { grownDays } from './grownDays';

/** Between two days people grow evenly, but for the star of which they are proudest. */
export function grownOn(day: number): GrownDay {
  const next = Math.max(
    1,
    grownDays.findIndex((each) => each.day >= day),
  );
  const [from, to] = grownDays.slice(next - 1);
  const part = (day - from.day) / (to.day - from.day);
  const between = (a: number, b: number): number => a + (b - a) * part;
  const later = new Map(numbers(to.attrs).map(([type, value]) => [type, value]));
  return {
    day,
    level: Math.floor(between(from.level, to.level)),
    best: part < 1 ? from.best : to.best,
    lev: Math.round(between(from.lev, to.lev)),
    star: between(from.star, to.star),
    insqua: Math.round(between(from.insqua, to.insqua)),
    art: Math.round(between(from.art, to.art)),
    arts: Math.round(between(from.arts, to.arts)),
    attrs: numbers(from.attrs)
      .map(([type, value]) => `${type}_${Math.round(between(value, later.get(type) ?? value))}`)
      .join('|'),
  };
}
