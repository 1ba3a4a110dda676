import { Box } from '#engine';
import type { ActivitySubTpl } from '#game';
import { HTMLColor, ItemTool, StrTools, SysRef, Texts } from '#game';

export interface PointReward {
  readonly tpl: ActivitySubTpl;
  readonly subType: number;
  readonly canGet: boolean;
  readonly hasGet: boolean;
}

const POINTS = 2324; // 全泽已解：&0&
const PAID = 2325; // 我的充值：&0&
const { NORMAL_COFFEE, NUM1_ENOUGH_NOT } = HTMLColor;
/** Premium currency for a yuan, in which rows count payments. */
const RATE = 10;

/** A reward for everybody's bags, with both that it asks for. */
export class LuckyWelfareBagSvrPointBox extends Box<PointReward> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnGet.on('click', this, () => {
      const { canGet, tpl } = this.dataSource;
      if (canGet) SysRef.sendRpcNotice('28.12', { mainid: tpl.mainID, subid: tpl.subID });
    });
  }

  override set dataSource(reward: PointReward) {
    super.dataSource = reward;
    if (!reward) return;
    const { canGet, hasGet, tpl } = reward;
    const { luckyWelfareBagManager: bags } = SysRef;
    const show = (name: 'htmlPoint' | 'htmlYb', text: number, held: number, need: number): void => {
      const color = canGet || hasGet || held >= need ? NORMAL_COFFEE : NUM1_ENOUGH_NOT;
      const words = StrTools.getLocalText(text, [`${held}/${need}`, color]);
      this.nodes[name].innerHTML = StrTools.formatHTML(words);
    };
    show('htmlPoint', POINTS, bags.getSvrPoint(), tpl.param2);
    show('htmlYb', PAID, bags.getYB(), tpl.param1 / RATE);
    this.nodes.listItem.array = ItemTool.splitAsItems(tpl.rwd0);
    const button = this.nodes.btnGet;
    button.label = StrTools.getLocalText(hasGet ? Texts.CLAIMED : Texts.CLAIM);
    button.disabled = !canGet;
    this.nodes.imgTip.visible = canGet;
  }
}
