/*
 * Gives battle code typed access to other managers without importing them. The field and step
 * classes are imported as types alone, so loading this module loads neither of them.
 */
import type { pbSingleCardAction } from '#netData';
import { neighboursOf } from '../../neighboursOf';
import type { BattleStep } from './field/BattleStep';
import type { CombatFieldBase } from './field/CombatFieldBase';

/** Managers that battles speak to, as soon as there are such. */
interface Neighbours {
  /**
   * Unlike the other entries this one is not optional: callers use it unchecked, so it has to be
   * there before a battle creates its first step.
   */
  readonly battleActions: { create(field: CombatFieldBase, entry: pbSingleCardAction): BattleStep };
  readonly guideManager?: {
    pushGuide(
      id: number,
      again?: boolean,
      options?: { cb?: () => void; isClear?: boolean; forceGuide?: boolean },
    ): void;
  };
  readonly beautyManager?: { getTpl(beautyId: number): { readonly rHead: string } | null };
  readonly fmtSumPanel?: { showSum(onCamps: readonly number[], haveSpecialCamp: boolean): void };
  readonly videoManager?: { handleVideo(video: number): void; bringsBack(video: number): boolean };
  readonly zhenfaTips?: { open(array: { readonly type: number; readonly lev: number }): void };
}

export const neighbours = neighboursOf<Neighbours>();

/** The picture of a companion; '' for an empty place. */
export const beautyHead = (id: number): string => neighbours.beautyManager?.getTpl(id)?.rHead ?? '';
