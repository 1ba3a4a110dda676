import type { PointerInput, Sprite } from '#engine';
import { timer } from '#engine';
import type {
  pbActionSwitchFightObj,
  pbQueryFightResultRet,
  pbSingleCardAction,
  pbSkillEffectDetail,
  pbStatusChangeDetail,
} from '#netData';
import { zhandouUI } from '#views';
import { GamePlayTpl } from '../../../../../../game/resource/pattern/resource/templates/GamePlayTpl';
import { TplTable } from '../../../../../../game/resource/pattern/resource/templates/TplTable';
import { CombatTween } from '../../../../../../simAPI/CombatTween';
import { SimAPI } from '../../../../../../simAPI/SimAPI';
import type { Cret } from '../../../../logicImpl/materias/Cret';
import { CretType } from '../../../../logicImpl/types/CretType';
import type { InsTpl } from '../../../../logicImpl/types/tpl/InsTpl';
import { ManagerBase } from '../../ManagerBase';
import { RDBinder } from '../../RDBinder';
import { SysRef } from '../../SysRef';
import { UIStage } from '../../UIStage';
import { MapSwitchTool } from '../Others/MapSwitchTool';
import type { BattleStep } from './BattleStep';
import { ChlgFailPanel } from './ChlgFailPanel';
import { ChlgRwdPanel } from './ChlgRwdPanel';
import { CombatConst } from './CombatConst';
import type { CombatSlot, RelicSlot } from './CombatSlot';
import type { Fighter, FightRecord } from './FightRecord';
import { BattleGround } from './field/BattleGround';
import { BattleRounds } from './field/BattleRounds';
import { FieldLoading } from './field/FieldLoading';
import { FlyNumbers } from './field/FlyNumbers';
import { InfoBar } from './field/InfoBar';
import { LifeShow } from './field/LifeShow';
import * as loaders from './field/loadEffects';
import { RelicEnergy } from './field/RelicEnergy';
import { RobotSpeech } from './field/RobotSpeech';
import { SkillBanners } from './field/SkillBanners';
import { SkillDamage } from './field/SkillDamage';
import { shakeScreen } from './field/shakeScreen';
import { playStart } from './field/startSequence';
import type { StoryFighter } from './field/storyFighter';
import { storyFighter } from './field/storyFighter';
import { Troops } from './field/Troops';
import { neighbours } from './neighbours';
import { WeiShiTpl } from './WeiShiTpl';

/** Modes that ask for no reward, and the one that also stays on its screen. */
const [LADDER, DOMAIN, PREVIEW] = [19, 22, 58];
const ENDLESS = 9;

const CITY_MUSIC = 'BG_city.mp3';
/** By what the rows of battles name. */
const music: Readonly<Record<string, string>> = { battle: 'BG_battle.mp3', battleBoss: 'BG_wushentan.mp3' };

/** What modes choose in `initManager`, which runs before the fields of a class have their values. */
const choices = {
  _endOpenPanel: null,
  _reqChlgRet: true,
  _combatTipType: 0,
  _open2Combat: true,
  _finishAtStart: false,
};

/** The helpers of a field, from when its screen is built. */
const partsOf = (field: CombatFieldBase, ui: zhandouUI) => ({
  ground: new BattleGround(ui),
  loading: new FieldLoading(field, ui),
  troops: new Troops(field, ui),
  speech: new RobotSpeech(field, ui),
  rounds: new BattleRounds(field, ui),
  life: new LifeShow(field),
  numbers: new FlyNumbers(field, ui),
  banners: new SkillBanners(field, ui),
  damage: new SkillDamage(ui),
  bar: new InfoBar(field, ui),
  energy: new RelicEnergy(ui),
});

