import { ActFrameManager, ActivityType, BtnID, NewSerType, RewardBaseManager, RewardType } from '#game';
import { xianshizhuUI } from '#views';
import { ScoreStoreAct } from './ScoreStoreAct';
import { WorldBossAct } from './WorldBossAct';
import { WorldBossTaskAct } from './WorldBossTaskAct';

const TYPE = ActivityType.WORLD_BOSS;
const BOSS = 1;

/** The boss of the world, what there is to do around it, and what its points bring. */
export class WorldBossManager extends ActFrameManager<xianshizhuUI> {
  readonly MainID: readonly number[] = [TYPE];
  readonly ButtonID = BtnID.WORLD_BOSS;
  readonly RdType = 349;
  readonly boss: WorldBossAct;
  readonly store: ScoreStoreAct;
  readonly wordlBossKaoShang: RewardBaseManager;

  constructor() {
    super(xianshizhuUI);
    this.boss = new WorldBossAct(TYPE, BOSS, this);
    this.store = new ScoreStoreAct(TYPE, NewSerType.WORLDBOSS_JIFEN, this);
    new WorldBossTaskAct(TYPE, NewSerType.WORLDBOSS_TASK, this);
    this.wordlBossKaoShang = new RewardBaseManager(TYPE, this.RdType, RewardType.WORLDBOSS_REWARD, this);
  }

  /** Back to the boss, as long as its event has a place on the main screen. */
  openBoss(): void {
    if ([...this.bottomViewInfo.values()].some(({ _bottomView }) => _bottomView)) this.jumpToBottomView(TYPE, BOSS);
  }
}
