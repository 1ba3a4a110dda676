import type { StarBook, StarEntry } from './StarBook';

/** A place of the star tab's cost list. */
export interface StarSlot {
  readonly index: number;
  /** The hero that is to rise. */
  readonly onlyid: number;
  readonly isUpStar: true;
  /** A certain hero, any of a camp, or an item. */
  readonly isCard?: true;
  readonly isCamp?: true;
  readonly isitem?: true;
  /** The hero, or the item that stands for any of the camp. */
  readonly id: number;
  readonly dwBaseId?: number;
  readonly name: string;
  readonly camp: number;
  readonly star: number;
  readonly count: number;
  /** Chosen so far; of items what the player has. */
  curCount: number;
  tip: boolean;
  /** The item that pays it in place of heroes; 0 for none. */
  standIn?: number;
  /** The form of whom a place for any of a camp uses up, of several the best: nobody loses a hero unseen. */
  payer?: number;
  choose?(): void;
}

/** Certain heroes first, then those of camps, then items. */
export function slotsOf(entry: StarEntry, onlyid: number, book: StarBook, count: (item: number) => number): StarSlot[] {
  const fresh = { onlyid, isUpStar: true, tip: false, curCount: 0 } as const;
  const slots: Omit<StarSlot, 'index'>[] = [
    ...entry.cost.map((slot) => ({ ...fresh, ...slot, isCard: true as const })),
    ...entry.camp.map((slot) => {
      const item = book.itemOf(slot.camp, slot.star);
      return { ...fresh, ...slot, isCamp: true as const, id: item?.id ?? 0, name: item?.name ?? '' };
    }),
    ...entry.srcCost.map(({ baseInfo, dwBaseId, dwCount }) => ({
      ...fresh,
      isitem: true as const,
      id: dwBaseId,
      dwBaseId,
      name: baseInfo?.name ?? '',
      camp: -1,
      star: 0,
      count: dwCount,
      curCount: count(dwBaseId),
    })),
  ];
  return slots.map((slot, index) => ({ ...slot, index }));
}