/** The screen of a battle. Each mode has a field of its own: it registers in `initManager` and changes what differs. */
export abstract class CombatFieldBase extends ManagerBase<zhandouUI> {
  /** Ms in which a fighter drops in. */
  ACT_ENTER = 300;
  /** Ms that the main characters' entrance takes on top. */
  READY_PRE = 0;
  /** The panel that opens when the player leaves the battle. */
  declare protected _endOpenPanel: ManagerBase | null;
  /** Asks for the reward after a battle. */
  declare protected _reqChlgRet: boolean;
  /** The red dot that goes out with a battle's end. */
  declare protected _combatTipType: number;
  declare protected _open2Combat: boolean;
  declare protected _finishAtStart: boolean;
  protected _chlgInfo: FightRecord | null = null;
  /** As it came, for reports. */
  protected _origChlgInfo: FightRecord | null = null;
  protected _lastChlgInfo: FightRecord | null = null;
  protected _insTpl: InsTpl | null = null;
  protected _isReplay = false;
  /** Where a stored battle was opened from; 0 for others. */
  protected _video = 0;
  protected _addFeature = false;
  protected _combating = false;
  /** The start sequence has run. */
  protected _go = false;
  protected _canRemoveBg = false;
  protected readonly _stageDic: Record<number, CombatSlot> = {};
  protected readonly _cardDic: Record<number, Fighter> = {};
  protected _selfStages: CombatSlot[] = [];
  protected _tarStages: CombatSlot[] = [];
  protected _weishiTpl: readonly WeiShiTpl[] = [];
  protected _max = 0;
  private readonly _timeCallers = new Set<object>();
  private _parts: ReturnType<typeof partsOf> | null = null;

  constructor() {
    super(zhandouUI, null, null, true, choices);
  }

  // --- What others ask
  get chlgInfo(): FightRecord | null {
    return this._chlgInfo;
  }
  /** Stays after the battle, for its statistics. */
  get lastChlgInfo(): FightRecord | null {
    return this._lastChlgInfo;
  }
  get origChlgInfo(): FightRecord | null {
    return this._origChlgInfo;
  }
  get insTpl(): InsTpl | null {
    return this._insTpl;
  }
  get mapActType(): number {
    return this._insTpl?.mapActType ?? 0;
  }
  get isReplay(): boolean {
    return this._isReplay;
  }
  get isVideo(): boolean {
    return this._video !== 0;
  }
  /** A battle is under way, also while the player is elsewhere. */
  get combating(): boolean {
    return this._combating;
  }
  get endOpenPanel(): ManagerBase | null {
    return this._endOpenPanel;
  }
  /** The next battle brings its screen. */
  get open2Combat(): boolean {
    return this._open2Combat;
  }
  set open2Combat(value: boolean) {
    this._open2Combat = value;
  }
  get finishAtStart(): boolean {
    return this._finishAtStart;
  }
  set finishAtStart(value: boolean) {
    this._finishAtStart = value;
  }
  get resReady(): boolean {
    return this._resReady;
  }
  protected get _resReady(): boolean {
    return this._parts?.loading.ready ?? false;
  }
  /** By the ids of the fighters. Those of a main character share one. */
  get stageDic(): Record<number, CombatSlot> {
    return this._stageDic;
  }
  get cardDic(): Record<number, Fighter> {
    return this._cardDic;
  }
  get selfStages(): readonly CombatSlot[] {
    return this._selfStages;
  }
  get tarStages(): readonly CombatSlot[] {
    return this._tarStages;
  }
  get myZhuJue(): RelicSlot {
    return this._ui.myZhuJue as unknown as RelicSlot;
  }
  get foeZhuJue(): RelicSlot {
    return this._ui.foeZhuJue as unknown as RelicSlot;
  }
  /** 0 before the first. Setting it starts that round. */
  get round(): number {
    return this._parts?.rounds.round ?? 0;
  }
  set round(value: number) {
    this.parts.rounds.round = value;
  }
  get curRound(): number {
    return Math.max(0, this.round);
  }
  /** What the left side has done to the right one so far. */
  get totalDmg(): number {
    return this._parts?.numbers.totalDmg ?? 0;
  }
  /** Of the main characters. */
  get myEnergy(): number {
    return this._parts?.energy.mine ?? 0;
  }
  set myEnergy(value: number) {
    this.parts.energy.mine = value;
  }
  get foeEnergy(): number {
    return this._parts?.energy.foes ?? 0;
  }
  set foeEnergy(value: number) {
    this.parts.energy.foes = value;
  }
  /** The landscape goes with this battle. */
  set canRemoveBg(value: boolean) {
    this._canRemoveBg = value;
  }
  get weishiTpl(): readonly WeiShiTpl[] {
    return this._weishiTpl;
  }
  getAtkerName(): string {
    return this._chlgInfo?.attackername ?? '';
  }
  getTargetName(): string {
    return this._chlgInfo?.targetname || this._insTpl?.name || '';
  }
  getTargetPort(): string {
    return this.parts.bar.getTargetPort();
  }
  getTargetZhenfa(): { type: number; lev: number } | null {
    return this.parts.bar.getTargetZhenfa();
  }
  getCardObj(tmpid: number): Fighter | null {
    return this._cardDic[tmpid] ?? null;
  }
  getCombatStage(tmpid: number): CombatSlot | null {
    return this._stageDic[tmpid] ?? null;
  }
  isRelic(tmpid: number): boolean {
    return CombatConst.isRelic(this._cardDic[tmpid]?.cardpos ?? 0);
  }
  /** True while a battle is under way: its screen comes back, and the mode's panel stays closed. */
  openByCombating(): boolean {
    if (this._combating && !this.isOpen) SysRef.combatChlgManager.show(this);
    return this._combating;
  }

