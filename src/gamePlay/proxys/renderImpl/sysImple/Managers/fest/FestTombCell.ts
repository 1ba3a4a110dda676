/*
 * Draws one `FestTask` and sends its claim, with `type` deciding both the look of a claimed task
 * and the message. Clicks are caught on the whole cell, told apart by their target, and act on the
 * task that the cell holds at that moment.
 */
import type { Button, PointerInput } from '#engine';
import { Box } from '#engine';
import { GameAction, ItemTool, StrTools, SysRef, Texts } from '#game';
import type { FestTask } from './festTasks';
import { Claim } from './festTasks';

/** A request of the festival: each kind is claimed in its own way. */
export class FestTombCell extends Box<FestTask> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, ({ target }: PointerInput) => {
      if (target === this.nodes.btnGoto) GameAction.doAction(this.dataSource.clip);
      else if (target === this._btnGet) this._claim();
    });
  }

  override set dataSource(task: FestTask) {
    super.dataSource = task;
    if (!task) return;
    const { canget, clip, condition, current, desc, isget, reward, type } = task;
    // A claimed task of this kind loses its button and shows `imgHasGet`; the others keep a
    // disabled button and gray their items.
    const isUse = type === Claim.USE;
    const items = this.nodes.listItem;
    items.array = ItemTool.splitAsItems(reward);
    items.gray = !isUse && isget;
    this.nodes.btnGoto.visible = !canget && !isget && clip > 0;
    GameAction.showWay(this.nodes.btnGoto, clip);
    this.nodes.imgHasGet.visible = isUse && isget;
    this._btnGet.visible = isUse ? canget && !isget : canget || isget;
    this._btnGet.disabled = isget;
    this.nodes.tip.visible = canget && !isget;
    this._btnGet.label = StrTools.getLocalText(isget ? Texts.CLAIMED : Texts.CLAIM);
    this.nodes.labDesc.innerHTML = StrTools.formatHTML(desc);
    // Going beyond the goal isn't shown: 7 of 5 reads "5/5" and the bar stops at 1.
    this.nodes.bar.nodes.labPro.text = `${Math.min(current, condition)}/${condition}`;
    this.nodes.bar.value = Math.min(1, current / condition);
  }

  private get _btnGet(): Button {
    return this.nodes.btnGet;
  }

  private _claim(): void {
    // `enum` is a reserved word and needs another name here. Its meaning depends on the type: the
    // sub id for an event, the index for a daily task, unused for `USE`.
    const { enum: number, id, type } = this.dataSource;
    if (type === Claim.USE) SysRef.sendRpcNotice('28.80', { nindex: id });
    else if (type === Claim.EVENT) SysRef.sendRpcNotice('28.12', { mainid: id, subid: number, num: 1 });
    else SysRef.sendRpcNotice('9.11', { theindex: number });
  }
}
