/*
 * Holds the state of the current corridor and draws one floor of it at a time. Each sync goes
 * through updateInfo, which stores the cleared stages and the data by floor, resets the view when
 * the corridor or the difficulty has changed, and redraws an open panel. A click on a foe or the
 * boss goes through _open, which shows either the time still to wait or the panel before the
 * battle. That panel writes currFloor back, and the next opening of this one uses it up.
 */
import { localStore } from '#engine';
import type { LeftToday, ManagerBase as Manager } from '#game';
import {
  BuffListPanel,
  FeatureTool,
  IntroPanel,
  ManagerBase,
  ModelBox,
  MyLogicData,
  neighboursOf,
  RDBinder,
  RDType,
  RoleBox,
  SendMsgTools,
  StatusTpl,
  SysRef,
  Time,
  TimerCountMode,
  TimerServer,
  UIStage,
} from '#game';
import type { pbAbyssCorridorSync, pbAbyssLevel } from '#netData';
import { PfApi } from '#src/pf/PfApi';
import { shenyuanhuilangUI } from '#views';
import type { ShownStage } from './AbysmCell';
import { AbysmMonPanel } from './AbysmMonPanel';
import { AbysmRwdPanel } from './AbysmRwdPanel';
import { AbysmStagePanel } from './AbysmStagePanel';
import { AbysmTip } from './AbysmTip';
import { AbysmTpl } from './AbysmTpl';
import { ABYSM_FUNCTION, fightFloor, isMet, StageKind, waitsFor } from './abysmRules';

const RULES = 65258000; // 1. 每七天开一条新的渊廊，难度随你的进境而定。 2. 左右各四盏灯，点亮任一侧…
const SIDE = 4;
/** The shop of points. */
const SHOP = 1;
/** Its shelf for the abyss. */
const SHELF = 21;
const PASS_DOT = 438;
/** Keeps the day on which this role was last here. */
export const seenKey = (): string => `${MyLogicData.roleOnlyId}abysm`;

/**
 * Each of these may be absent, so their uses are guarded and the corridor works without them.
 */
const neighbours = neighboursOf<{
  readonly abysmReward?: Manager & { checkTip(): boolean };
  readonly csManager?: Manager;
  readonly limitedShop?: { showPanel(funId: number): void; isOffered(funId: number): boolean };
  readonly shopManager?: { openByType(type: number, shelf: number): unknown };
  readonly godCastSupport?: { showPanel(type: number): void; checkTip?(type: number): void };
}>();

