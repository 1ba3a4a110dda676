/*
 * Gives the code for battle results one typed way to reach other managers without importing their
 * classes. Each field is optional, so callers go through `?.` and settle what a missing manager
 * means for them.
 */
import type { ManagerBase } from '#src/gamePlay/proxys/renderImpl/sysImple/ManagerBase';
import { neighboursOf } from '#src/gamePlay/proxys/renderImpl/sysImple/neighboursOf';
import type { Card } from '../../card/cardBase/Card';

/** Managers that results of battles speak to, as soon as there are such. */
interface Neighbours {
  readonly zhuJueGongFa?: { isMaxExp(): boolean };
  readonly beStrong?: ManagerBase;
  readonly cardMain?: ManagerBase & {
    openCard(card: Card): void;
    /**
     * An object or null; `canRise` only asks whether there is one.
     */
    checkUpLev(card: Card): object | null;
    checkUpRank(card: Card): boolean;
    checkUpStar(card: Card): boolean;
    hasWork(card: Card, funID: number): boolean;
  };
  readonly cardFormatManager?: ManagerBase & { openID?(type: number): void };
}

export const neighbours = neighboursOf<Neighbours>();
