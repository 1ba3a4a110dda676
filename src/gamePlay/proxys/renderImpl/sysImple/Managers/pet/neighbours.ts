import type { AttrPair } from '#game';
import { neighboursOf } from '#game';

/** What strengthens pets, and where their page leads. */
interface Neighbours {
  readonly weaponStoreMan?: { getPetAttrByShenbing(): readonly AttrPair[] };
  readonly petStarMapManager?: {
    getAttrByPetSignAttType(type: number, sign: number): number;
    getAttrPetConsstell(type: number, sign: number, isExcludePre?: boolean): number;
    /** In ten-thousandths. */
    getAddCpCons(sign: number): number;
    checkTip(sign: number): boolean;
  };
  readonly petConstellationManager?: { checkTip(): boolean };
}

export const neighbours = neighboursOf<Neighbours>();
