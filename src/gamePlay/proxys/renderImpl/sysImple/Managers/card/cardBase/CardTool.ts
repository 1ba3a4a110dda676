import type { Int64 } from '#netData';

type Ids = readonly Int64[];

/** Lookups among the player's heroes. So far there are none. */
export class CardTool {
  /** Copies of a hero that may be used up. */
  static getNumByCard(_id: number, _without: Ids = []): number {
    return 0;
  }

  static getNumByCamp(_star: number, _camp = -1, _noFight = false, _without: Ids = []): number {
    return 0;
  }

  /** Camps whose items may stand in for a hero of this one. */
  static getCampArr1(camp: number): readonly number[] {
    return [camp];
  }

  /** Camps whose heroes a cost of this one takes. */
  static getCampArr2(camp: number): readonly number[] {
    return [camp];
  }
}
