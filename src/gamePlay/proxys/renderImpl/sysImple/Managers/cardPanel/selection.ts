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