  // --- Files that battles need. Called with a field they count, else they only warm the cache.
  static readonly loadSkillEff = loaders.loadSkillEff;
  static readonly loadCastEff = loaders.loadEffects;
  static readonly loadFlyEff = loaders.loadEffects;
  static readonly loadExplodeEff = loaders.loadEffects;
  static readonly loadBeatenEff = loaders.loadEffects;
  static readonly checkLoadModel = loaders.checkLoadModel;

  static fightposIsDaoFa(fightpos: number): boolean {
    return CretType.isDaofa(fightpos);
  }

  // --- A battle begins
  setCombatInfo(chlgInfo: FightRecord, insTpl: InsTpl, isReplay: boolean, flag = false, video = 0): void {
    if (this._combating) this.cleanField();
    this._chlgInfo = this._lastChlgInfo = chlgInfo;
    this._origChlgInfo = structuredClone(chlgInfo);
    Troops.wearSkins(chlgInfo.carobjs);
    this._insTpl = insTpl;
    this._isReplay = isReplay;
    this._addFeature = flag;
    this._video = video;
  }

  /** Loads what the record needs, then plays it. */
  startChlgCombat(): void {
    if (!this._chlgInfo) return;
    if (!this._parts) {
      this.openMe();
      return;
    }
    // All modes share the screen.
    SysRef.combatChlgManager.endBattles();
    this._combating = true;
    this.handleChlgStart();
    this._parts.ground.render(this._insTpl?.mapRes ?? 0);
    this._parts.loading.start();
  }

  /** A battle starts. */
  protected handleChlgStart(): void {}

  /** All files are there, or can't be had. */
  finishLoading(): void {
    const { _ui } = this;
    _ui.addChildAt(_ui.boxAniRoot, _ui.children.indexOf(_ui.boxFieldEffect1) + 1);
    _ui.imgFightStartMask.visible = !this._go;
    _ui.boxChlgInfo.visible = MapSwitchTool.showsInAct(2);
    if (this.isOpen) this._tellHud(false);
    this.readyGo();
  }

  /** Fills the bar and calls the fighters in. */
  readyGo(): void {
    this.resumeFight();
    if (this._go || !this._chlgInfo) return;
    this._go = true;
    this.parts.bar.render();
    this.parts.rounds.showRound(1);
    playStart(this, this._ui);
  }

  readyCrets(): void {
    this.parts.troops.placeAll();
    this.parts.bar.renderCampFmt();
  }

  createCret(fighter: Fighter, alter = false): Cret {
    return this.parts.troops.create(fighter, alter);
  }

  /** A fighter of a story, as a record would name it. */
  createCretObj(step: StoryFighter): Fighter {
    return storyFighter(step);
  }

  /** Empties a place. */
  deleteCret(index: number, isFoe: boolean): void {
    this.parts.troops.remove(index, isFoe);
  }

