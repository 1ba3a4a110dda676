import { Box, Label } from '#engine';
import { SysRef } from '#game';
import type { SubscribeTpl } from './SubscribeTpl';

export interface Reminder {
  readonly tpl: SubscribeTpl;
  readonly isSub: boolean;
}

/** A reminder that can be had, or had no longer. */
export class SubscribeItem extends Box<Reminder> {
  protected override onAwake(): void {
    super.onAwake();
    const types = (): number[] => [this.dataSource!.tpl.type];
    this.getChildByName('subBtn')!.on('click', this, () => SysRef.subscribeManager.subscribeReq(types()));
    this.getChildByName('cancelBtn')!.on('click', this, () => SysRef.subscribeManager.cancelSub(types()));
  }

  override set dataSource(reminder: Reminder) {
    super.dataSource = reminder;
    if (!reminder) return;
    this.getChildByName('labName', Label)!.text = reminder.tpl.desc;
    this.getChildByName('subBtn')!.visible = !reminder.isSub;
    this.getChildByName('cancelBtn')!.visible = this.getChildByName('selectBox')!.visible = reminder.isSub;
  }
}
