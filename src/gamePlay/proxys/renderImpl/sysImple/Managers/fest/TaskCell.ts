/*
 * Draws a task of the marsh with one button that leads to the place, claims the prize or shows
 * that it was claimed. Drawing and clicking both compare `pro` with `con`, so the button does what
 * it says; a change to one must be made to the other.
 */
import type { Button } from '#engine';
import { Box } from '#engine';
import { GameAction, StrTools, SysRef, UITools } from '#game';
import type { HuntTaskTpl } from './HuntTaskTpl';

/** Something to do around the marsh. */
export interface HuntTask {
  readonly index: number;
  readonly desc: string;
  readonly rwd: HuntTaskTpl['rwd'];
  readonly actionID: number;
  readonly con: number;
  /** How far the player has come. */
  readonly pro: number;
  readonly got: boolean;
}

export class TaskCell extends Box<HuntTask> {
  protected override onAwake(): void {
    super.onAwake();
    this._oper.on('click', this, () => {
      const { actionID, con, index, pro } = this.dataSource;
      // A claimed task would pass this check, too; it is the disabled button that keeps it from
      // being claimed again.
      if (pro >= con) SysRef.sendRpcNotice('28.88', { taskid: index });
      else GameAction.doAction(actionID);
    });
  }

  override set dataSource(task: HuntTask) {
    super.dataSource = task;
    if (!task) return;
    const { actionID, con, desc, got, pro, rwd } = task;
    const isReached = pro >= con;
    this._oper.disabled = got;
    // A reached task needs its button for the claim even if it leads nowhere; an unreached one
    // with `actionID` 0 has none.
    this._oper.visible = isReached || actionID > 0;
    GameAction.showWay(this._oper, isReached ? 0 : actionID);
    UITools.showViewSwitcherByName(this._oper, got ? 'claimed' : isReached ? 'claim' : 'go');
    this.nodes.tip.visible = isReached && !got;
    this.nodes.rwd.array = rwd;
    this.nodes.desc.innerHTML = StrTools.formatHTML(desc);
    // More than the goal isn't shown: 8 of 5 reads "5/5" with a full bar.
    this.nodes.bar.nodes.pro.text = `${Math.min(pro, con)}/${con}`;
    this.nodes.bar.value = Math.min(1, pro / con);
  }

  private get _oper(): Button {
    return this.nodes.oper;
  }
}
