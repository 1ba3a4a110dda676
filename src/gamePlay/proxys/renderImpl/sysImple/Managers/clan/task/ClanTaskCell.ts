import type { PointerInput, ProgressBar } from '#engine';
import { Box, Label } from '#engine';
import { GameAction } from '#game';
import type { ClanTask } from './ClanTaskManager';

/** One of today's tasks. */
export class ClanTaskCell extends Box<ClanTask> {
  protected override onAwake(): void {
    super.onAwake();
    this.getChildByName('btnAct')!.on('click', this, (event: PointerInput) => {
      event.stopPropagation();
      GameAction.doAction(this.dataSource.actID);
    });
  }

  override set dataSource(task: ClanTask) {
    super.dataSource = task;
    if (!task) return;
    const { desc, num, rwd, srvData, unFinish } = task;
    (this.getChildByName('barTime') as ProgressBar).value = srvData / num;
    this.getChildByName('labDone', Label)!.text = `${Math.min(srvData, num)}/${num}`;
    this.getChildByName('labDesc', Label)!.text = desc;
    this.getChildByName('val', Label)!.text = `+${rwd}`;
    this.getChildByName('btnAct')!.visible = unFinish;
    this.getChildByName('finish')!.visible = !unFinish;
  }
}
