/*
 * Gives typed access to the managers of other features that pets draw strength from or lead to.
 * Each manager is optional, so a caller must allow for one that isn't there, for instance with
 * `?.`.
 */
import type { AttrPair } from '#game';
import { neighboursOf } from '#game';
import type { OwnPet } from './Pets';

/** What strengthens pets, and where their page leads. */
interface Neighbours {
  readonly weaponStoreMan?: { getPetAttrByShenbing(): readonly AttrPair[] };
  readonly petStarMapManager?: {
    getAttrByPetSignAttType(type: number, sign: number): number;
    getAttrByPetSign(sign: number): readonly AttrPair[];
    getAttrPetConsstell(type: number, sign: number, isExcludePre?: boolean): number;
    /** In ten-thousandths. */
    getAddCpCons(sign: number): number;
    checkTip(sign: number): boolean;
    showPanel(info: { readonly petSign: number; readonly actPet: OwnPet }): void;
  };
  readonly petConstellationManager?: { checkTip(): boolean; isOpenFun(tip: boolean): boolean };
}

export const neighbours = neighboursOf<Neighbours>();
