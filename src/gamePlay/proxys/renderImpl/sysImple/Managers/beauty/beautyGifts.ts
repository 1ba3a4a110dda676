import { ItemTpl } from '#game';
import type { stBaseItemInfo } from '#netData';

/** Gifts that go at once. */
export const MOST = 20;
/** Gifts from this quality on are given by hand only. */
const RARE = 4;

/** A single gift of the bag. */
export interface BeautyGift {
  readonly dwBaseId: number;
  readonly dwCount: 1;
  readonly index: number;
  readonly quality: number;
  /** The favour that it wins. */
  readonly addExp: number;
}

/** One for each that the player has: what she likes first, then the plainest. */
export function giftsOf(
  kinds: readonly { readonly itemId: number; readonly addExp: number }[],
  countOf: (item: number) => number,
  liked: number,
): BeautyGift[] {
  return kinds
    .map((kind) => ({ ...kind, quality: ItemTpl.queryByID(kind.itemId)?.quality ?? 0 }))
    .sort((a, b) => Number(b.itemId === liked) - Number(a.itemId === liked) || a.quality - b.quality)
    .flatMap(({ addExp, itemId, quality }) =>
      Array.from({ length: countOf(itemId) }, () => ({ dwBaseId: itemId, dwCount: 1 as const, quality, addExp })),
    )
    .map((gift, index) => ({ ...gift, index }));
}

/** Common gifts in their order, until her favour is full. */
export function autoChoice(gifts: readonly BeautyGift[], exp: number, maxExp: number): ReadonlySet<BeautyGift> {
  const chosen = new Set<BeautyGift>();
  let sum = exp;
  for (const gift of gifts) {
    if (chosen.size >= MOST || sum >= maxExp) break;
    if (gift.quality >= RARE) continue;
    chosen.add(gift);
    sum += gift.addExp;
  }
  return chosen;
}

/** By item, in the order of their ids. */
export function grouped(gifts: Iterable<BeautyGift>): stBaseItemInfo[] {
  const counts = new Map<number, number>();
  for (const { dwBaseId } of gifts) counts.set(dwBaseId, (counts.get(dwBaseId) ?? 0) + 1);
  return [...counts].sort(([a], [b]) => a - b).map(([itemid, itemcount]) => ({ itemid, itemcount }));
}