  /** A fighter enters its slot. */
  respawnCret(cret: Cret, alter = false): void {
    this.parts.troops.respawn(cret, alter);
  }

  /** Starts a round, after the guide that stands before it and with whoever enters in it. */
  roundUp(aimRound: number, checkStartGuide = false): void {
    const { _insTpl } = this;
    if (!_insTpl) return;
    const guide = checkStartGuide && _insTpl.guideObj[aimRound];
    if (guide && neighbours.guideManager) {
      const cb = (): void => this.roundUp(aimRound);
      neighbours.guideManager.pushGuide(guide, { cb, isClear: true, forceGuide: true });
      return;
    }
    const start = (): void => {
      this.round = aimRound;
    };
    if (aimRound === 1) {
      this._ui.imgFightStartMask.visible = false;
      if (this.parts.speech.begin(start)) return;
    }
    if (this.parts.troops.enterLate(aimRound)) timer.once(this.ACT_ENTER, this, start);
    else start();
  }

  // --- For the actions of a battle
  /** An action and all that it set off are over. */
  stepEnded(step: BattleStep): void {
    this.parts.rounds.stepEnded(step);
  }
  /** Calls in so many ms of the battle. It never comes when the battle ends before. */
  timeRun<C extends object, A extends unknown[]>(
    delay: number,
    caller: C,
    method: (this: C, ...args: A) => void,
    args: A,
  ): void {
    this._timeCallers.add(caller);
    SimAPI.combatTimer.once(delay, caller, method as (this: C, ...args: unknown[]) => void, args, false);
  }
  /** Shows what happens to a fighter's statuses; gives the ms that deaths add. */
  processBuffs(targetStage: CombatSlot | null, buffs: readonly pbStatusChangeDetail[], delay: number): number {
    return this.parts.life.processBuffs(targetStage, buffs, delay);
  }
  processBuffRet(target: CombatSlot, buff: pbStatusChangeDetail, shieldOnly = false): number {
    return this.parts.life.processBuffRet(target, buff, shieldOnly);
  }
  /** `type` is of `DmgType`; gives the ms until the number shows. */
  flyNum(
    target: CombatSlot,
    type: number,
    change: number,
    finalParam: number,
    lostParam: HitEffect | null = null,
  ): number {
    return this.parts.numbers.flyNum(target, type, change, finalParam, lostParam);
  }
  flyImgWord(target: CombatSlot | null, wordRes: string): void {
    this.parts.numbers.flyImgWord(target, wordRes);
  }
  ready2FlyWord(word: Sprite, attachObj: Sprite, targetStage: CombatSlot): void {
    this.parts.numbers.ready2FlyWord(word, attachObj, targetStage);
  }
  /** The name of a skill, across the field. */
  flyWord(targetTmpID: number, wordRes: string, guardianWord = ''): void {
    this.parts.banners.flyWord(targetTmpID, wordRes, guardianWord);
  }
  skillWordTween(isFoe: boolean, wordRes: string, skillPort: string): void {
    this.parts.banners.skillWordTween(isFoe, wordRes, skillPort);
  }
  showAccumDmg(target: CombatSlot, addDmg: number): void {
    this.parts.damage.add(target.isFoe, addDmg);
  }
  refreshHP(target: CombatSlot, finalHP: number): void {
    this.parts.life.refreshHP(target, finalHP);
  }
  refreshSd(target: CombatSlot, value: number): void {
    this.parts.life.refresh(target, 'curShield', value);
  }
  refreshESd(target: CombatSlot, value: number): void {
    this.parts.life.refresh(target, 'curEShield', value);
  }
  refreshEnergy(target: CombatSlot, value: number): void {
    this.parts.life.refresh(target, 'curRage', value);
  }
  /** "angle_distance_ms" or with a delay as the fourth. */
  checkShakeScreen(shake: string, delay = 0, mirror = false): void {
    shakeScreen(this, this._ui, shake, delay, mirror);
  }
  checkPlaySound(sound: string, delay = 0): void {
    if (sound && sound !== '0') this.timeRun(delay, this, this._playSound, [sound]);
  }
  /** By the layer codes of effects; null is below the figure, in its own slot. */
  getLayerOfEff(stage: Sprite | null, index: number): Sprite | null {
    const { boxLowEffLayer, boxHighEffLayer, boxFuryMask } = this._ui;
    return [null, boxLowEffLayer, stage, boxHighEffLayer, boxFuryMask][index] ?? null;
  }
  renderBeautyHead(finish: boolean): void {
    this.parts.bar.renderBeautyHead(finish);
  }
  showRelicEnergy(left: boolean, right: boolean): void {
    this.parts.energy.show(left, right);
  }
  renderDaofaCd(): void {
    this.parts.bar.renderDaofaCd();
  }
  beginStep(step: BattleStep): void {
    this.parts.rounds.beginStep(step);
  }
  /** Brings reserves in; gives the ms that this takes. */
  addSwitchAlter(stepInfo: pbSingleCardAction): number {
    return this.parts.rounds.addSwitchAlter(stepInfo);
  }
  finishStep(stepInfo: pbSingleCardAction): number {
    return this.parts.rounds.finishStep(stepInfo);
  }
  /** Reserves come in; false when none did. */
  switchAlter(switchs: readonly pbActionSwitchFightObj[]): boolean {
    return this.parts.troops.switchIn(switchs);
  }
  showAlters(): void {
    this.parts.troops.showAlters();
  }
  /** What the running action has put over the field. */
  hideStepShows(): void {
    this.parts.banners.clean();
    this.parts.damage.clean();
  }
  /** On the bar of the whole side, or of a boss. */
  updateGlobalHPBar(cret: Cret, percentObj: { readonly percent: number } | null = null): void {
    this.parts.life.updateGlobalHPBar(cret, percentObj);
  }

