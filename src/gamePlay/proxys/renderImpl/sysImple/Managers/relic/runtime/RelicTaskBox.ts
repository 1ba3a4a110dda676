import { Box } from '#engine';
import { AchTpl, GameAction, StrTools, SysRef, Texts } from '#game';
import type { stAchievementInfo } from '#netData';

export interface RelicTask {
  readonly tpl: AchTpl;
  readonly data: stAchievementInfo;
  /** Its place among the tasks. */
  readonly order: number;
  readonly claim: (task: RelicTask) => void;
}

/** A task that activates a relic or a skin. */
export class RelicTaskBox extends Box<RelicTask> {
  static genCellData(taskID: number): Pick<RelicTask, 'tpl' | 'data'> {
    return { tpl: AchTpl.queryByID(taskID)!, data: SysRef.dailyTaskManager.getAchInfo(taskID) };
  }

  protected override onAwake(): void {
    super.onAwake();
    const task = (): RelicTask => this.dataSource!;
    this.nodes.done.on('click', this, () => task().claim(task()));
    this.nodes.action.on('click', this, () => GameAction.doAction(task().tpl.gameactionID));
  }

  override get dataSource(): RelicTask | null {
    return super.dataSource;
  }
  override set dataSource(task: RelicTask | null) {
    super.dataSource = task;
    if (!task) return;
    const { data, tpl } = task;
    const value = Number(data.nVal);
    const isClaimed = data.nLog !== 0;
    const isDone = value >= tpl.cnt4Cpl;
    this.nodes.ctn.dataSource = tpl.rwd[0] ?? null;
    this.nodes.name.text = `${tpl.name} ${Math.min(value, tpl.cnt4Cpl)}/${tpl.cnt4Cpl}`;
    const done = this.nodes.done;
    done.visible = isDone;
    done.disabled = isClaimed;
    done.label = StrTools.getLocalText(isClaimed ? Texts.CLAIMED : Texts.CLAIM);
    done.nodes.tip.visible = !isClaimed;
    const action = this.nodes.action;
    action.visible = !isDone;
    GameAction.showWay(action, tpl.gameactionID);
    // Some are done where the player comes by anyway.
    action.disabled = !tpl.gameactionID;
  }
}
