import type { Chance } from '#game';

/** A kind of charm, as far as diviners tell them apart. */
interface Kind {
  readonly id: number;
  readonly quality: number;
  readonly isFairy: boolean;
}

/** How often the next diviner takes over. */
export const PASSES_ON = 0.5;
/** The quality from which pools blend. */
const BLENDS = 3;

/** What somebody draws who sees charms of a quality, each as often as the others. */
export function seenBy(seen: number, kinds: readonly Kind[]): readonly Chance[] {
  const isSeen = ({ isFairy, quality }: Kind): boolean => {
    if (seen < BLENDS) return quality === seen;
    // The last two look beyond what the third one sees.
    if (seen > BLENDS) return quality === BLENDS;
    return quality === BLENDS - 1 || (quality === BLENDS && isFairy);
  };
  return kinds.filter(isSeen).map(({ id }) => ({ item: id, count: 1, weight: 1 }));
}