  // --- A battle ends
  /** Skips what is still to come. With `force` also a battle that has not begun to play. */
  checkFinishChlg(force = false): void {
    if (this._chlgInfo && (this._combating || force)) this.finishChlg();
  }

  finishChlg(noCombat = false): void {
    const { isOpen, _insTpl, _video, _isReplay } = this;
    if (!noCombat) this.cleanField();
    if (_isReplay || _video) this.checkCloseFieldRelative();
    else if (_insTpl) this._askResult(_insTpl);
    if (!noCombat && this._combatTipType) RDBinder.sendTip(this, this._combatTipType, false);
    if (_video) neighbours.videoManager?.handleVideo(_video);
    else this.handleChlgFinish(isOpen);
    this._chlgInfo = null;
    this._insTpl = null;
  }

  /** After each battle that was not opened from a list of records. */
  protected handleChlgFinish(isOpenWhenFinish: boolean): void {}

  /** What "7.13" brings. */
  handleChlgRet({ items, thecode, win }: pbQueryFightResultRet, { id, mapActType }: InsTpl): void {
    if (thecode !== 0) return;
    const rwds = items.map(({ itemcount, itemid }) => ({ dwBaseId: itemid, dwCount: Number(itemcount) }));
    if (win) ChlgRwdPanel.getMe().showPanel({ rwds }, mapActType, false, id);
    else ChlgFailPanel.getMe().showPanel(mapActType, id);
  }

  /** The player leaves the battle. */
  checkCloseFieldRelative(openPanel = true): void {
    const { isOpen } = this;
    if (isOpen) SysRef.funEntranceManager.changeUI2HomeMode();
    if (isOpen || openPanel) this.endOpenPanel?.openMe();
  }

  cleanField(): void {
    this._combating = this._go = false;
    for (const caller of [this, ...this._timeCallers]) SimAPI.combatTimer.clearAll(caller);
    this._timeCallers.clear();
    timer.clearAll(this);
    if (!this._parts) return;
    for (const part of Object.values(this._parts)) part.clean();
    if (this._canRemoveBg) this._parts.ground.clear();
    this._canRemoveBg = false;
    const { imgFightStart, imgFightStartMask, boxFuryMask, boxBossDmg, labBossDmg } = this._ui;
    CombatTween.clearAll(imgFightStart);
    imgFightStart.visible = imgFightStartMask.visible = boxFuryMask.visible = boxBossDmg.visible = false;
    labBossDmg.text = '0';
    this.resumeFight();
  }

