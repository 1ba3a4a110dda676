/*
 * Joins the draws page and the task page into one activity: it builds a manager for each under the
 * same main type and hands itself to both as their master.
 */
import type { TipConfig } from '#game';
import { ActFrameManager, ActivityType, BtnID, ownDots } from '#game';
import { xianshizhuUI } from '#views';
import { QianChouManager } from './QianChouManager';
import { QianChouTaskManager } from './QianChouTaskManager';

const TYPE = ActivityType.QIANCHOUZIXUAN;
const DRAWS = 194;
const TASKS = 195;

/** A thousand notes: many times ten draws, of which the player keeps the best ten. */
export class QianChouFrame extends ActFrameManager<xianshizhuUI> {
  static override readonly FUN_ID = 428;
  readonly MainID: readonly number[] = [TYPE];
  readonly ButtonID = BtnID.QIANCHOUZIXUAN;
  readonly RdType = 448;
  readonly qianchouManager: QianChouManager;
  readonly qianchouTaskManager: QianChouTaskManager;

  constructor() {
    super(xianshizhuUI);
    this.qianchouManager = new QianChouManager(TYPE, DRAWS, this);
    this.qianchouTaskManager = new QianChouTaskManager(TYPE, TASKS, this);
  }

  override get tipConfig(): TipConfig {
    // The draws tab lights for a slot that can be kept or for a task, the other tab for tasks
    // alone. The draws manager's taskTip asks back here through getSubTip.
    return ownDots(TYPE, true, [
      [DRAWS, this.qianchouManager.operateTip || this.qianchouManager.taskTip, true],
      [TASKS, this.qianchouManager.taskTip, true],
    ]);
  }
}
