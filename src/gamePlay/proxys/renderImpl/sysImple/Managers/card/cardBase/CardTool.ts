import type { Int64 } from '#netData';
import { CardTpl } from '../CardTpl';

type Ids = readonly Int64[];

/** A hero as cells show one. */
export interface ShownCard {
  readonly Tpl: CardTpl | null;
  readonly Level: number;
}

/** Lookups among the player's heroes. So far there are none. */
export class CardTool {
  /** A hero that the player doesn't have. */
  static genCard(id: number, lev = 1): ShownCard {
    return { Tpl: CardTpl.queryByID(id), Level: lev };
  }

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
