/*
 * Shows one reminder in the list and passes its clicks on to SubscribeManager as a list with a
 * single type. It changes nothing itself: the buttons turn when the manager hands over new data.
 */
import { Box } from '#engine';
import { SysRef } from '#game';
import type { SubscribeTpl } from './SubscribeTpl';

interface Reminder {
  readonly tpl: SubscribeTpl;
  readonly isSub: boolean;
}

/** A reminder that can be had, or had no longer. */
export class SubscribeItem extends Box<Reminder> {
  protected override onAwake(): void {
    super.onAwake();
    const types = (): number[] => [this.dataSource.tpl.type];
    this.nodes.subBtn.on('click', this, () => SysRef.subscribeManager.subscribeReq(types()));
    this.nodes.cancelBtn.on('click', this, () => SysRef.subscribeManager.cancelSub(types()));
  }

  override set dataSource(reminder: Reminder) {
    super.dataSource = reminder;
    // An empty cell keeps its last look, since there is nothing to read from.
    if (!reminder) return;
    this.nodes.labName.text = reminder.tpl.desc;
    this.nodes.subBtn.visible = !reminder.isSub;
    this.nodes.cancelBtn.visible = this.nodes.selectBox.visible = reminder.isSub;
  }
}
