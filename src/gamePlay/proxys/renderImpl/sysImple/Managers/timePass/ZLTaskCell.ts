/*
 * Draws one task of a pass as a row and handles its button. Setting `dataSource` fills the texts,
 * the reward icon and the button from the state of the task, then binds the red dot of that row. A
 * tap reads the same task again, and either sends the claim or follows the action of the task. The
 * main id of the pass decides which manager names the dot.
 */
import { Box } from '#engine';
import { GameAction, ItemTool, neighboursOf, RDBinder, RewardType, StrTools, SysRef, Texts } from '#game';
import { ResLoader } from '#src/game/resource/loader/ResLoader';
import type { PassTask } from './PassTasks';

interface TaskOwner {
  getTipType(group: number, taskID: number): number;
}
const owners = neighboursOf<{
  readonly timeZLManager: TaskOwner;
  readonly timeZLDerive: TaskOwner;
  readonly optionReward: TaskOwner;
  readonly playerRegressionZL: TaskOwner;
}>();

const skins = { done: 'btn_hong1_base.png', open: 'btn_lv1_base.png' };

/** A task of a pass: claims its points, or leads to where it is done. */
export class ZLTaskCell extends Box<PassTask> {
  private _dot = 0;

  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnOper.on('click', this, this._tapped);
  }

  /**
   * An empty task is stored, but the nodes and the dot keep what they showed last.
   */
  override set dataSource(task: PassTask) {
    super.dataSource = task;
    if (!task) return;
    const { hasGot, ins, isDone, tpl } = task;
    this.nodes.labName.text = tpl.name;
    // The count is capped at the target, and a task without a record counts as 0: a count of 7
    // with a target of 5 reads (5/5).
    this.nodes.labDesc.text = `${tpl.desc}(${Math.min(Number(ins?.num ?? 0), tpl.value)}/${tpl.value})`;
    const icon = this.nodes.ctn;
    icon.dataSource = ItemTool.splitAsItem(tpl.rwd);
    icon.gray = hasGot;
    this.nodes.imgGot.visible = hasGot;
    const button = this.nodes.btnOper;
    button.skin = ResLoader.getFullResUrl('uiOvCode', isDone ? skins.done : skins.open) ?? '';
    // `hasGot` is asked first, because a claimed task can still be done.
    button.label = StrTools.getLocalText(hasGot ? Texts.CLAIMED : isDone ? Texts.CLAIM : Texts.GO);
    button.disabled = hasGot;
    // Nothing leads to a login.
    button.visible = isDone || tpl.action > 0;
    GameAction.showWay(button, isDone ? 0 : tpl.action);
    this._bindDot();
  }

  private _bindDot(): void {
    const { mainid, taskID, type } = this.dataSource.tpl;
    const dot = ownerOf(mainid).getTipType(type, taskID);
    const image = this.nodes.imgTip;
    // A list hands its cells new tasks, so the dot may change. The old type is released before the
    // new one is bound; 0 means that nothing is bound yet.
    if (dot === this._dot) return;
    if (this._dot) RDBinder.releaseRD(image, this._dot);
    RDBinder.bindRD(image, dot);
    this._dot = dot;
  }

  private _tapped(): void {
    const { isDone, tpl } = this.dataSource;
    if (isDone) SysRef.sendRpcNotice('13.51', { type: tpl.type, order: tpl.taskID, fromType: tpl.mainid });
    else GameAction.doAction(tpl.action);
  }
}

/**
 * A main id that matches none of the three falls through to `timeZLDerive`.
 */
function ownerOf(mainId: number): TaskOwner {
  if (mainId === RewardType.getMainId(RewardType.OP_REWARD)) return owners.optionReward;
  if (mainId === RewardType.getMainId(RewardType.PLAYER)) return owners.playerRegressionZL;
  return mainId === RewardType.getMainId(RewardType.LIMIT) ? owners.timeZLManager : owners.timeZLDerive;
}
