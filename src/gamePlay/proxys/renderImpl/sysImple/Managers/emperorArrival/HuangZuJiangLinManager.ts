/*
 * Holds the parts of the arrival together under one activity type. It builds the tabs and the
 * reward pass, giving itself to each as master, and gathers the red dots of the tabs for drawing,
 * gifts and growth in tipConfig.
 */
import type { TipConfig } from '#game';
import { ActFrameManager, ActivityType, BtnID, ownDots } from '#game';
import { xianshizhuUI } from '#views';
import { HuangZuJiangLinAct } from './HuangZuJiangLinAct';
import { HuangZuJiangLinBaseGift } from './HuangZuJiangLinBaseGift';
import { HuangZuJiangLinGrowthGift } from './HuangZuJiangLinGrowthGift';
import { HuangZuJiangLinTask } from './HuangZuJiangLinTask';
import { HuangZuRewardManager } from './HuangZuRewardManager';

const TYPE = ActivityType.HUANGZUJIANGLIN;
const KNOCK = 187;
const GIFTS = 188;
const TASKS = 189;
const GROWTH = 190;
const POOL = 191;

/** The arrival of a great hero, and all that belongs to it. */
export class HuangZuJiangLinManager extends ActFrameManager<xianshizhuUI> {
  readonly MainID: readonly number[] = [TYPE];
  readonly ButtonID = BtnID.HUANGZUJIANGLIN;
  /**
   * HuangZuRewardManager passes on the same number as its dot, so the two have to change together.
   */
  readonly RdType = 445;
  readonly hjjlMuBiao: HuangZuJiangLinAct;
  readonly hjjlGift: HuangZuJiangLinBaseGift;
  readonly hjjlTask: HuangZuJiangLinTask;
  readonly hjjlGrowthGift: HuangZuJiangLinGrowthGift;
  readonly huangZuKaoShang: HuangZuRewardManager;

  constructor() {
    super(xianshizhuUI);
    this.hjjlMuBiao = new HuangZuJiangLinAct(TYPE, KNOCK, this);
    this.hjjlGift = new HuangZuJiangLinBaseGift(TYPE, GIFTS, this);
    this.hjjlTask = new HuangZuJiangLinTask(TYPE, TASKS, this);
    this.hjjlGrowthGift = new HuangZuJiangLinGrowthGift(TYPE, GROWTH, this);
    this.huangZuKaoShang = new HuangZuRewardManager(this);
  }

  override get tipConfig(): TipConfig {
    // The draw tab is built with KNOCK but names POOL as its pool entry, so both carry its dot.
    // Reading it once keeps the two alike.
    const knocks = this.hjjlMuBiao.red;
    return ownDots(TYPE, true, [
      [KNOCK, knocks, false],
      [POOL, knocks, false],
      [GROWTH, this.hjjlGrowthGift.red, false],
      [GIFTS, this.hjjlGift.tip, false],
    ]);
  }
}
