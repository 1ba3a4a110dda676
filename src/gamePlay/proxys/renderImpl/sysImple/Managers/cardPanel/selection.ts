/** A hero, or one unit of an item, that pays a part of a cost. */
export interface Chosen {
  readonly isCard: boolean;
  readonly card: true;
  /** The hero that was asked for; 0 for any of a camp, -1 where items don't count. */
  readonly starCardId: number;
  readonly camp: number;
  readonly star: number;
  readonly OnlyID?: number;
  /** The item's number times 10000, and a running number. */
  readonly starid?: number;
}

/** Certain heroes, and those of a camp. */
export const Kind = { CARD: 0, CAMP: 1 } as const;
/** By kind, by the slot's index, by the hero's or the unit's id. */
export type Selection = Readonly<Record<number, Readonly<Record<number, Readonly<Record<number, Chosen>>>>>>;
export type SlotCounts = Readonly<Record<number, number>>;

/** Hears of what was chosen for its costs. */
export interface PickOwner {
  refreshCardData(counts: SlotCounts, selection: Selection): void;
  /** Whether the hero of this place is the one that grows, and not used up. */
  keeps?(index: number): boolean;
}

/** Heroes that a place of a cost list takes, as the picker is asked for them. */
export interface HeroRequest {
  readonly index: number;
  /** A certain hero; 0 is any of a camp, -1 the same without items. */
  readonly id?: number;
  /** The hero that grows by it. */
  readonly onlyid?: number;
  readonly count: number;
  readonly camp?: number;
  readonly star?: number;
  /** The player chooses. Else free heroes fill the place at once. */
  readonly open?: boolean;
  /** The panel of star tasks hears of the choice. */
  readonly task?: boolean;
  readonly man?: PickOwner | null;
  readonly desc?: string;
  /** No items in place of a certain hero: so it is unless this is false. */
  readonly notSelf?: boolean;
  /** Items in place of any of a camp: so it is unless this is false. */
  readonly isUniversal?: boolean;
}

/** What a slot takes: a certain hero, or any of a camp and a star. */
export const heroRequest = (slot: {
  readonly index: number;
  readonly count: number;
  readonly isCard?: boolean;
  readonly id: number;
  readonly camp: number;
  readonly star: number;
}): HeroRequest => {
  const { camp, count, id, index, isCard, star } = slot;
  return isCard ? { index, count, id } : { index, count, camp, star };
};

const UNIT = 10_000;
export const unitId = (item: number, n: number): number => item * UNIT + n;
export const itemOfUnit = (starid: number): number => Math.floor(starid / UNIT);

/** The same as requests want it. */
export function spentOf(selection: Selection) {
  const of = (kind: number): Chosen[] => Object.values(selection[kind] ?? {}).flatMap((slot) => Object.values(slot));
  const heroes = (kind: number): number[] => of(kind).flatMap(({ OnlyID }) => OnlyID ?? []);
  const items = (chosen: readonly Chosen[]): number[] =>
    chosen.flatMap(({ starid }) => (starid ? itemOfUnit(starid) : []));
  const isStandIn = ({ camp, star }: Chosen): boolean => camp !== 0 || star !== 0;
  const ofCamps = of(Kind.CAMP);
  return {
    Parm1OnlyId: heroes(Kind.CARD),
    Parm1Item: items(of(Kind.CARD)),
    Parm2OnlyId: heroes(Kind.CAMP),
    Parm2Item: items(ofCamps.filter(isStandIn)),
    Parm3Item: items(ofCamps.filter((chosen) => !isStandIn(chosen))),
  };
}
