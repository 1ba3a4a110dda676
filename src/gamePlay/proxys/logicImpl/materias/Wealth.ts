import type { Int64 } from '#netData';
import { WealthType } from '../types/WealthType';
import { Record } from './Record';

/** What the player has of each currency and counter. Only the server changes it. */
export class Wealth extends Record<{ [type: number]: Int64 }> {
  constructor() {
    // So that there is always a ratio of experience.
    super({ [WealthType.MAX_EXP]: 1 });
  }

  /** 0 when the server has told of none. `v` gives amounts too large for exact numbers as the server wrote them. */
  getNumByType(type: number): number {
    return Number(this.v(type) ?? 0);
  }

  getNumByResType(type: number): number {
    return this.getNumByType(type);
  }

  get gold(): number {
    return this.getNumByType(WealthType.GOLD);
  }
  get yb(): number {
    return this.getNumByType(WealthType.YB);
  }
  get curExp(): number {
    return this.getNumByType(WealthType.CUR_EXP);
  }
  get maxExp(): number {
    return this.getNumByType(WealthType.MAX_EXP);
  }
  get level(): number {
    return this.getNumByType(WealthType.LEVEL);
  }
  get experience(): number {
    return this.getNumByType(WealthType.EXPERIENCE);
  }
  get vaultGold(): number {
    return this.getNumByType(WealthType.VAULT_GOLD);
  }
  get friendPoint(): number {
    return this.getNumByType(WealthType.FRIEND_POINT);
  }
  get OrderEnergy(): number {
    return this.getNumByType(WealthType.ORDER_ENERGY);
  }
  get ladderScore(): number {
    return this.getNumByType(WealthType.LADDER_SCORE);
  }
  get fmtActiveState(): number {
    return this.getNumByType(WealthType.FMT_ACTIVE_STATE);
  }
  get GetGalleryPoints(): number {
    return this.getNumByType(WealthType.GRT_GALLERY_POINTS);
  }
}
