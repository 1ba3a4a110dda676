import { CoinType, SysRef } from '#game';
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

export const canPayBond = ({ costSrc }: PetRelationTpl): boolean =>
  costSrc.every(({ type, value }) => CoinType.getCoinNum(type) >= value);
