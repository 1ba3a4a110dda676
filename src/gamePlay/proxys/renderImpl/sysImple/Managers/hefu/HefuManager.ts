import { ActFrameManager, ActivityType, BtnID, RDType } from '#game';
import { xianshizhuUI } from '#views';
import { HefuGiveBack } from './HefuGiveBack';
import { HefuPart } from './HefuPart';
import { HefuRewardManager } from './HefuRewardManager';
import { HefuShopManager } from './HefuShopManager';
import { HefuTarget } from './HefuTarget';
import { HefuTasks } from './HefuTasks';

const TYPE = ActivityType.HE_FU;

/** What is celebrated when servers become one. */
export class HefuManager extends ActFrameManager<xianshizhuUI> {
  readonly MainID = [TYPE];
  readonly ButtonID = BtnID.HE_FU;
  readonly RdType = RDType.HE_FU;

  constructor() {
    super(xianshizhuUI);
    new HefuTarget(TYPE, HefuPart.TARGET, this);
    new HefuRewardManager(TYPE, HefuPart.REWARD, this);
    new HefuShopManager(TYPE, HefuPart.SHOP, this);
    new HefuTasks(TYPE, HefuPart.TASKS, this);
    new HefuGiveBack(TYPE, HefuPart.GIVE_BACK, this);
  }
}
