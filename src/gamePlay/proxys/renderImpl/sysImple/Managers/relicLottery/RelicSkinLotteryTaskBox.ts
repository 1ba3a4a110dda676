/*
 * Adapts the common task cell: where a task leads, and how its reward is claimed.
 */
import type { LotteryTask, PerkLook } from '#game';
import { GameAction, LotteryTaskCell, SysRef } from '#game';

/** A task of the workshop. */
export class RelicSkinLotteryTaskBox extends LotteryTaskCell {
  protected override lookOf(task: LotteryTask): PerkLook {
    // Spread first, so these two win. A skipId of 0 or less leads nowhere.
    return { ...super.lookOf(task), hasNoWay: task.tpl.skipId <= 0, action: task.tpl.skipId };
  }

  protected override claim({ tpl }: LotteryTask): void {
    // Draws use this command too; optype 0 with an index claims a task.
    SysRef.sendRpcNotice('28.155', { optype: 0, index: tpl.index });
  }

  protected override go({ tpl }: LotteryTask): void {
    GameAction.doAction(tpl.skipId);
  }
}
