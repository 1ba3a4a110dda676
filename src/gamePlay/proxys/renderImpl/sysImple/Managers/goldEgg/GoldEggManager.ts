/*
 * Holds the panels of the golden egg event together under one activity type. The constructor
 * builds a manager for the eggs, one for the tasks and one for the pass, and tipConfig asks the
 * first two for their red state whenever it is read.
 */
import type { TipConfig } from '#game';
import { ActFrameManager, ActivityType, BtnID, ownDots, RewardBaseManager, RewardType } from '#game';
import { xianshizhuUI } from '#views';
import { GoldEgg } from './GoldEgg';
import { GoldEggDerive } from './GoldEggDerive';
import { GoldEggType } from './GoldEggType';

const TYPE = ActivityType.GOLDEGG;

/** Golden eggs, what earns hammers for them, and their pass. */
export class GoldEggManager extends ActFrameManager<xianshizhuUI> {
  readonly MainID: readonly number[] = [TYPE];
  readonly ButtonID = BtnID.GOLDEGG;
  readonly RdType = 334;
  readonly _GoldEgg: GoldEgg;
  readonly _GoldEggDerive: GoldEggDerive;
  readonly jinDanKaoShang: RewardBaseManager;

  constructor() {
    super(xianshizhuUI);
    // Both get this manager as their master, because they ask its getSubTip for a dot until their
    // own detail has come.
    this._GoldEgg = new GoldEgg(this);
    this._GoldEggDerive = new GoldEggDerive(this);
    this.jinDanKaoShang = new RewardBaseManager(TYPE, this.RdType, RewardType.EGG_REWARD, this);
  }

  override get tipConfig(): TipConfig {
    return ownDots(TYPE, false, [
      [GoldEggType.GOLD_EGG, this._GoldEgg.getRed(), false],
      [GoldEggType.GOLDEGG_TASK, this._GoldEggDerive.red, true],
    ]);
  }
}
