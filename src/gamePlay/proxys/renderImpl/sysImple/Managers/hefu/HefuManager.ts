import { ActFrameManager, ActivityType, BtnID, RDType } from '#game';
import { xianshizhuUI } from '#views';
import { HefuGiveBack } from './HefuGiveBack';
import { HefuRewardManager } from './HefuRewardManager';
import { HefuShopManager } from './HefuShopManager';
import { HefuTarget } from './HefuTarget';
import { HefuTasks } from './HefuTasks';

const TYPE = ActivityType.HE_FU;
const TARGET = 1;
const REWARD = 2;
const SHOP = 3;
const TASKS = 4;
const GIVE_BACK = 5;

/** What is celebrated when servers become one. */
export class HefuManager extends ActFrameManager<xianshizhuUI> {
  readonly MainID = [TYPE];
  readonly ButtonID = BtnID.HE_FU;
  readonly RdType = RDType.HE_FU;

  constructor() {
    super(xianshizhuUI);
    new HefuTarget(TYPE, TARGET, this);
    new HefuRewardManager(TYPE, REWARD, this);
    new HefuShopManager(TYPE, SHOP, this);
    new HefuTasks(TYPE, TASKS, this);
    new HefuGiveBack(TYPE, GIVE_BACK, this);
  }
}
