import type { LotteryTask, PerkLook } from '#game';
import { GameAction, LotteryTaskCell, SysRef } from '#game';

/** A task beside the incense. */
export class ZenSpiritWorldTaskBox extends LotteryTaskCell {
  protected override claim({ tpl }: LotteryTask): void {
    SysRef.sendRpcNotice('28.163', { optype: 0, index: tpl.index });
  }

  /** Who logs in has come. */
  protected override lookOf(task: LotteryTask): PerkLook {
    return { ...super.lookOf(task), hasNoWay: task.tpl.type === 'login', action: task.tpl.skipId };
  }

  protected override go({ tpl }: LotteryTask): void {
    if (tpl.skipId) GameAction.doAction(tpl.skipId);
    else SysRef.zenSpiritWorldManager.zenSpiritWorldImpl.selectTab();
  }
}
