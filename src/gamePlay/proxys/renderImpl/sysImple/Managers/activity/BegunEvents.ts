import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { single } from '#src/kelto/framework/single';
import type { ActivityMainTpl } from './ActivityMainTpl';

type Kind = Pick<ActivityMainTpl, 'subType' | 'type'>;

/** Activities in which players below their level may have something of their own, such as tokens or points. */
export class BegunEvents {
  private readonly _begun = new Map<string, () => boolean>();

  /** `isBegun` tells whether the player has. */
  add(type: number, subType: number, isBegun: () => boolean): void {
    this._begun.set(keyOf({ type, subType }), isBegun);
  }

  has(kind: Kind): boolean {
    return this._begun.get(keyOf(kind))?.() ?? false;
  }
}

const keyOf = ({ subType, type }: Kind): string => `${type}_${subType}`;

/** Whether the player's level hides it: nobody loses sight of what they have begun. */
export const isTooYoungFor = (row: ActivityMainTpl): boolean =>
  (MyLogicData.getLevel() || 1) < row.openLev && !single(BegunEvents).has(row);
