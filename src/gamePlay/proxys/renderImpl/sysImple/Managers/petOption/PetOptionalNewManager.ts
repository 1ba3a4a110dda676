/*
 * Builds the parts of one activity and keeps them, so that other code reaches the draw, the tasks
 * and the packs through this manager. Each part gets the manager as its master, and the parts
 * share one activity type.
 */
import type { TipConfig } from '#game';
import { ActFrameManager, ActivityType, BtnID, ownDots, RewardBaseManager, RewardType } from '#game';
import { xianshizhuUI } from '#views';
import { PetOptionalAct } from './PetOptionalAct';
import { PetOptionalBaseGift } from './PetOptionalBaseGift';
import { PetOptionalTask } from './PetOptionalTask';
import { YiShouLiBaoManager } from './YiShouLiBaoManager';

const TYPE = ActivityType.PetOptional;
const DRAW = 138;
const TASKS = 191;
const GIFTS = 139;

/** The whistle that calls a pet of the player's choice, and all that belongs to it. */
export class PetOptionalNewManager extends ActFrameManager<xianshizhuUI> {
  readonly MainID: readonly number[] = [TYPE];
  readonly ButtonID = BtnID.PEE_OPTION;
  readonly RdType = 446;
  readonly petOptional: PetOptionalAct;
  readonly petOptionalTask: PetOptionalTask;
  readonly _yiShouLiBaoManager: YiShouLiBaoManager;
  readonly _petOptionalReward: RewardBaseManager;
  readonly _petOptionalBaseGift: PetOptionalBaseGift;

  constructor() {
    super(xianshizhuUI);
    this.petOptional = new PetOptionalAct(TYPE, DRAW, this);
    this.petOptionalTask = new PetOptionalTask(TYPE, TASKS, this);
    // Gets only the master, since it passes the same activity type and its own tab number to its
    // base.
    this._yiShouLiBaoManager = new YiShouLiBaoManager(this);
    this._petOptionalReward = new RewardBaseManager(TYPE, this.RdType, RewardType.YISHOU_REWARD, this);
    this._petOptionalBaseGift = new PetOptionalBaseGift(TYPE, GIFTS, this);
  }

  /**
   * Reads _petOptionalBaseGift, which exists only once the constructor has got past super; an
   * earlier read would fail on undefined.
   */
  override get tipConfig(): TipConfig {
    return ownDots(TYPE, true, [[GIFTS, this._petOptionalBaseGift.tip, false]]);
  }
}
