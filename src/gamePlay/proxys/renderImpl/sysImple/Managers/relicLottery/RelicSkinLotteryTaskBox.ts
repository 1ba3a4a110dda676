import type { LotteryTask } from '#game';
import { GameAction, LotteryTaskCell, SysRef } from '#game';

/** A task of the workshop. */
export class RelicSkinLotteryTaskBox extends LotteryTaskCell {
  override set dataSource(task: LotteryTask) {
    super.dataSource = task;
    if (!task) return;
    const { canGet, hasGet, tpl } = task;
    this.nodes.go.visible = !canGet && !hasGet && tpl.skipId > 0;
  }

  protected override claim({ tpl }: LotteryTask): void {
    SysRef.sendRpcNotice('28.155', { optype: 0, index: tpl.index });
  }

  protected override go({ tpl }: LotteryTask): void {
    GameAction.doAction(tpl.skipId);
  }
}
