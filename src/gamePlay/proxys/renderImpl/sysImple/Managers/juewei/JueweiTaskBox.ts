/*
 * Joins a task's table row to the player's progress on it and shows both as one row of a list.
 * taskOf builds the record, assigning it to dataSource redraws the row, and a tap on the button
 * reads the same record again to choose between claiming the reward and going where the task is
 * done.
 */
import { Box } from '#engine';
import { AchTpl, GameAction, SysRef, UITools } from '#game';
import type { TaskState } from './jueweiRules';

export interface RankTask extends TaskState {
  readonly tpl: AchTpl;
  readonly val: number;
}

/** An unknown one is left out. */
export function taskOf(id: number): RankTask | null {
  const tpl = AchTpl.queryByID(id);
  if (!tpl) return null;
  const { nLog, nVal } = SysRef.dailyTaskManager.getAchInfo(id);
  // Any log value but 0 counts as claimed. canGet stays true after that, so whoever reads it has
  // to look at hasGet first.
  return { tpl, val: Number(nVal), canGet: Number(nVal) >= tpl.cnt4Cpl, hasGet: nLog !== 0 };
}

/** A task on the way to the next rank. */
export class JueweiTaskBox extends Box<RankTask> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.done.on('click', this, this._act);
  }

  override get dataSource(): RankTask | null {
    return super.dataSource;
  }
  override set dataSource(task: RankTask | null) {
    super.dataSource = task;
    if (!task) return;
    const { canGet, hasGet, tpl, val } = task;
    this.nodes.listRwd.array = tpl.rwd;
    this.nodes.got.visible = hasGet;
    const done = this.nodes.done;
    // Some are done wherever the player goes.
    done.visible = !hasGet && (canGet || tpl.gameactionID !== 0);
    GameAction.showWay(done, canGet ? 0 : tpl.gameactionID);
    UITools.showViewSwitcherByName(done, canGet ? 'sbtn_redHas' : 'sbtn_blue');
    this.nodes.time.text = tpl.name;
    const progress = this.nodes.boxProgress;
    // Progress beyond the goal is cut off: 7 of 5 gives a full bar and the text 5/5.
    progress.nodes.bar.value = Math.min(1, val / tpl.cnt4Cpl);
    progress.nodes.labVal.text = `${Math.min(val, tpl.cnt4Cpl)}/${tpl.cnt4Cpl}`;
  }

  private _act(): void {
    const { canGet, tpl } = this.dataSource!;
    if (canGet) SysRef.sendRpcNotice('9.44', { nIndex: tpl.index });
    else GameAction.doAction(tpl.gameactionID);
  }
}
