import { SysRef } from '#game';

/** A hero that was chosen to be used up, or one unit of an item in its place: 10000 times its id, and a running number. */
interface Pick {
  readonly OnlyID?: number;
  readonly starid?: number;
}
/** By kind, by the cost's index, by the hero's or the unit's id. */
export type Picks = Readonly<Record<number, Readonly<Record<number, Readonly<Record<number, Pick>>>>>>;
export type PickCounts = Readonly<Record<number, number>>;

/** Features that battle arrays speak to, as soon as there are such. */
interface Neighbours {
  readonly guideManager?: { readonly running: boolean; readonly guideId: number };
  /** Chooses the heroes that are used up. */
  readonly cardStarBag?: {
    initData(tag: number): void;
    showMe(
      index: number,
      id: number,
      onlyid: number,
      count: number,
      camp: number,
      star: number,
      open: boolean,
      task: boolean,
      man: { refreshCardData(counts: PickCounts, picks: Picks): void },
      desc: string,
      notSelf: boolean,
      isUniversal: boolean,
    ): void;
  };
}

export const neighbours = SysRef as Neighbours;
