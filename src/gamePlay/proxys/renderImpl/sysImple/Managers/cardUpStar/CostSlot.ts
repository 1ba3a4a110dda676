import type { Card, Chosen, ItemRecord, PickOwner } from '#game';
import { borrowersOf, CardPanel, CardTool, CardTpl, Kind, MyLogicData, unitId } from '#game';

/** What a place of a cost list asks for. */
export interface CostSlot {
  readonly index: number;
  /** A certain hero; 0 is any of a camp, -1 the same without items. */
  readonly id: number;
  /** The hero that grows by it. */
  readonly onlyid: number;
  readonly count: number;
  readonly camp: number;
  readonly star: number;
  /** Items may stand in for heroes. */
  readonly takesItems: boolean;
  /** Any of these items, and no heroes. */
  readonly items?: readonly number[];
  readonly isTask: boolean;
  readonly man: PickOwner | null;
  readonly desc: string;
}

/** Something that can pay a part of it. */
export interface Candidate {
  readonly key: number;
  readonly hero?: Card;
  /** One unit of it. */
  readonly item?: ItemRecord;
  readonly chosen: Chosen;
  /** Marked in the open list. */
  isPicked: boolean;
}

const OF_CAMP = 0;
const NAMED = 1;
const MOST_UNITS = 10;

export const kindOf = ({ id }: CostSlot): number => (id === 0 ? Kind.CAMP : Kind.CARD);

/** Owned heroes that fit, as they came. */
export const heroesFor = ({ camp, id, items, onlyid, star }: CostSlot): Card[] => {
  if (items) return [];
  if (id > 0) return CardTool.getCardsById(id, onlyid);
  return CardTool.getCardsByCamp(camp, star, onlyid, { needChao: true });
};

export const asCandidate = (slot: CostSlot, hero: Card): Candidate => ({
  key: hero.OnlyID,
  hero,
  chosen: { ...marksOf(slot), camp: hero.Camp, star: hero.Star, OnlyID: hero.OnlyID },
  isPicked: false,
});

/** Items that stand in for heroes, one entry a unit. */
export function unitsFor(slot: CostSlot): Candidate[] {
  const { count, items, takesItems } = slot;
  if (!takesItems) return [];
  const { camp, star } = slot.id > 0 ? (CardTpl.queryByID(slot.id) ?? slot) : slot;
  const kind = slot.id > 0 ? NAMED : OF_CAMP;
  const standIns = (): number[] =>
    CardTool.getCampArr1(camp).flatMap((each) => CardPanel.getMe().getItem(each, star, kind)?.id ?? []);
  const ids = items?.toSorted((a, b) => b - a) ?? standIns();
  const most = items ? count : MOST_UNITS;
  const units = ids
    .flatMap((id) => MyLogicData.data.bag.getItemsByBaseId(id))
    .flatMap((stack) => Array<ItemRecord>(Math.min(most, stack.dwCount)).fill(stack));
  return units.map((item, i) => {
    const starid = unitId(item.dwBaseId, i + 1);
    const chosen = { ...marksOf(slot), camp: items ? 0 : camp, star: items ? 0 : star, starid };
    return { key: starid, item, chosen, isPicked: false };
  });
}

const HAS_TASKS = 7;

/** What may be taken without a question, those first that the player loses least by. */
export function leastGrown(list: readonly Candidate[]): Candidate[] {
  const levelOf = ({ hero }: Candidate): number => hero?.Level ?? 0;
  const powerOf = ({ hero }: Candidate): number => hero?.Cp ?? 0;
  const bestBySign = new Map(CardTool.getSortCpCards().map((card) => [card.Sign, card]));
  const isBest = ({ hero }: Candidate): number => (hero && bestBySign.get(hero.Sign) === hero ? 1 : 0);
  return list
    .filter(({ hero }) => !hero?.disOper(false, HAS_TASKS) && !borrowersOf(hero))
    .sort((a, b) => levelOf(a) - levelOf(b) || isBest(a) - isBest(b) || powerOf(a) - powerOf(b));
}

/** Free ones, the best grown first. */
export const mostGrown = (list: readonly Candidate[]): Candidate[] =>
  list
    .filter(({ hero }) => hero && !hero.disOper())
    .sort((a, b) => b.hero!.Level - a.hero!.Level || b.hero!.Cp - a.hero!.Cp);

/** Those that are free first, and of these the least grown of each kind. */
export function sortHeroes(heroes: readonly Card[]): Card[] {
  const isBusy = (card: Card): number => (card.disOper() ? 1 : 0);
  return heroes.toSorted((a, b) => isBusy(a) - isBusy(b) || a.Camp - b.Camp || a.Sign - b.Sign || a.Level - b.Level);
}

const marksOf = (slot: CostSlot) => ({ isCard: kindOf(slot) === Kind.CARD, card: true, starCardId: slot.id }) as const;
