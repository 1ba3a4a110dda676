/*
 * Turns a task into a perk row, sends its claim and leads to where it is done. A claimed task
 * shows as 'got' even if `canGet` is set as well. `go` follows `doAction` where there is one and
 * otherwise opens the chart, so other tasks without an action are marked `hasNoWay`.
 */
import type { PerkLook } from '#game';
import { GameAction, PerkRow, SysRef } from '#game';
import { StarOperation } from './StarOperation';
import type { StarTask } from './starTasks';

/** Tasks of this kind are done at the chart. */
const DRAWS = 2;
const TYPE = 46;
const CHART = 104;

/** A task of the nights of the stars. */
export class AstrologyTaskCell extends PerkRow<StarTask> {
  protected override lookOf({ canGet, hasGet, taskCondition, tpl }: StarTask): PerkLook {
    return {
      text: tpl.taskStr,
      progress: [taskCondition, tpl.taskCondition],
      items: tpl.rwd,
      state: hasGet ? 'got' : canGet ? 'ready' : 'open',
      action: tpl.doAction,
      hasNoWay: !tpl.doAction && tpl.taskType !== DRAWS,
    };
  }
  protected override claim({ tpl }: StarTask): void {
    SysRef.sendRpcNotice('28.139', { optype: StarOperation.TASK, index: tpl.index });
  }
  protected override go({ tpl }: StarTask): void {
    if (tpl.doAction) GameAction.doAction(tpl.doAction);
    else SysRef.astrologyAct.jumpToBottomView(TYPE, CHART);
  }
}
