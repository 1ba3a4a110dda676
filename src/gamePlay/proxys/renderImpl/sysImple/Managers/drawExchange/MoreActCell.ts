import { Box } from '#engine';
import type { Ware } from '#game';
import { GoalProgressComp, isSoldOut, MyLogicData, QueryTools, SendMsgTools, StrTools, Texts } from '#game';
import { MoreActGoodTip } from './MoreActGoodTip';
import type { MoreActTpl } from './MoreActTpl';

/** Goods, with the draws and the exchanges so far. */
export interface MoreActWare extends Ware {
  readonly tpl: MoreActTpl;
  readonly sTime: number;
}

const LIMIT = 598; // 限购：&0&/&1&
const GOAL = 728; // 鸣钟&0&次
const TOO_FEW_DRAWS = 729; // 次数不足

/** Goods that so many draws unlock. */
export class MoreActCell extends Box<MoreActWare> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnGet.on('click', this, this.onClick);
  }

  override set dataSource(ware: MoreActWare) {
    super.dataSource = ware;
    if (!ware) return;
    const { bought, cost, item, limit, sTime, tpl } = ware;
    this.nodes.limited.text = StrTools.getLocalText(LIMIT, [bought, limit]);
    this.nodes.prog.text = StrTools.getLocalText(GOAL, [tpl.goal]);
    this.nodes.progress.getComponent(GoalProgressComp).setProgress(sTime, tpl.goal);
    this.nodes.listItem.array = [item];
    this.nodes.cost.setItem(cost);
    const isOut = isSoldOut(ware);
    const button = this.nodes.btnGet;
    button.visible = this.nodes.cost.visible = !isOut;
    button.disabled = isOut;
    // A tap still says what is missing.
    button.gray = sTime < tpl.goal || QueryTools.getItemCountByID(cost.type) < cost.value;
    this.nodes.receive.visible = isOut;
  }

  onClick(): void {
    const ware = this.dataSource;
    if (ware.sTime < ware.tpl.goal) SendMsgTools.messageLocalText(TOO_FEW_DRAWS);
    else if (!MyLogicData.isNotEnough([ware.cost], Texts.NOT_ENOUGH_ITEMS)) MoreActGoodTip.getMe().open(ware);
  }
}
