import { ActFrameManager, ActivityType, BtnID, RDType } from '#game';
import { xianshizhuUI } from '#views';

/** The festival: its entries are tabs, and each tab is a panel that names this window as its own. */
export class FestActManager extends ActFrameManager<xianshizhuUI> {
  readonly MainID: readonly number[] = [ActivityType.FEST];
  readonly ButtonID: number = BtnID.FEST_ACT;
  readonly RdType: number = RDType.FEST_ACT;

  constructor() {
    super(xianshizhuUI, null, null, false);
  }
}
