import { Box } from '#engine';
import type { ActivitySubTpl } from '#game';
import { GameAction, ItemTool, SysRef, UITools } from '#game';
import type { TaskState } from './TrackTasks';

interface TrackTask extends TaskState {
  readonly subTpl: ActivitySubTpl;
  /** The paid side of the track is bought. */
  readonly isPay: boolean;
  /** The kind of pass. */
  readonly type: number;
}

const GAP = 5;

/** A task of a track: claims its points, or leads to where it is done. */
export class OpRewardTaskCell extends Box<TrackTask> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnGoto.on('click', this, this._go);
  }

  override set dataSource(task: TrackTask) {
    super.dataSource = task;
    if (!task) return;
    const { canGet, hasGet, subTpl, taskNum } = task;
    this.nodes.listItem.array = ItemTool.splitAsItems(subTpl.rwd0);
    const button = this.nodes.btnGoto;
    // Nothing leads to a login.
    button.visible = !hasGet && (canGet || subTpl.param2 > 0);
    GameAction.showWay(button, canGet ? 0 : subTpl.param2);
    UITools.showViewSwitcherByName(button, canGet ? 'sbtn_lingqu' : 'sbtn_qianwang');
    this.nodes.imgGot.visible = hasGet;
    const name = this.nodes.labName;
    name.text = subTpl.bgRes;
    const progress = this.nodes.boxProgress;
    progress.text = `${Math.min(taskNum, subTpl.param1)}/${subTpl.param1}`;
    progress.x = name.x + name.textWidth + GAP;
    progress.y = name.y;
  }

  private _go(): void {
    const { canGet, subTpl } = this.dataSource;
    if (canGet) SysRef.sendRpcNotice('28.12', { mainid: subTpl.mainID, subid: subTpl.subID });
    else GameAction.doAction(subTpl.param2);
  }
}
