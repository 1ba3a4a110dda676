import type { CampSlot, HeroSlot } from './StarBook';

/** A hero that could be used up. */
export interface Candidate {
  readonly id: number;
  readonly camp: number;
  readonly star: number;
}
export interface StarCosts {
  readonly heroes: readonly HeroSlot[];
  readonly camps: readonly CampSlot[];
  /** Item id and count. */
  readonly items: readonly (readonly [id: number, count: number])[];
  readonly anyOf?: readonly number[];
  readonly anyCount?: number;
}
export interface Stock {
  /** Heroes that are free. */
  readonly heroes: readonly Candidate[];
  /** Camps whose items may stand in for a hero of this one. */
  readonly campsFor: (camp: number) => readonly number[];
  /** The item for a certain hero (1) or for any of the camp (0); 0 when there is none. */
  readonly standIn: (camp: number, star: number, type: 0 | 1) => number;
  readonly count: (item: number) => number;
  /** Without it only certain heroes count, and items aren't asked for. */
  readonly crystal: boolean;
}

const ANY = -1;

/** Whether a hero could be used up for these costs at all. */
export function isWanted({ heroes, camps }: StarCosts, hero: Candidate): boolean {
  return heroes.some(({ id }) => id === hero.id) || camps.some((slot) => fits(slot, hero));
}

/** Whether the stock covers all costs together. Each hero and each item counts once. */
export function coversCosts({ heroes, camps, items, anyOf = [], anyCount = 0 }: StarCosts, stock: Stock): boolean {
  const named = heroes.map((slot) => ({ ...slot, have: 0 }));
  const any = camps.map((slot) => ({ ...slot, have: 0 }));
  for (const hero of stock.heroes) {
    const place = named.find(({ id, count, have }) => id === hero.id && have < count);
    if (place) place.have++;
    else if (stock.crystal) {
      const other = any.find((slot) => slot.have < slot.count && fits(slot, hero));
      if (other) other.have++;
    }
  }
  const isFilled = (slots: readonly (CampSlot & { have: number })[], type: 0 | 1): boolean => {
    const left = new Map<number, number>();
    return slots.every((slot) => {
      for (const camp of stock.campsFor(slot.camp)) {
        const item = stock.standIn(camp, slot.star, type);
        if (!item || slot.have >= slot.count) continue;
        const rest = left.get(item) ?? stock.count(item);
        const taken = Math.min(rest, slot.count - slot.have);
        left.set(item, rest - taken);
        slot.have += taken;
      }
      return slot.have > 0 && slot.have >= slot.count;
    });
  };
  if (!isFilled(named, 1)) return false;
  if (
    !isFilled(
      any.filter(({ count, star }) => count && star),
      0,
    )
  )
    return false;
  if (stock.crystal && items.some(([id, count]) => id && count && stock.count(id) < count)) return false;
  const together = anyOf.reduce((sum, id) => sum + stock.count(id), 0);
  return !anyOf.length || anyCount <= 0 || together >= anyCount;
}

function fits({ camp, star }: CampSlot, hero: Candidate): boolean {
  return (camp === ANY || camp === hero.camp) && star === hero.star;
}
