import type { Card, ManagerBase, Selection, SlotCounts, StarSlot, StarTask } from '#game';
import { neighboursOf } from '#game';

/** What a step costs. */
export interface StepCost extends StarSlot {
  readonly istask: true;
  /** Any of these. */
  readonly items?: readonly number[];
}
/** Hears of what was chosen. */
interface Chooser {
  refreshCardData(counts: SlotCounts, selection: Selection): void;
}

interface Neighbours {
  readonly starTaskPanel: { getMat(task: StarTask): readonly StepCost[]; choose(cost: StepCost, man: Chooser): void };
  readonly cardStarBag: ManagerBase & {
    initData(tag: number): void;
    dropBusy(): boolean;
    showMe(
      index: number,
      id: number,
      onlyid: number,
      count: number,
      camp: number,
      star: number,
      open: boolean,
      task: boolean,
      man: Chooser,
    ): void;
  };
  readonly cardFukushoGrid?: { isSISCard(onlyId: number): boolean };
  readonly cardMain: { readonly card: Card | null };
}

export const neighbours = neighboursOf<Neighbours>();
