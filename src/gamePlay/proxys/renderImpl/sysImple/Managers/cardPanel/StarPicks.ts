import type { Card } from '../card/cardBase/Card';
import { CardTool } from '../card/cardBase/CardTool';
import type { StarSlot } from './StarSlot';

/** A hero, or one unit of an item: 10000 times its id, and a running number. */
interface Pick {
  readonly OnlyID?: number;
  readonly starid?: number;
}
/** By kind (0 certain heroes, 1 heroes of a camp), by the slot's index, by the hero's or the unit's id. */
export type Picks = Readonly<Record<number, Readonly<Record<number, Readonly<Record<number, Pick>>>>>>;
export type PickCounts = Readonly<Record<number, number>>;

const UNIT = 10_000;

/** The same as "3.56" wants it. */
export function bodyOf(HeroOnlyId: number, picks: Picks) {
  const of = (kind: number): Pick[] => Object.values(picks[kind] ?? {}).flatMap((slot) => Object.values(slot));
  const heroes = (kind: number): number[] => of(kind).flatMap(({ OnlyID }) => OnlyID ?? []);
  const items = (kind: number): number[] => of(kind).flatMap(({ starid }) => (starid ? Math.floor(starid / UNIT) : []));
  return {
    ...{ HeroOnlyId, Parm1OnlyId: heroes(0), Parm1Item: items(0) },
    ...{ Parm2OnlyId: heroes(1), Parm2Item: items(1) },
  };
}

/** Fills every slot with free heroes, the least grown first: for as long as players can't choose themselves. */
export function pickFree(
  hero: Card,
  slots: readonly StarSlot[],
): { readonly counts: PickCounts; readonly picks: Picks } {
  const free = CardTool.getCards()
    .filter((card) => card !== hero && !CardTool.isInTeam(card.OnlyID) && card.disOper() === 0)
    .sort((a, b) => a.Level - b.Level);
  const used = new Set<Card>();
  const counts: Record<number, number> = {};
  const picks: Record<number, Record<number, Record<number, Pick>>> = { 0: {}, 1: {} };
  for (const { camp, count, id, index, isCard, isitem, star } of slots) {
    if (isitem) continue;
    const fits = (card: Card): boolean =>
      isCard ? card.CardID === id : CardTool.isSameByCamp(card.Camp, camp, card.Star, star);
    const chosen = free.filter((card) => !used.has(card) && fits(card)).slice(0, count);
    for (const card of chosen) used.add(card);
    counts[index] = chosen.length;
    picks[isCard ? 0 : 1][index] = Object.fromEntries(chosen.map(({ OnlyID }) => [OnlyID, { OnlyID }]));
  }
  return { counts, picks };
}
