import { localStore } from '#engine';
import {
  eTeQuanType,
  GamePlayTpl,
  ManagerBase,
  MapActType,
  MapSwitchTool,
  MessageBox,
  MyLogicData,
  openPanel,
  RDBinder,
  SendMsgTools,
  SkipBattleTpl,
  StrTools,
  SysRef,
  UIStage,
  WealthType,
} from '#game';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import { SimAPI } from '#src/simAPI/SimAPI';
import { zhandou3UI } from '#views';
import type { FightRecord } from '../FightRecord';
import type { CombatFieldBase } from '../field/CombatFieldBase';
import { CombatBuffPanel } from '../statistics/CombatBuffPanel';
import type { Refusal } from './battleRules';
import { openSpeeds, refuseArenaSkip, refuseSkip } from './battleRules';
import { neighbours } from './neighbours';

/** Which battles of a series are fought already; bit i of `bit` says that number i was won. */
interface Played {
  readonly round: number;
  readonly bit: number;
}

/** From this life on a blow shows only in percent. */
const VAST = 1e8;
/** The line-up of the hunt. */
const HUNT_TEAM = 0;
const RELIC_DOT = 7;
/** Global parameters. */
const ARENA_FIGHTS = 224; // 论剑台打过多少场后可以跳过战斗
const ARENA_LEVEL = 492; // 多少级起可以跳过论剑台的战斗
const GIVE_UP = 62816000; // 试炼会停在这一波，确定放弃吗？
const SKIP = 1930; // 跳过
const SKIP_FROM = 62816001; // &0&级可跳过
const PAUSE = 1783; // 暂停
const RESUME = 1782; // 继续
const BATTLE = 1382; // 第&0&场
const WON = 2213; // 胜：&0&
const LOST = 2214; // 负：&0&
/** Ms between two looks at whether the battle may be skipped by now. */
const LOOK = 500;

/** Where each part of the display shows: rows of the interface plan. */
const PLACES = {
  boxFightInfo: 1,
  boxMao: 1,
  boxChlgInfoB: 2,
  boxHuntTreasure: 3,
  imgTargetHP: 4,
  boxEndless: 6,
  imgPlayed: 10,
  btnTwoTeam: 12,
} as const;

/** What lies over battles and the hunt: speed, pause, skip and the life of the target. The hunt adds its own part. */
export class CombatInfoManager extends ManagerBase<zhandou3UI> {
  protected override readonly isPart = true;
  /** The player gives this battle up; whoever ends it tells the server. */
  disContinue = false;
  private _combatSpeed = -1;
  private _keepSpeed = 0;
  /** The battle that the player has paused. */
  private _held: FightRecord | null = null;
  private _speedRate = 1;
  private _clickSpeed = false;
  private _hideWLoading = false;
  private _played: Played | null = null;
  /** Battles in the arena, or the level, from which those there may be skipped. */
  private _skipTime = 0;
  private _skilLev = 0;
  /** The target's life: a share of 100, or -1 when the values count. */
  private _percent = -1;
  private _curHP = 0;
  private _totalHP = 0;
  /** The row below the field shows the other side. */
  private _showsFoes = false;

  constructor() {
    super(zhandou3UI);
  }

  /** Null until it is first opened. */
  get view(): zhandou3UI | null {
    return this.uiLoader?.view ?? null;
  }

  /** Battles run this many times faster, except for the hunt. */
  get speedRate(): number {
    return this._speedRate;
  }
  set speedRate(rate: number) {
    this._speedRate = rate;
    if (this._field && SimAPI.combatTimer.scale) this.setCombatSpeed(this._combatSpeed, false, true);
  }

  /** The speeds that are open to the player, by step. */
  get speedV(): readonly number[] {
    return openSpeeds(this._mode, this._fighter);
  }

  /** What a battle runs at while nothing holds it. */
  get combatScale(): number {
    return (this.speedV[Math.max(0, this._combatSpeed)] ?? 1) * this._speedRate;
  }

  /** The field has files to load: the display waits. */
  get hideWLoading(): boolean {
    return this._hideWLoading;
  }
  set hideWLoading(isLoading: boolean) {
    this._hideWLoading = isLoading;
    this.renderHideWLoading();
  }

