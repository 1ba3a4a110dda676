import type { PetConstellationTpl } from './tpl/PetConstellationTpl';
import type { PetGeZiTpl } from './tpl/PetGeZiTpl';

/** Where a constellation is shown, which decides what can be done with it there. */
export const PetConsUseType = {
  /** A list to choose from: it only shows itself. */
  NOTGRAY_NOTBTN: 0,
  /** The list of all. */
  GRAY_NOTCHANGE: 1,
  /** A box of a star map: another one can take its place. */
  NOTGRAY_CHANGE: 2,
  /** What the list of all opens. */
  NOTGRAY_NOTCHANGE: 3,
  LIBRARY: 4,
} as const;

/** A constellation at one of its stars, and how it stands with the player. */
export type Constellation = Pick<
  PetConstellationTpl,
  | ('sign' | 'name' | 'icon' | 'quality' | 'lv' | 'uplvCost' | 'skill' | 'wearMax' | 'correlaProp')
  | ('isRandomAttr' | 'randomAttr' | 'isCanRefine' | 'refineCost' | 'addCp')
> & {
  /** The player's star of it; 0 before it is lit. */
  readonly currLv: number;
  readonly maxlv: number;
  /** It can be lit or raised now, as `tip`. */
  readonly isUplv: boolean;
  readonly tip: boolean;
  readonly isRefine: boolean;
  readonly isActivated: boolean;
  readonly isCanAct: boolean;
  readonly useType: number;
};

export interface ShownConstellation {
  readonly constell: Constellation | null;
  readonly useType?: number;
  /** Where it stands. */
  readonly box?: PetGeZiTpl;
}
