/*
 * Joins a lottery tab and a reward pass under one activity, YB_LOTTE. Both are built in the
 * constructor with the frame as their master, and the pass shares the frame's red dot type.
 */
import { ActFrameManager, ActivityType, BtnID, RDType, RewardBaseManager, RewardType } from '#game';
import { xianshizhuUI } from '#views';
import { YBLotteryAct } from './YBLotteryAct';

/** The jade shop: the box, and the pass that counts what it was asked. */
export class YBLotteryFrame extends ActFrameManager<xianshizhuUI> {
  readonly MainID: readonly number[] = [ActivityType.YB_LOTTE];
  readonly ButtonID = BtnID.YB_LOTTE;
  readonly RdType = RDType.YB_LOTTE;
  readonly lottery: YBLotteryAct;
  readonly tianJiGeKaoShang: RewardBaseManager;

  constructor() {
    super(xianshizhuUI);
    this.lottery = new YBLotteryAct(ActivityType.YB_LOTTE, this);
    const { TIANJIGE_REWARD } = RewardType;
    // Field initialisers run right after super, so RdType is set by now.
    this.tianJiGeKaoShang = new RewardBaseManager(ActivityType.YB_LOTTE, this.RdType, TIANJIGE_REWARD, this);
  }
}