  /** Of matches that take several battles; null for others. */
  get played(): Played | null {
    return this._played;
  }
  set played(played: Played | null) {
    this._played = played;
    this._renderPlayed();
  }

  // --- Speed and pause
  /** `save` keeps the step for later battles, `refresh` sets it once more, `autoHunting` leaves `speedRate` out. */
  setCombatSpeed(step: number, save: boolean, refresh = false, autoHunting = false): void {
    if (step === this._combatSpeed && !refresh) return;
    const { speedV } = this;
    this._held = null;
    this._combatSpeed = this.isOverLimitedByCombatSpeed(step) ? step : Math.max(0, speedV.length - 1);
    SimAPI.combatTimer.scale = (speedV[this._combatSpeed] ?? 1) * (autoHunting ? 1 : this._speedRate);
    this.renderCombatSpeed();
    if (save) {
      this._keepSpeed = this._combatSpeed;
      localStore.set(this._keyOf('combatSpeed'), `${this._keepSpeed}`);
    }
    if (!autoHunting) this._field?.checkLoadingPause();
  }

  changeSpeed(): void {
    if (this._combatSpeed === 0 && MapSwitchTool.mapActID === MapActType.CHAPTER && !this._clickSpeed) {
      this._clickSpeed = true;
      localStore.set(this._keyOf('combatSpeedClick'), '1');
    }
    const next = this._combatSpeed + 1;
    this.setCombatSpeed(this.isOverLimitedByCombatSpeed(next) ? next : 0, true);
  }

  /** Whether the player may choose that speed by now. */
  isOverLimitedByCombatSpeed(step: number): boolean {
    return step < this.speedV.length;
  }

  togglePause(): void {
    const { combatTimer } = SimAPI;
    // Who goes on does so at the chosen speed alone: `speedRate` counts again from the next battle.
    combatTimer.scale = combatTimer.scale ? 0 : (this.speedV[this._combatSpeed] ?? 1);
    this._held = combatTimer.scale ? null : (this._field?.chlgInfo ?? null);
    this._field?.checkLoadingPause();
    this._renderPause();
  }

  // --- Skip
  /** Whether the battle may be skipped now. With `isSkip` it ends when it may, with `isTips` the player hears why not. */
  isSkipBattle(isSkip = true, isTips = true): boolean {
    const refusal = this._refuseSkip();
    if (refusal && isTips) SendMsgTools.messageLocalText(...refusal);
    if (!refusal && isSkip) this._field?.checkFinishChlg();
    return !refusal;
  }

  /** Shows what the battle on the screen allows. With `onlySkip` it only looks whether skipping has become possible. */
  adjustPanel4Act(onlySkip = false): void {
    if (!this.view || (onlySkip && this._ui.btnSkip.visible)) return;
    const { _field } = this;
    const { btnBack, btnClose, btnGoOn, btnSkip, pOper } = this._ui;
    btnSkip.visible = this._offersSkip;
    this._renderSkip();
    if (onlySkip) return;
    if (!_field?.combating) CombatBuffPanel.getMe().closeMe();
    btnClose.visible = _field !== null && (_field.isReplay || _field.isVideo);
    // Who only watches has nothing to give up.
    btnBack.visible = MapSwitchTool.mapActID === MapActType.ENDLESS_PRACTICE && !btnClose.visible;
    pOper.visible = _field !== null;
    if (!_field?.combating) btnGoOn.visible = false;
    this.renderRelic();
  }

  // --- What others show here
  /** 100 is full. */
  updateTargetHPPercent(percent: number): void {
    this._percent = percent;
    this._renderTarget();
  }

  updateTargetHP(cur: number, total: number): void {
    this._percent = -1;
    this._curHP = cur;
    this._totalHP = total;
    this._renderTarget();
  }

  renderRelic(): void {
    if (!this.view) return;
    const relics = neighbours.relicManager?.FUN_ID ?? 0;
    this._ui.btnRelic.visible = SysRef.funcopenManager.sysAvailable(relics);
  }

  openFormat(): void {
    const { cardFormatManager } = neighbours;
    if (cardFormatManager?.openID) cardFormatManager.openID(HUNT_TEAM);
    else openPanel(null);
  }

  // --- The hunt's part
  /** When the hunt began, in server seconds. */
  get starttick(): number {
    return SysRef.adventureManager.starttick;
  }

