/*
 * Joins the task templates with the player's states by index and puts the rows in the order in
 * which the list shows them.
 */
import type { pbNianMonsterTask } from '#netData';
import { claimPlace } from '#src/game/orv/render/sysTools/utils/claims';
import type { NianMonsterTaskTpl } from './NianMonsterTaskTpl';

export interface TaskRow {
  readonly tpl: NianMonsterTaskTpl;
  /** How far the player has come. */
  readonly condition: number;
  /**
   * Stays true after the claim, so it has to be read together with `hasGet`.
   */
  readonly canGet: boolean;
  readonly hasGet: boolean;
  /** Of `NianMonsterTools.Type`. */
  readonly type: number;
}

/** Those that can be claimed come first, claimed ones last. */
export function taskRows(
  tpls: readonly NianMonsterTaskTpl[],
  states: readonly pbNianMonsterTask[],
  type: number,
  isNeedSort = true,
): TaskRow[] {
  const rows = tpls.map((tpl) => {
    const state = states.find(({ index }) => index === tpl.index);
    // A task without a state counts as not begun: progress 0 and not claimed.
    const condition = Number(state?.value ?? 0);
    // Progress must be above 0 as well, so a task that asks for 0 is not claimable from the start.
    return { tpl, condition, type, canGet: condition > 0 && condition >= tpl.condition, hasGet: !!state?.bget };
  });
  // Sorts the array made above, so the templates passed in keep their order.
  return isNeedSort ? rows.sort((a, b) => claimPlace(a) - claimPlace(b)) : rows;
}
