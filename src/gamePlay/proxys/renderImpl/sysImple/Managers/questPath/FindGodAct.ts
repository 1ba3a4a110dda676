import { ActFrameManager, ActivityType, BtnID, RDType } from '#game';
import { xianshizhuUI } from '#views';

/** The window of the path. */
export class FindGodAct extends ActFrameManager<xianshizhuUI> {
  readonly MainID: readonly number[] = [ActivityType.FIND_GOD];
  readonly ButtonID = BtnID.FIND_GOD;
  readonly RdType = RDType.FIND_GOD;

  constructor() {
    super(xianshizhuUI);
  }
}