  checkEnergy2Battle(type = 0, param = 0): void {
    SysRef.adventureManager.checkEnergy2Battle(type, param);
  }

  reqChlgBoss(): void {
    SysRef.adventureManager.reqChlgBoss();
  }

  playRewardEffect(): void {
    SysRef.adventureManager.playRewardEffect();
  }

  protected override initManager(): void {
    SysRef.spMallManager.sellWhile(eTeQuanType.ETQT_SKIP_FIGHT, () => SkipBattleTpl.isEarly(MyLogicData.getLevel()));
    this.followOpen({
      uiMapChange: this.onMapChange,
      updateBagWealth: this._renderSkip,
      masterLevelChange: this.renderRelic,
    });
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setStagePosConfig(_ui, { fixUI: true, noShield: true, noTween: true });
    this._keepSpeed = Number(localStore.get(this._keyOf('combatSpeed'))) || 0;
    this._skipTime = GamePlayTpl.queryValueByID(ARENA_FIGHTS);
    this._skilLev = GamePlayTpl.queryValueByID(ARENA_LEVEL);
    this._clickSpeed = localStore.get(this._keyOf('combatSpeedClick')) === '1';
    _ui.btnSpeed.on('click', this, this.changeSpeed);
    _ui.btnPause.on('click', this, this.togglePause);
    _ui.btnGoOn.on('click', this, this.togglePause);
    _ui.btnSkip.on('click', this, this._skip);
    _ui.btnBuff.on('click', this, () => CombatBuffPanel.getMe().openMe());
    _ui.btnBack.on('click', this, this.finishFight);
    // Also those that would follow.
    _ui.btnClose.on('click', this, () => this._field?.overtake());
    _ui.btnTwoTeam.on('click', this, this.changeBtnState);
    _ui.btnFormat.on('click', this, this.openFormat);
    _ui.btnRelic.on('click', this, () => openPanel(neighbours.relicManager ?? null));
    for (const [node, row] of Object.entries(PLACES))
      MapSwitchTool.bindHideInAct(_ui[node as keyof typeof PLACES], row);
    _ui.imgDmg.visible = false;
    RDBinder.bindRD(_ui.imgTipRelic, RELIC_DOT);
    SysRef.adventureManager.bindHunt(_ui);
    neighbours.buffRwdPanel?.setUIStage();
    this._renderTarget();
    this._renderPlayed();
  }

  protected override afterOpen(): void {
    this.onMapChange();
    this.notice_wealth.add(WealthType.LEVEL);
    this.every(LOOK, this._look);
  }

  private get _field(): CombatFieldBase | null {
    return SysRef.combatChlgManager.curField;
  }

  private get _mode(): SkipBattleTpl | null {
    return SkipBattleTpl.queryByID(MapSwitchTool.mapActID);
  }

  private get _fighter(): { level: number; isPrivileged: boolean } {
    return {
      level: MyLogicData.getLevel(),
      isPrivileged: SysRef.spMallManager.isPrivilegeActivated(eTeQuanType.ETQT_SKIP_FIGHT),
    };
  }

  private _keyOf(name: string): string {
    return `${MyLogicData.roleOnlyId}${name}`;
  }

  private _refuseSkip(): Refusal | null {
    const { _field, _fighter } = this;
    if (MapSwitchTool.mapActID !== MapActType.ARENA) return refuseSkip(this._mode, _fighter);
    const { arenaManager } = neighbours;
    if (_field?.isReplay || _field?.isVideo || arenaManager?.maySkip) return null;
    const needed = { level: this._skilLev, fights: this._skipTime };
    return refuseArenaSkip(_fighter.level, arenaManager?.FightTime ?? 0, needed);
  }

  private get _offersSkip(): boolean {
    const { _field, _mode } = this;
    if (!_mode || !_field?.combating || GameArgs.args.isAudit || _field.curRound < _mode.skipRound) return false;
    if (MapSwitchTool.mapActID === MapActType.ARENA) return true;
    return (_mode.priv || _mode.isYue) > 0 && !_field.insTpl?.guide;
  }

  private _skip(): void {
    this.isSkipBattle();
    this._ui.btnSkipImgEff.visible = false;
  }