/** The abyss corridor: floors with four foes on each side and one at the end, for a week at a time. */
export class AbysmManager extends ManagerBase<shenyuanhuilangUI> {
  static override readonly FUN_ID = ABYSM_FUNCTION;
  private _data: pbAbyssCorridorSync | null = null;
  /**
   * Holds ids of stages, not floors: it is filled from clearstage and asked with tpl.id.
   */
  private _clearFloor: ReadonlySet<number> = new Set();
  private readonly _floorData = new Map<number, pbAbyssLevel>();
  /**
   * Stays 0 until the first sync, which therefore doesn't count as a change of difficulty.
   */
  private _oldDif = 0;
  private _lev = 1;
  /** Where the player fights beside the way, and comes back to; 0 is none. */
  currFloor = 0;
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '');

  constructor() {
    super(shenyuanhuilangUI);
    // The label belongs to the panel, so a tick that comes while it is closed writes nothing.
    this._timer.timerListener = (ms) => {
      if (this.isOpen) this._ui.labLev.text = TimerServer.getDownStrBySec2(ms);
    };
  }

  protected override initManager(): void {
    this.follow({ '7.35': this.updateInfo });
    SysRef.trainingManager.registerSysMan(ABYSM_FUNCTION, this, RDType.genType(ABYSM_FUNCTION, 0, 0));
  }

  get abysmData(): pbAbyssCorridorSync | null {
    return this._data;
  }
  get dif(): number {
    return this._data?.difficulty ?? 1;
  }
  get leftToday(): LeftToday {
    return this._data ? `第${fightFloor(this._data.levelinfo)}层` : '';
  }

  /** The floor shown; only those that the player has reached can be. */
  get lev(): number {
    return this._lev;
  }
  /**
   * A floor without data is ignored, which lets the arrows step freely: going down from 1 asks for
   * 0 and changes nothing. Floor 1 is accepted even before any data has come.
   */
  set lev(value: number) {
    if (!this._floorData.has(value) && value !== 1) return;
    this._lev = value;
    if (this.isOpen) this.renderPanel();
  }

  isNotForbid(): boolean {
    return true;
  }

  /**
   * Takes in a sync. The first one is neither new nor other, so it leaves the floor alone and
   * afterOpen picks it.
   */
  updateInfo(info: pbAbyssCorridorSync): void {
    const isOther = this._oldDif !== 0 && this._oldDif !== info.difficulty;
    this._oldDif = info.difficulty;
    // Has to be worked out before _data is replaced below, because the start time is what tells
    // one corridor from the next.
    const isNew = this._data !== null && this._data.starttime !== info.starttime;
    if (isNew && (this.isOpen || SysRef.abysmField.isOpen)) SendMsgTools.message('旧廊合上了，新的渊廊从头走起');
    this._data = info;
    this._clearFloor = new Set(info.clearstage);
    // Floors are merged by number, so one that is missing from a longer list keeps its earlier
    // data. A list of one floor or none empties the map first, or floors of the former corridor
    // would still count as reached.
    if (info.levelinfo.length <= 1) this._floorData.clear();
    for (const level of info.levelinfo) this._floorData.set(level.level, level);
    if (isOther || isNew) {
      // Written to the field and not through the setter, as the redraw comes further down, when
      // the panels have been closed.
      this._lev = fightFloor(info.levelinfo);
      this.currFloor = 0;
      // They show floors and stages of the one before.
      for (const panel of [AbysmStagePanel.getMe(), AbysmMonPanel.getMe(), AbysmRwdPanel.getMe(), AbysmTip.getMe()])
        panel.closeMe();
    }
    if (this.isOpen) this.renderPanel();
    neighbours.godCastSupport?.checkTip?.(1);
    neighbours.abysmReward?.checkTip();
  }

  override beforeOpen(): boolean {
    // The field is asked after the base check has passed, and when openByCombating answers true
    // this panel stays shut.
    return super.beforeOpen() && !SysRef.abysmField.openByCombating();
  }

  protected override initPanel(): void {
    const { _ui } = this;
    if (neighbours.csManager) UIStage.getMe().setFriend(this, neighbours.csManager);
    _ui.btnIntro.on('click', this, () => IntroPanel.getMe().showIntro(RULES));
    _ui.imgLeft.on('click', this, () => {
      this.lev--;
    });
    _ui.imgRight.on('click', this, () => {
      this.lev++;
    });
    _ui.door.on('click', this, () => {
      // The next floor counts as there once its data has arrived; the setter would refuse it
      // silently, so the player is told here.
      if (this._floorData.has(this.lev + 1)) this.lev++;
      else SendMsgTools.message('这条渊廊走到头了，等下一条开门');
    });
    _ui.bossModel.on('click', this, () => this._boss && this._open(this._boss));
    _ui.btnDoor.on('click', this, this.openStagePanel);
    _ui.btnRwd.on('click', this, () => AbysmRwdPanel.getMe().openMe());
    _ui.btnShop.on('click', this, () => neighbours.shopManager?.openByType(SHOP, SHELF));
    _ui.btnZhanling.on('click', this, () => neighbours.abysmReward?.openMe());
    _ui.btn_limited.on('click', this, () => neighbours.limitedShop?.showPanel(ABYSM_FUNCTION));
    _ui.btnSupport.on('click', this, () => neighbours.godCastSupport?.showPanel(1));
    _ui.listBuff.on('click', this, this._explainBuffs);
    RDBinder.bindRD(_ui.imgTip, PASS_DOT);
    RDBinder.bindRD(_ui.imgTipLimited, RDType.ABYSM_LIMITED);
    RDBinder.bindRD(_ui.imgSupportTip, RDType.ABYSM_SUPPORT);
    _ui.btnSupport.visible = !!neighbours.godCastSupport;
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._ui.btnZhanling.visible = PfApi.getMe().canPay();
    // A floor kept from a side battle goes before the one worked out from the data. It is cleared
    // right after, so it holds for one opening.
    this._lev = this.currFloor || fightFloor(this._data?.levelinfo ?? []);
    this.currFloor = 0;
    // Has to be stored before checkTip runs, which compares this day with today's to decide on the
    // invitation at the entrance.
    localStore.set(seenKey(), MyLogicData.data.curTimeMD);
    neighbours.abysmReward?.checkTip();
    this.renderPanel();
  }

  protected override afterClose(): void {
    super.afterClose();
    this._timer.stopCount();
  }

  private get _stages(): readonly AbysmTpl[] {
    return AbysmTpl.ofDifficulty(this.dif).filter(({ floor }) => floor === this._lev);
  }
  private get _boss(): AbysmTpl | null {
    return this._stages.find(({ type }) => type === StageKind.BOSS) ?? null;
  }

  /** Draws the floor. */
  renderPanel(): void {
    const { _data: data, _lev: lev, _ui } = this;
    const info = this._floorData.get(lev);
    const stages = this._stages;
    const boss = this._boss;
    // A stage is clear, open to fight (cur) or neither, when its condition isn't met yet; clear
    // and cur are never both true.
    const shown = (tpl: AbysmTpl): ShownStage => {
      const clear = this._clearFloor.has(tpl.id);
      const cur = !clear && isMet(tpl.con, this._clearFloor);
      return { tpl, clear, cur, isHere: info?.lastfightstage === tpl.id, open: () => this._open(tpl) };
    };
    for (const [side, type] of [
      ['Left', StageKind.LEFT],
      ['Right', StageKind.RIGHT],
    ] as const) {
      const rows = stages.filter((row) => row.type === type);
      // Writes all four places of a side on every draw. With three rows the fourth gets null,
      // which hides its cell, so nothing stays from the floor shown before.
      for (let i = 0; i < SIDE; i++) _ui[`node${side}${i}` as 'nodeLeft0'].dataSource = rows[i] ? shown(rows[i]) : null;
    }
    // A floor without data is drawn with its boss unbeaten and without stars.
    const isBossClear = info?.isbossclear ?? false;
    _ui.door.visible = isBossClear;
    _ui.bossModel.visible = !isBossClear;
    if (boss) _ui.bossFigure.getComponent(ModelBox).show(boss.model);
    // The boss stays clickable while gray: the panel then opens with its fight button disabled.
    const canFight = !!boss && isMet(boss.con, this._clearFloor);
    _ui.bossModel.gray = !canFight;
    _ui.labBoss.text = boss && !isBossClear ? boss.name : '';
    _ui.bossArrow.visible = canFight && !isBossClear;
    _ui.listStar.array = Array.from({ length: info?.bossstar ?? 0 }, (_, i) => i);
    _ui.listBuff.array = this._buffs.map(({ icon }) => ({ icon: `${icon}.png` }));
    _ui.labDif.text = `难度 ${this.dif}`;
    _ui.labFloor.text = `第${lev}层`;
    _ui.imgLeft.visible = lev > 1;
    _ui.imgRight.visible = this._floorData.has(lev + 1);
    _ui.btn_limited.visible = neighbours.limitedShop?.isOffered(ABYSM_FUNCTION) ?? false;
    _ui.myModel.getComponent(RoleBox).setModelId = FeatureTool.myModelID;
    if (data?.endtime) this._timer.startCount(Time.until(data.endtime));
  }

  private get _buffs(): readonly StatusTpl[] {
    const buffs = this._floorData.get(this._lev)?.monsterbuff ?? [];
    // A buff that has no template yields an empty list, which flatMap drops, so the icons and the
    // explanation hold the same buffs.
    return buffs.flatMap(({ val1, val2 }) => StatusTpl.queryByIDNLevel(val1, val2) ?? []);
  }

  private _explainBuffs(): void {
    BuffListPanel.getMe().showBuffs(this._buffs.map((templateInfo) => ({ templateInfo, dwRestRound: 0 })));
  }

  /** Each stage waits for its day. */
  private _open(tpl: AbysmTpl): void {
    // The clock is turned from milliseconds into seconds, the unit in which AbysmTip takes the
    // wait. The day goes before the condition: a stage that is closed on both counts shows the
    // time to wait.
    const wait = waitsFor(tpl.unlockDay, this._data?.starttime ?? 0, Time.nowMs / 1000);
    if (wait > 0) AbysmTip.getMe().showMe(wait);
    else AbysmMonPanel.getMe().showMe(tpl, isMet(tpl.con, this._clearFloor));
  }

  /**
   * Builds one entry for each floor number at this difficulty, in numeric order, including floors
   * that are still shut.
   */
  openStagePanel(): void {
    const rows = AbysmTpl.ofDifficulty(this.dif);
    const floors = [...new Set(rows.map(({ floor }) => floor))].sort((a, b) => a - b);
    AbysmStagePanel.getMe().showMe(
      floors.map((floor) => {
        // The boss is left out of both counts because the entry has its own flag for it: with
        // eight foes beside the way and five of them beaten, clear is 5 and total 8.
        const stages = rows.filter((row) => row.floor === floor && row.type !== StageKind.BOSS);
        const info = this._floorData.get(floor);
        return {
          floor,
          boss: rows.find((row) => row.floor === floor && row.type === StageKind.BOSS)?.model ?? 0,
          canCha: (this._data?.maxfightlevel ?? 1) >= floor,
          total: stages.length,
          clear: stages.filter(({ id }) => this._clearFloor.has(id)).length,
          bossstar: info?.bossstar ?? 0,
          isBossClear: info?.isbossclear ?? false,
          // Goes through the setter, so a floor without data leaves the shown one as it is.
          go: () => {
            this.lev = floor;
          },
        };
      }),
    );
  }
}
