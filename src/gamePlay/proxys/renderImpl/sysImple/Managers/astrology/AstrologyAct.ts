/*
 * Holds the astrology event together: one manager for each of its parts, built under a common
 * activity type, and a frame that shows them. Each part is given its own number and this frame,
 * and the same numbers serve again for the jump and the red dots. A part's number must therefore
 * stay the same in all three uses.
 */
import type { TipConfig } from '#game';
import { ActFrameManager, ActivityType, BtnID, GameAction, ownDots, RewardBaseManager, RewardType } from '#game';
import { xianshizhuUI } from '#views';
import { AstrologyActShop } from './AstrologyActShop';
import { AstrologyActTask } from './AstrologyActTask';
import { AstrologyGift } from './AstrologyGift';
import { AstrologyManager } from './AstrologyManager';
import { AstrologyWeekCard } from './AstrologyWeekCard';
import { SevenAct } from './SevenAct';

const TYPE = ActivityType.ASTROLOGY;
const DRAW = 104;
const TASKS = 105;
const WEEK_CARD = 107;
const SHOP = 108;
const GIFTS = 109;
const SEVEN_DAYS = 213;
const WAY = 67004001;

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
    super(xianshizhuUI);
    this._astrology = new AstrologyManager(TYPE, DRAW, this);
    this._astrologyTask = new AstrologyActTask(TYPE, TASKS, this);
    this._astrologyWeekCard = new AstrologyWeekCard(TYPE, WEEK_CARD, this);
    this._astrologyShop = new AstrologyActShop(TYPE, SHOP, this);
    this._astrologyGift = new AstrologyGift(TYPE, GIFTS, this);
    this._sevenAct = new SevenAct(TYPE, SEVEN_DAYS, this);
    // RdType can be read here because fields are set as soon as super returns; within super it
    // would still be undefined.
    this._astrologyActReward = new RewardBaseManager(TYPE, this.RdType, RewardType.ASTRILIGY_REWARD, this);
    // Both are functions, so whyClosed is read when it is asked for and not fixed at the start.
    GameAction.bind(
      WAY,
      () => this.jumpToBottomView(TYPE, TASKS),
      () => this.whyClosed,
    );
  }

  /**
   * Asks the parts anew at each reading. Draw, shop and seven days are listed; another part that
   * should show a dot here needs its own entry.
   */
  override get tipConfig(): TipConfig {
    return ownDots(TYPE, true, [
      [DRAW, this._astrology.getRDTip(), false],
      [SHOP, this._astrologyShop.getRDTip(), true],
      [SEVEN_DAYS, this._sevenAct.waits, true],
    ]);
  }
}