  /** Gives the battle up, unless it is over by then. */
  private finishFight(): void {
    MessageBox.showMsg(StrTools.getLocalText(GIVE_UP), () => {
      const { _field } = this;
      if (!_field?.combating) return;
      this.disContinue = true;
      _field.checkFinishChlg();
    });
  }

  private changeBtnState(): void {
    this._showsFoes = !this._showsFoes;
    this._renderTeam();
  }

  /** Something else goes on: the hunt always runs at the same pace. */
  private onMapChange(): void {
    const isHunt = MapSwitchTool.mapActID === MapActType.AUTO_HUNT;
    this._showsFoes = false;
    const { _held: held } = this;
    this.setCombatSpeed(isHunt ? 0 : this._keepSpeed, false, true, isHunt);
    // Whoever has been home finds the battle as they left it.
    this._held = held;
    if (held && !isHunt && held === this._field?.chlgInfo) {
      SimAPI.combatTimer.scale = 0;
      this._renderPause();
    }
    this.renderHideWLoading();
    this.adjustPanel4Act();
    this._renderTeam();
  }

  /** Too weak a player reads on it from which level on it works. */
  private _renderSkip(): void {
    const { btnSkip, btnSkipImgEff } = this._ui;
    const refusal = this._refuseSkip();
    btnSkipImgEff.visible = btnSkip.visible && !refusal;
    btnSkip.gray = refusal !== null;
    btnSkip.label = refusal ? StrTools.getLocalText(SKIP_FROM, [refusal[1][0]]) : StrTools.getLocalText(SKIP);
  }

  private _look(): void {
    this.adjustPanel4Act(true);
    this._renderTeam();
  }

  private renderHideWLoading(): void {
    if (this.view) this._ui.boxHideWLoading.visible = !this._hideWLoading || !this._field;
  }

  private renderCombatSpeed(): void {
    if (!this.view) return;
    const { imgSpeed, tipSpeed } = this._ui;
    const { speedV } = this;
    imgSpeed.text = `×${speedV[this._combatSpeed] ?? 1}`;
    // Shows once that battles can go faster, to those whose can.
    const canHurry = this._combatSpeed <= 0 && speedV.length > 1;
    tipSpeed.visible = canHurry && MapSwitchTool.mapActID === MapActType.CHAPTER && !this._clickSpeed;
    this._renderPause();
  }

  private _renderPause(): void {
    if (!this.view) return;
    const isHeld = !SimAPI.combatTimer.scale;
    this._ui.btnPause.label = StrTools.getLocalText(isHeld ? RESUME : PAUSE);
    this._ui.btnGoOn.visible = isHeld && !!this._field?.combating;
  }

  private _renderTarget(): void {
    if (!this.view) return;
    const { labTargetHP, progTargetHP } = this._ui;
    const { _curHP, _percent, _totalHP } = this;
    const percent = _percent >= 0 ? _percent : (100 * _curHP) / _totalHP;
    progTargetHP.value = percent / 100;
    const values = [_curHP, _totalHP].map((value) => StrTools.getCurrencyStr(value));
    const isShare = _percent >= 0 || _totalHP >= VAST;
    labTargetHP.text = isShare ? `${Math.round(percent * 100) / 100}%` : values.join('/');
  }

  /** The battle of the series, and how those before it ended. */
  private _renderPlayed(): void {
    if (!this.view) return;
    const { _played, _ui } = this;
    _ui.boxRound.visible = _played !== null;
    if (!_played) return;
    const { bit, round } = _played;
    const won = Array.from({ length: round }, (_, i) => (bit >> i) & 1).filter(Boolean).length;
    _ui.labPlayed.text = StrTools.getLocalText(BATTLE, [round + 1]);
    _ui.labRes.text = `${StrTools.getLocalText(WON, [won])} ${StrTools.getLocalText(LOST, [round - won])}`;
  }

  private _renderTeam(): void {
    const { _field, _ui, _showsFoes } = this;
    if (!_field || !_ui.boxChlgInfoB.visible) return;
    const slots = _showsFoes ? _field.tarStages : _field.selfStages;
    const fighters = slots.flatMap(({ cret }) => cret ?? []);
    const { listTeam } = _ui;
    if (fighters.length !== listTeam.array.length || fighters.some((cret, i) => cret !== listTeam.array[i]))
      listTeam.array = fighters;
    else for (const seat of listTeam.cells) seat.refresh();
  }
}
