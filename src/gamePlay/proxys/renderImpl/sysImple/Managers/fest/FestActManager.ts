import { ActFrameManager, ActivityType, BtnID, GoalTab, RDType } from '#game';
import { xianshizhuUI } from '#views';
import { FestDiscManager } from './FestDiscManager';
import { FestSummonAct } from './FestSummonAct';
import { FestType } from './FestType';

const WHEEL = 87;

/** The festival: its entries are tabs, and each tab is a panel that names this window as its own. */
export class FestActManager extends ActFrameManager<xianshizhuUI> {
  constructor() {
    super(xianshizhuUI, null, null, false);
    const [type] = this.MainID;
    new GoalTab(type, FestType.SEVEN_DAY, this);
    new FestDiscManager(type, WHEEL, this);
    new FestSummonAct(type, FestType.SUMMON_ACT, this);
  }

  get MainID(): readonly number[] {
    return [ActivityType.FEST];
  }
  get ButtonID(): number {
    return BtnID.FEST_ACT;
  }
  get RdType(): number {
    return RDType.FEST_ACT;
  }
}