  // --- Pauses
  pauseFight(): void {
    SimAPI.combatTimer.scale = 0;
  }
  /** At the speed that the player has chosen. */
  resumeFight(): void {
    SimAPI.combatTimer.scale = SysRef.combatInfoManager.combatScale;
  }
  /** Someone has changed the pace: a battle that loads waits all the same. */
  checkLoadingPause(): void {
    if (this._combating && !this._resReady) this.pauseFight();
  }
  resetLoading(): void {
    this._parts?.loading.clean();
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getInstance().setStagePosConfig(_ui, { fixUI: true, noTween: true, strict4Close: true, noShield: true });
    this._weishiTpl = TplTable.getTbl(WeiShiTpl).getAll();
    this._max = GamePlayTpl.queryValueByID(600);
    const slots = (name: 'boxSelfStage' | 'boxTarStage'): CombatSlot[] =>
      Array.from({ length: CombatConst.TROOPS_NUM }, (_, i) => {
        const slot = _ui[`${name}${i}` as 'boxSelfStage0'] as unknown as CombatSlot;
        slot.checkInit(name === 'boxTarStage');
        slot.index = i;
        slot.visible = false;
        return slot;
      });
    this._selfStages = slots('boxSelfStage');
    this._tarStages = slots('boxTarStage');
    this.myZhuJue.checkInit(false, false);
    this.foeZhuJue.checkInit(true, false);
    this._parts = partsOf(this, _ui);
    for (const part of Object.values(this._parts)) part.clean();
    for (const node of [_ui.boxChlgInfo, _ui.imgRound, _ui.myDaofa]) MapSwitchTool.bindHideInAct(node, 2);
    MapSwitchTool.bindHideInAct(_ui.imgVS, 5);
  }

  protected override afterOpen(): void {
    const { _ui } = this;
    _ui.parent?.addChildAt(_ui, 0);
    if (!this._go) this.foeZhuJue.visible = false;
    this._showChat(false);
    this._tellHud(!this._resReady);
    if (!this._chlgInfo) return;
    SysRef.soundCtrl.checkPlayBGM(null, music[this._insTpl?.bgm ?? '']);
    if (this._combating) this.parts.loading.check();
    else this.startChlgCombat();
  }

  protected override afterClose(): void {
    this._showChat(true);
    SysRef.soundCtrl.checkPlayBGM(null, CITY_MUSIC);
  }

  protected override mouse_click(event: PointerInput): void {
    if (!this.isOpen) return;
    this.parts.speech.hurry();
    this.parts.bar.click(event.target.name);
  }

  /** The helpers of the built screen. */
  protected get parts(): ReturnType<typeof partsOf> {
    if (!this._parts) throw new Error(`The field of ${this.constructor.name} is not built yet.`);
    return this._parts;
  }

  private _askResult({ mapActType, combatType: fighttype }: InsTpl): void {
    if (mapActType === LADDER || mapActType === PREVIEW) this.checkCloseFieldRelative();
    if ([LADDER, DOMAIN, PREVIEW].includes(mapActType)) return;
    const { combatInfoManager } = SysRef;
    const givesUp = combatInfoManager.disContinue;
    combatInfoManager.disContinue = false;
    const request = givesUp || mapActType === ENDLESS ? { Giveup: givesUp ? 1 : 0, fighttype } : { fighttype };
    if ('Giveup' in request || this._reqChlgRet) SysRef.combatChlgManager.askResult(this, request);
  }

  /** It would cover a fighter. */
  private _showChat(isShown: boolean): void {
    const bar = SysRef.funEntranceManager.uiLoader?.view;
    if (bar) bar.btnChat.visible = isShown;
  }

  private _tellHud(isLoading: boolean): void {
    const { combatInfoManager } = SysRef;
    combatInfoManager.hideWLoading = isLoading;
    combatInfoManager.adjustPanel4Act();
  }

  private _playSound(sound: string): void {
    SysRef.soundCtrl.playEffectSound(sound);
  }
}

/** The effect behind a number. `fromRising`: whoever did it was in an immortal state. */
export type HitEffect = Partial<pbSkillEffectDetail> & { fromRising?: boolean };
