import { Box, Label } from '#engine';
import type { GridEntry, ItemEntry } from '#game';
import { IconGrid, SendMsgTools, SysRef } from '#game';
import { Operation } from './luckGodRules';

const GOT = 364; // 已领取

interface Reward extends ItemEntry {
  /** The reward that it belongs to. */
  readonly itemId: number;
  readonly hasGet: boolean;
  readonly can: boolean;
  readonly lock: boolean;
}

/** An item of a reward: a tap claims all of it, or tells what the item is. */
export class LuckGodRewardItem extends Box<Reward> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, this._claim);
  }

  override set dataSource(reward: Reward) {
    super.dataSource = reward;
    if (!reward) return;
    const { can, hasGet, lock } = reward;
    const icon = this.getChildByName('imgIcon', IconGrid)!;
    icon.dataSource = reward as GridEntry;
    icon.canOperate = !can;
    icon.gray = hasGet;
    this.getChildByName('labName', Label)!.text = icon.info?.baseInfo?.name ?? '';
    this.getChildByName('effget')!.visible = can && !hasGet;
    this.getChildByName('lock')!.visible = lock;
    this.getChildByName('act')!.visible = hasGet;
  }

  private _claim(): void {
    const { can, hasGet, itemId } = this.dataSource!;
    if (can && hasGet) SendMsgTools.messageLocalText(GOT);
    else if (can) SysRef.sendRpcNotice('28.65', { opttype: Operation.CLAIM, prizeindex: itemId });
  }
}
