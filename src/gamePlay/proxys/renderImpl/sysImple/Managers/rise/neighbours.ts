/*
 * Describes the parts of other features that ascension calls, so that they are reached through one
 * typed object instead of direct imports.
 */
import type { Card, HeroRequest, ManagerBase, PickOwner, Selection, StarSlot, StarTask } from '#game';
import { neighboursOf } from '#game';

/** What a step costs. */
export interface StepCost extends StarSlot {
  readonly istask: true;
  /** Any of these. */
  readonly items?: readonly number[];
}

interface Neighbours {
  readonly starTaskPanel: { getMat(task: StarTask): readonly StepCost[]; choose(cost: StepCost, man: PickOwner): void };
  readonly cardStarBag: ManagerBase & {
    initData(tag: number): void;
    dropBusy(): boolean;
    holdsChoice(picks: Selection): boolean;
    showMe(asked: HeroRequest): void;
  };
  /**
   * This one may be absent, so callers have to use optional chaining.
   */
  readonly cardFukushoGrid?: { isSISCard(onlyId: number): boolean };
  readonly cardMain: { readonly card: Card | null };
}

export const neighbours = neighboursOf<Neighbours>();
