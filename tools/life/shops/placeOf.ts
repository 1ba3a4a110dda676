import type { Keeper } from '../Keeper';
import { families, longings, wishes } from './wishes';

/** Pieces of heroes, and heroes as items, by the hero's sign. */
const HEROES = 510_000;
const END = 530_000;
const SIGNS = 10_000;

/** How soon somebody buys an item, the first at 0; -1 is nothing that anybody needs now. */
export function placeOf(item: number, keeper: Keeper): number {
  const { heroes, team } = keeper;
  if (longings.includes(item)) return longings.indexOf(item);
  const first = longings.length;
  if (item >= HEROES && item < END) {
    const isDear = team.favourites.some((hero) => heroes.signOf(hero) === item % SIGNS);
    return isDear ? first : -1;
  }
  const wish = wishes.findIndex(([wanted, most]) => wanted === item && keeper.count(item) < most);
  if (wish >= 0) return first + 1 + wish;
  return families.some(([from, to]) => item >= from && item <= to) ? first + 1 + wishes.length : -1;
}
