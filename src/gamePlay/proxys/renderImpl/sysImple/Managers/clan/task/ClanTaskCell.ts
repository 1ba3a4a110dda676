/*
 * Draws one task with its count, and leads the player to where it can be done.
 */
import type { PointerInput } from '#engine';
import { Box } from '#engine';
import { GameAction } from '#game';
import type { ClanTask } from './ClanTaskManager';

/** One of today's tasks. */
export class ClanTaskCell extends Box<ClanTask> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnAct.on('click', this, (event: PointerInput) => {
      // Keeps the click from reaching the boxes around the button.
      event.stopPropagation();
      GameAction.doAction(this.dataSource.actID);
    });
  }

  override set dataSource(task: ClanTask) {
    super.dataSource = task;
    if (!task) return;
    const { actID, desc, icon, num, rwd, srvData, unFinish } = task;
    this.nodes.icon.resID = `${icon}.png`;
    // The bar shows only between the first step and the last, so a ratio above 1 stays unseen. The
    // label is capped: 7 of 5 reads 5/5.
    this.nodes.barTime.visible = srvData > 0 && unFinish;
    this.nodes.barTime.value = srvData / num;
    this.nodes.labDone.text = `${Math.min(srvData, num)}/${num}`;
    this.nodes.labDesc.text = desc;
    this.nodes.val.text = `+${rwd}`;
    this.nodes.btnAct.visible = unFinish;
    GameAction.showWay(this.nodes.btnAct, actID);
    this.nodes.finish.visible = !unFinish;
  }
}
