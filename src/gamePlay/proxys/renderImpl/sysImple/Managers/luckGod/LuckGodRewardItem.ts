import { Box } from '#engine';
import type { GridEntry, ItemEntry } from '#game';
import { SendMsgTools, SysRef, Texts } from '#game';
import { Operation } from './luckGodRules';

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
    const icon = this.nodes.imgIcon;
    icon.dataSource = reward as GridEntry;
    icon.canOperate = !can;
    icon.gray = hasGet;
    this.nodes.labName.text = icon.info?.baseInfo?.name ?? '';
    this.nodes.effget.visible = can && !hasGet;
    this.nodes.lock.visible = lock;
    this.nodes.act.visible = hasGet;
  }

  private _claim(): void {
    const { can, hasGet, itemId } = this.dataSource;
    if (can && hasGet) SendMsgTools.messageLocalText(Texts.CLAIMED);
    else if (can) SysRef.sendRpcNotice('28.65', { opttype: Operation.CLAIM, prizeindex: itemId });
  }
}
