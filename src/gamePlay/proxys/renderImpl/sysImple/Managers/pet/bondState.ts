import { MyLogicData, SysRef } from '#game';
import type { PetRelationTpl } from './PetRelationTpl';
import type { PetTpl } from './PetTpl';

/** A pet of a bond at its present star; 0 is one that the player lacks. */
export interface BondPet {
  readonly tpl: PetTpl;
  readonly curStar: number;
}

export const petsOf = ({ costId }: PetRelationTpl): BondPet[] =>
  costId.flatMap((id) => {
    const tpl = SysRef.pet.getPetById(id);
    return tpl ? [{ tpl, curStar: SysRef.pet.getCurStar(tpl.sign) }] : [];
  });

/** All its pets have the stars that it needs. */
export const isReady = (bond: PetRelationTpl): boolean =>
  petsOf(bond).every(({ curStar }, i) => curStar >= (bond.starList[i] ?? 0));

/** How many of the stars that it needs its pets have. */
export function starsOf(bond: PetRelationTpl): { readonly have: number; readonly need: number } {
  const needs = petsOf(bond).map(({ curStar }, i) => ({ curStar, need: bond.starList[i] ?? 0 }));
  return {
    have: needs.reduce((sum, { curStar, need }) => sum + Math.min(curStar, need), 0),
    need: needs.reduce((sum, { need }) => sum + need, 0),
  };
}

export const canPayBond = ({ costSrc }: PetRelationTpl): boolean => !MyLogicData.isNotEnough(costSrc);
