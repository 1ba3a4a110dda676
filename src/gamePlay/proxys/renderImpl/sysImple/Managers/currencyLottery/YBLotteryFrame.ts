import { ActFrameManager, ActivityType, BtnID, RDType } from '#game';
import { xianshizhuUI } from '#views';
import { YBLotteryAct } from './YBLotteryAct';

/** The jade shop: its only tab is the box. */
export class YBLotteryFrame extends ActFrameManager<xianshizhuUI> {
  readonly MainID: readonly number[] = [ActivityType.YB_LOTTE];
  readonly ButtonID = BtnID.YB_LOTTE;
  readonly RdType = RDType.YB_LOTTE;
  readonly lottery: YBLotteryAct;

  constructor() {
    super(xianshizhuUI);
    this.lottery = new YBLotteryAct(ActivityType.YB_LOTTE, this);
  }
}
