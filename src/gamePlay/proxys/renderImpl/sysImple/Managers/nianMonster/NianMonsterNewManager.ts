/*
 * The hub of the year's beast event. It builds the pages, the field, the pass and the store, then
 * registers them with `NianMonsterTools` under the beast's type, where shared code finds them.
 * From then on it leads links and buttons to the right tab, and gathers the red dots of its pages.
 */
import type { TipConfig } from '#game';
import {
  ActFrameManager,
  ActivityType,
  BtnID,
  GameAction,
  NewSerType,
  NianMonsterDamage,
  NianMonsterDamageTpl,
  NianMonsterHitTpl,
  NianMonsterRankPanel,
  NianMonsterRecordPanel,
  NianMonsterTaskTpl,
  NianMonsterTools,
  ownDots,
  RewardBaseManager,
  RewardType,
  TplTable,
} from '#game';
import { xianshizhuUI } from '#views';
import { NianMonsterAct } from './NianMonsterAct';
import { NianMonsterBaseGift } from './NianMonsterBaseGift';
import { NianMonsterField } from './NianMonsterField';
import { NianMonsterScoreStoreManager } from './NianMonsterScoreStoreManager';
import { NianMonsterTask } from './NianMonsterTask';

const TYPE = ActivityType.NIAN_MONSTER;
const {
  NIAN_MONSTER: BEAST,
  NIAN_MONSTER_BASE_GIFT: PACKS,
  NIAN_MONSTER_DAMAGE: DAMAGE,
  NIAN_MONSTER_EXCHANGE: STORE,
  NIAN_MONSTER_TASK: TASKS,
} = NewSerType;
const RULES = 67320001;
/** Leads whoever wants firecrackers. */
const WAY = 67320001;

/** The last nights of the year: a beast, and all that belongs to it. */
export class NianMonsterNewManager extends ActFrameManager<xianshizhuUI> {
  readonly MainID: readonly number[] = [TYPE];
  readonly ButtonID = BtnID.NIAN_MONSTER;
  readonly RdType = 400;
  readonly nianMonsterAct: NianMonsterAct;
  readonly nianMonsterTask: NianMonsterTask;
  readonly nianMonsterDamage: NianMonsterDamage;
  readonly nianMonsterField: NianMonsterField;
  /** Its pass. */
  readonly hunDunKaoShang: RewardBaseManager;
  readonly _nianMonsterScoreStore: NianMonsterScoreStoreManager;
  private readonly _packs: NianMonsterBaseGift;

  constructor() {
    super(xianshizhuUI);
    // The parts get a master that is still being built, so their constructors can't count on parts
    // created further down.
    this.nianMonsterAct = new NianMonsterAct(TYPE, BEAST, this);
    this.nianMonsterTask = new NianMonsterTask(TYPE, TASKS, this);
    this.nianMonsterDamage = new NianMonsterDamage(TYPE, DAMAGE, this);
    this.nianMonsterField = new NianMonsterField();
    this.hunDunKaoShang = new RewardBaseManager(TYPE, this.RdType, RewardType.HUNDUN_REWARD, this);
    this._packs = new NianMonsterBaseGift(TYPE, PACKS, this);
    this._nianMonsterScoreStore = new NianMonsterScoreStoreManager(TYPE, STORE, this);
    // Comes after the parts, because `act`, `damage` and `task` are copied into the entry at this
    // moment; earlier they would be undefined.
    this._register();
    GameAction.bind(
      WAY,
      () => this.jumpToBottomView(TYPE, TASKS),
      () => this.whyClosed,
    );
  }

  private _register(): void {
    NianMonsterTools.register(NianMonsterTools.Type.NIANMONSTER, {
      ask: '16.82',
      rules: RULES,
      // Tables and panels stand behind getters, so they are looked up when somebody asks and not
      // while this manager is being built.
      get levels() {
        return TplTable.getTbl(NianMonsterDamageTpl).getFlattenList();
      },
      get tiers() {
        return TplTable.getTbl(NianMonsterHitTpl).getFlattenList();
      },
      // `toSorted` returns a new array, so the table keeps its own order.
      get tasks() {
        return TplTable.getTbl(NianMonsterTaskTpl)
          .getFlattenList()
          .toSorted((a, b) => a.sort - b.sort);
      },
      act: this.nianMonsterAct,
      damage: this.nianMonsterDamage,
      task: this.nianMonsterTask,
      get records() {
        return NianMonsterRecordPanel.getMe();
      },
      get ranking() {
        return NianMonsterRankPanel.getMe();
      },
      openStore: () => this.jumpToBottomView(TYPE, STORE),
    });
  }

  /**
   * When `openByCombating` returns true, this window stays closed. It is asked only if the base
   * class would allow the opening.
   */
  override beforeOpen(): boolean {
    return super.beforeOpen() && !this.nianMonsterField.openByCombating();
  }

  /** Links in texts lead here. */
  openByStr(place: string): void {
    // Any other word does nothing.
    if (place === 'shop') NianMonsterTools.openScoreStore(this.nianMonsterAct.type);
    else if (place === 'task') this.jumpToBottomView(TYPE, TASKS);
  }

  /**
   * Falls back to 0 while the page doesn't exist yet, as during the base constructor.
   */
  getAlldamage(): number {
    return this.nianMonsterAct?.getAlldamage() ?? 0;
  }
  getHpPrecent(): number {
    return this.nianMonsterAct?.getHpPrecent() ?? 0;
  }

  /**
   * Damage has no entry of its own, because `waits` already covers its red dot. Tasks without a
   * tab are likewise counted in `waits`, so their state isn't lost.
   */
  override get tipConfig(): TipConfig {
    const { _nianMonsterScoreStore: store, _packs: packs, nianMonsterAct: act } = this;
    return ownDots(TYPE, false, [
      [BEAST, act.waits, false],
      [TASKS, act.getTaskRed(), false],
      [PACKS, packs.tip, false],
      [STORE, store.tip, false],
    ]);
  }
}
