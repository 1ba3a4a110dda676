/*
 * Draws one task of the pass and handles its button. Whether progress has reached the goal decides
 * both the look of the button and what a tap does, so the setter and the tap must test it alike. A
 * claim only sends the request; the cell changes when the tasks are told anew.
 */
import { Box } from '#engine';
import { GameAction, StrTools, SysRef, Texts } from '#game';
import { ResLoader } from '#src/game/resource/loader/ResLoader';
import { CardRewardCmd } from './CardRewardCmd';
import type { CardRewardTpl } from './CardRewardTpl';

export interface HeroTask {
  readonly tpl: CardRewardTpl;
  readonly pro: number;
  readonly got: boolean;
}

const skins = { done: 'btn_hong1_base.png', open: 'btn_lv1_base.png' };

/** A task of the hero pass: claims its points, or leads to where it is done. */
export class CardRewardTaskCell extends Box<HeroTask> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnOper.on('click', this, this._tapped);
  }

  override set dataSource(task: HeroTask) {
    super.dataSource = task;
    // Without a task the nodes keep their last look.
    if (!task) return;
    const { got, pro, tpl } = task;
    const isDone = pro >= tpl.con;
    this.nodes.labName.text = tpl.name;
    // Progress is cut at the goal, so 7 of 5 reads (5/5).
    this.nodes.labDesc.text = `${tpl.desc}(${Math.min(pro, tpl.con)}/${tpl.con})`;
    const icon = this.nodes.ctn;
    icon.dataSource = tpl.rwd[0];
    icon.gray = got;
    this.nodes.acted.visible = got;
    this.nodes.imgTip.visible = isDone && !got;
    const button = this.nodes.btnOper;
    Object.assign(button, {
      skin: ResLoader.getFullResUrl('uiOvCode', isDone ? skins.done : skins.open),
      disabled: got,
      visible: !got,
    });
    // A finished task passes 0 in place of its action, since its button claims and leads nowhere.
    GameAction.showWay(button, isDone ? 0 : tpl.gameactionId);
    button.label = StrTools.getLocalText(got ? Texts.CLAIMED : isDone ? Texts.CLAIM : Texts.GO);
  }

  private _tapped(): void {
    const { pro, tpl } = this.dataSource;
    // The index is that of the row in the table, not the place in the list, which is sorted by
    // state.
    if (pro >= tpl.con) SysRef.sendRpcNotice(CardRewardCmd.REQ_RWD, { index: tpl.index });
    else GameAction.doAction(tpl.gameactionId);
  }
}
