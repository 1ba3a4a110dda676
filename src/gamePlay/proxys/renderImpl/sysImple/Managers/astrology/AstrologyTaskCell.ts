import type { Button } from '#engine';
import { Box } from '#engine';
import { GameAction, ItemTool, StrTools, SysRef, UITools } from '#game';
import { StarOperation } from './StarOperation';
import type { StarTask } from './starTasks';

const CLAIMED = '1';
const CLAIMABLE = '2';
const OPEN = '3';
/** Tasks of this kind are done at the chart. */
const DRAWS = 2;
const TYPE = 46;
const CHART = 104;

/** A task of the nights of the stars. */
export class AstrologyTaskCell extends Box<StarTask> {
  protected override onAwake(): void {
    super.onAwake();
    this._oper.on('click', this, this._tap);
  }

  override set dataSource(task: StarTask) {
    super.dataSource = task;
    if (!task) return;
    const { canGet, hasGet, taskCondition, tpl } = task;
    const leads = tpl.doAction > 0 || tpl.taskType === DRAWS;
    this._oper.visible = hasGet || canGet || leads;
    this._oper.disabled = hasGet;
    UITools.showViewSwitcherByName(this._oper, hasGet ? CLAIMED : canGet ? CLAIMABLE : OPEN);
    this.nodes.tip.visible = canGet && !hasGet;
    this.nodes.rwd.array = ItemTool.splitAsItems(tpl.rwd);
    this.nodes.pro.text = `${Math.min(taskCondition, tpl.taskCondition)}/${tpl.taskCondition}`;
    this.nodes.desc.innerHTML = StrTools.formatHTML(tpl.taskStr);
  }

  private get _oper(): Button {
    return this.nodes.oper;
  }

  private _tap(): void {
    const { canGet, tpl } = this.dataSource;
    if (canGet) SysRef.sendRpcNotice('28.139', { optype: StarOperation.TASK, index: tpl.index });
    else if (tpl.doAction) GameAction.doAction(tpl.doAction);
    else SysRef.astrologyAct.jumpToBottomView(TYPE, CHART);
  }
}
