/*
 * Builds the festival's window and hangs its tabs into it. Each tab gets the festival's type, the
 * number of its entry and this window as its master; a subclass changes the festival by overriding
 * the three getters.
 */
import { ActFrameManager, ActivityType, BtnID, CalendarTab, RDType } from '#game';
import { qiritongqingUI, xianshizhuUI } from '#views';
import { FestDiscManager } from './FestDiscManager';
import { FestShopAct } from './FestShopAct';
import { FestSummonAct } from './FestSummonAct';
import { FestTombAct } from './FestTombAct';
import { FestType } from './FestType';
import { HuntTaskAct } from './HuntTaskAct';

const WHEEL = 87;

/** The festival: its entries are tabs, and each tab is a panel that names this window as its own. */
export class FestActManager extends ActFrameManager<xianshizhuUI> {
  readonly _festTomb: FestTombAct;
  readonly _huntTask: HuntTaskAct;

  constructor() {
    super(xianshizhuUI);
    // Getters sit on the prototype, so a subclass's `MainID` already counts here; a field of the
    // subclass would not be set yet.
    const [type] = this.MainID;
    new CalendarTab(type, FestType.SEVEN_DAY, this, qiritongqingUI);
    new FestDiscManager(type, WHEEL, this);
    new FestShopAct(type, FestType.SHOP, this);
    new FestSummonAct(type, FestType.SUMMON_ACT, this);
    this._festTomb = new FestTombAct(type, FestType.TOMB, this);
    this._huntTask = new HuntTaskAct(type, FestType.HUNTTASK, this);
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
