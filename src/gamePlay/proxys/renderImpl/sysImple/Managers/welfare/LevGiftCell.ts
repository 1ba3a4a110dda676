import { Box } from '#engine';
import type { ActivitySubTpl } from '#game';
import { ItemTool, MyLogicData, StrTools, SysRef, Texts } from '#game';

/** A gift for a level of the player. */
export interface LevGift {
  readonly tpl: ActivitySubTpl;
  /** How often it can still be had. */
  readonly val: number;
  readonly canGet: boolean;
  readonly hasGet: boolean;
}

const LEFT = 2289; // 还可领&0&次

export const canTake = ({ canGet, hasGet, val }: LevGift): boolean => canGet && !hasGet && val !== 0;

/** Claims it. */
export class LevGiftCell extends Box<LevGift> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.done.on('click', this, () => {
      const { tpl } = this.dataSource ?? {};
      if (tpl) SysRef.sendRpcNotice('28.12', { mainid: tpl.mainID, subid: tpl.subID });
    });
  }

  override set dataSource(gift: LevGift) {
    super.dataSource = gift;
    if (!gift) return;
    const { hasGet, tpl, val } = gift;
    const { done } = this.nodes;
    this.nodes.desc.text = `${tpl.desc} (${MyLogicData.getLevel()}/${tpl.param1})`;
    this.nodes.num.text = StrTools.getLocalText(LEFT, [val]);
    done.nodes.tip.visible = canTake(gift);
    done.label = StrTools.getLocalText(hasGet ? Texts.CLAIMED : Texts.CLAIM);
    done.disabled = !canTake(gift);
    this.nodes.rwds.array = ItemTool.splitAsItems(tpl.rwd0);
  }
}
