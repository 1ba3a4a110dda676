import type { ItemEntry } from '#game';
import type { stBaseItemInfo } from '#netData';

/** The box that each prize came out of, in the order won; -1 is none. The grand prize has the last one, once all others are gone. */
export function placesOf(pool: readonly ItemEntry[], grand: ItemEntry, won: readonly stBaseItemInfo[]): number[] {
  const places = won.map(() => -1);
  const take = ({ dwBaseId, dwCount }: ItemEntry, box: number): boolean => {
    const at = won.findIndex(
      ({ itemcount, itemid }, i) => places[i] < 0 && itemid === dwBaseId && Number(itemcount) === dwCount,
    );
    if (at >= 0) places[at] = box;
    return at >= 0;
  };
  const found = pool.map(take);
  if (found.every(Boolean)) take(grand, pool.length);
  return places;
}

/** Boxes that are empty before the newest prize shows: the light still runs over its own. */
export function emptiedBefore(places: readonly number[], size: number): ReadonlySet<number> {
  const isAll = places.length === size + 1;
  return new Set(isAll ? Array.from({ length: size + 1 }, (_, box) => box) : places.slice(0, -1));
}

/** What a draw has brought: the last one also brings the grand prize. */
export const drawnLast = (won: readonly stBaseItemInfo[], size: number): stBaseItemInfo[] =>
  won.slice(won.length === size + 1 ? -2 : -1).reverse();
