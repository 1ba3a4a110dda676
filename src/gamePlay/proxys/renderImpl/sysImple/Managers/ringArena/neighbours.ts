/*
 * Types the managers this folder borrows from elsewhere; `csManager` and `partnerPanel` may be
 * absent and need a check.
 */
import type { ManagerBase } from '#game';
import { neighboursOf } from '#game';

interface Neighbours {
  readonly csManager?: ManagerBase;
  readonly goodTips: { openByID(dwBaseId: number): void };
  readonly partnerPanel?: ManagerBase & { showPanel(who: { readonly displayInfo: never }): void };
}

export const neighbours = neighboursOf<Neighbours>();
