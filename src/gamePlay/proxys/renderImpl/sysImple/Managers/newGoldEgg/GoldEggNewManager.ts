/*
 * Builds the parts of the egg event, which are the board, the gift packs, the tasks and the
 * rewards, and gives each of them itself as master. The parts are made once and stay for its
 * lifetime, and the cells of the board reach `goldEggNewAct` through it. The board and the gifts
 * report their dots through `tipConfig`.
 */
import type { TipConfig } from '#game';
import { ActFrameManager, ActivityType, BtnID, ownDots, RewardBaseManager, RewardType } from '#game';
import { xianshizhuUI } from '#views';
import { GoldEggNewAct } from './GoldEggNewAct';
import { GoldEggNewGift } from './GoldEggNewGift';
import { GoldEggNewTaskAct } from './GoldEggNewTaskAct';
import { GoldEggNewType } from './GoldEggNewType';

const TYPE = ActivityType.HUANLEZADAN;
const { GOLD_EGG_NEW, GOLD_EGG_NEW_GIFT, GOLD_EGG_TASK } = GoldEggNewType;

/** Sixteen eggs on a board, and all that belongs to them. */
export class GoldEggNewManager extends ActFrameManager<xianshizhuUI> {
  readonly MainID: readonly number[] = [TYPE];
  readonly ButtonID = BtnID.XINZADAN;
  readonly RdType = 450;
  readonly goldEggNewAct: GoldEggNewAct;
  readonly goldEggNewGift: GoldEggNewGift;
  readonly _goldEggTaskAct: GoldEggNewTaskAct;
  readonly _jinDanKaoShang: RewardBaseManager;

  constructor() {
    super(xianshizhuUI);
    this.goldEggNewAct = new GoldEggNewAct(TYPE, GOLD_EGG_NEW, this);
    this.goldEggNewGift = new GoldEggNewGift(TYPE, GOLD_EGG_NEW_GIFT, this);
    this._goldEggTaskAct = new GoldEggNewTaskAct(TYPE, GOLD_EGG_TASK, this);
    // `RdType` is a field of this class, set once `super()` has returned, so it can be read here
    // but not in the base constructor.
    this._jinDanKaoShang = new RewardBaseManager(TYPE, this.RdType, RewardType.EGG_REWARD_NEW, this);
  }

  override get tipConfig(): TipConfig {
    return ownDots(TYPE, true, [
      [GOLD_EGG_NEW, this.goldEggNewAct.rdTip, false],
      [GOLD_EGG_NEW_GIFT, this.goldEggNewGift.tip, false],
    ]);
  }
}
