/*
 * Ties the three panels of the workshop into one frame: drawing, tasks and gifts. Each gets the
 * frame as its master, through which the lottery jumps to the other tabs and the tasks find the
 * lottery. The frame gathers their red dots under one activity type.
 */
import type { TipConfig } from '#game';
import { ActFrameManager, ActivityType, BtnID, NewSerType, ownDots, RDType } from '#game';
import { xianshizhuUI } from '#views';
import { RelicSkinLotteryAct } from './RelicSkinLotteryAct';
import { RelicSkinLotteryGift } from './RelicSkinLotteryGift';
import { RelicSkinLotteryTask } from './RelicSkinLotteryTask';

const TYPE = ActivityType.RELIC_SKIN_LOTTERY;
const { RELIC_SKIN_LOTTERY, RELIC_SKIN_LOTTERY_GIFT, RELIC_SKIN_LOTTERY_TASK } = NewSerType;

/** The workshop where old relics are dusted, and all that belongs to it. */
export class RelicSkinLotteryFrame extends ActFrameManager<xianshizhuUI> {
  readonly MainID: readonly number[] = [TYPE];
  readonly ButtonID = BtnID.RELIC_SKIN_LOTTERY;
  readonly RdType = RDType.RELIC_SKIN_LOTTERY;
  readonly lottery: RelicSkinLotteryAct;
  readonly tasks: RelicSkinLotteryTask;
  readonly gifts: RelicSkinLotteryGift;

  constructor() {
    super(xianshizhuUI);
    // The lottery is built before the tasks, which reach it through this field.
    this.lottery = new RelicSkinLotteryAct(this);
    this.tasks = new RelicSkinLotteryTask(this);
    this.gifts = new RelicSkinLotteryGift(this);
  }

  override get tipConfig(): TipConfig {
    return ownDots(TYPE, true, [
      [RELIC_SKIN_LOTTERY, this.lottery.getRed(), true],
      [RELIC_SKIN_LOTTERY_TASK, this.lottery.getTaskRed(), true],
      [RELIC_SKIN_LOTTERY_GIFT, this.gifts.tip, false],
    ]);
  }
}
