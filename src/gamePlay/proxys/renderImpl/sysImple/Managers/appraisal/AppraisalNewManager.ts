import type { TipConfig } from '#game';
import { ActFrameManager, ActivityType, BtnID, ownDots } from '#game';
import { xianshizhuUI } from '#views';
import { AppraisalAct } from './AppraisalAct';
import { AppraisalTaskAct } from './AppraisalTaskAct';

const TYPE = ActivityType.APPRAISAL;
const STONES = 59;
const TASKS = 61;

/** The appraiser's shop, and what he asks for. */
export class AppraisalNewManager extends ActFrameManager<xianshizhuUI> {
  readonly MainID: readonly number[] = [TYPE];
  readonly ButtonID = BtnID.APPRAISAL;
  readonly RdType = 348;
  readonly _jianbaoHang: AppraisalAct;
  readonly _tasks: AppraisalTaskAct;

  constructor() {
    super(xianshizhuUI);
    this._jianbaoHang = new AppraisalAct(TYPE, STONES, this);
    this._tasks = new AppraisalTaskAct(TYPE, TASKS, this);
  }

  /** The stones' own dot counts beside what the server says. */
  override get tipConfig(): TipConfig {
    return ownDots(TYPE, true, [[STONES, this._jianbaoHang.getRed(), true]]);
  }
}
