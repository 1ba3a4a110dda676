import type { PickOwner } from '#game';
import { neighboursOf } from '#game';

/** Features that use up heroes or add to them, as soon as there are such. */
interface Neighbours {
  readonly cardFukushoGrid?: { isSISCard(onlyId: number): boolean };
  readonly jewIntensMan?: PickOwner;
  readonly jewUpgradeMan?: PickOwner;
  readonly breakCardSkill?: PickOwner;
}

export const neighbours = neighboursOf<Neighbours>();
