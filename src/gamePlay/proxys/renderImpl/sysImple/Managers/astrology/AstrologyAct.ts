import type { TipConfig } from '#game';
import { ActFrameManager, ActivityType, BtnID, RewardBaseManager, RewardType } from '#game';
import { xianshizhuUI } from '#views';
import { AstrologyActShop } from './AstrologyActShop';
import { AstrologyActTask } from './AstrologyActTask';
import { AstrologyGift } from './AstrologyGift';
import { AstrologyManager } from './AstrologyManager';
import { AstrologyWeekCard } from './AstrologyWeekCard';
import { SevenAct } from './SevenAct';

const TYPE = ActivityType.ASTROLOGY;
const [DRAW, TASKS, WEEK_CARD, SHOP, GIFTS, SEVEN_DAYS] = [104, 105, 107, 108, 109, 213];

/** The nights of the stars: the chart, and all that belongs to it. */
export class AstrologyAct extends ActFrameManager<xianshizhuUI> {
  readonly MainID: readonly number[] = [TYPE];
  readonly ButtonID = BtnID.ASTROLOGY;
  readonly RdType = 386;
  readonly _astrology: AstrologyManager;
  readonly _astrologyTask: AstrologyActTask;
  readonly _astrologyWeekCard: AstrologyWeekCard;
  readonly _astrologyShop: AstrologyActShop;
  readonly _astrologyGift: AstrologyGift;
  readonly _sevenAct: SevenAct;
  readonly _astrologyActReward: RewardBaseManager;

  constructor() {
    super(xianshizhuUI, null, null, false);
    this._astrology = new AstrologyManager(TYPE, DRAW, this);
    this._astrologyTask = new AstrologyActTask(TYPE, TASKS, this);
    this._astrologyWeekCard = new AstrologyWeekCard(TYPE, WEEK_CARD, this);
    this._astrologyShop = new AstrologyActShop(TYPE, SHOP, this);
    this._astrologyGift = new AstrologyGift(TYPE, GIFTS, this);
    this._sevenAct = new SevenAct(TYPE, SEVEN_DAYS, this);
    this._astrologyActReward = new RewardBaseManager(TYPE, this.RdType, RewardType.ASTRILIGY_REWARD, this);
  }

  override get tipConfig(): TipConfig {
    const { _astrology: draws, _astrologyShop: shop, _sevenAct: days } = this;
    // Asked for while its tabs are still being made.
    const [canDraw, canBuy, hasGift] = [!!draws?.getRDTip(), !!shop?.getRDTip(), !!days?.Tip1];
    const all = [{ mainType: TYPE, subType: -1, red: canDraw || canBuy || hasGift, isNeedOriginRed: true }];
    return {
      checkTip: all,
      refreshTip: all,
      freshBottomViewRed: [
        { mainType: TYPE, subType: DRAW, red: canDraw, isNeedOriginRed: false },
        { mainType: TYPE, subType: SHOP, red: canBuy, isNeedOriginRed: true },
        { mainType: TYPE, subType: SEVEN_DAYS, red: hasGift, isNeedOriginRed: true },
      ],
    };
  }
}
