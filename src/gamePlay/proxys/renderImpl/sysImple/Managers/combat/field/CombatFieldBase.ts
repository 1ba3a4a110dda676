import type { PointerInput } from '#engine';
import { timer } from '#engine';
import type { pbQueryFightResult, pbQueryFightResultRet } from '#netData';
import { GamePlayTpl } from '#src/game/resource/pattern/resource/templates/GamePlayTpl';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import type { Cret } from '#src/gamePlay/proxys/logicImpl/materias/Cret';
import { CretType } from '#src/gamePlay/proxys/logicImpl/types/CretType';
import type { InsTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/InsTpl';
import { OldView } from '#src/gamePlay/proxys/renderImpl/sysImple/OldView';
import { RDBinder } from '#src/gamePlay/proxys/renderImpl/sysImple/RDBinder';
import { SysRef } from '#src/gamePlay/proxys/renderImpl/sysImple/SysRef';
import { UIStage } from '#src/gamePlay/proxys/renderImpl/sysImple/UIStage';
import { CombatTween } from '#src/simAPI/CombatTween';
import { SimAPI } from '#src/simAPI/SimAPI';
import { MapSwitchTool } from '../../Others/MapSwitchTool';
import { EventSoundRes } from '../../sound/EventSoundRes';
import { CombatConst } from '../CombatConst';
import type { Fighter, FightRecord } from '../FightRecord';
import { neighbours } from '../neighbours';
import { ChlgFailPanel } from '../results/ChlgFailPanel';
import { ChlgRwdPanel } from '../results/ChlgRwdPanel';
import type { Tower } from '../results/Tower';
import { WeiShiTpl } from '../rows/WeiShiTpl';
import { CombatStatisticsPanel } from '../statistics/CombatStatisticsPanel';
import { survivors } from '../statistics/lifeChanges';
import type { CombatSlot } from './CombatSlot';
import { FieldServices } from './FieldServices';
import { partsOf } from './fieldParts';
import * as loaders from './loadEffects';
import { playStart } from './startSequence';
import type { StoryFighter } from './storyFighter';
import { storyFighter } from './storyFighter';
import { Troops } from './Troops';

/** Ms. */
const GUIDED = 600_000;

const { MEET, LOOM, FIGHT, CAST, MISS, FALL, LAST_BLOW } = EventSoundRes;
/** Heard in each battle, the first of them as soon as its files are there. */
const SOUNDS = [MEET, LOOM, FIGHT, CAST, MISS, FALL, LAST_BLOW];

/** By what the rows of battles name. */
const music: Readonly<Record<string, string>> = { battle: 'BG_battle.mp3', battleBoss: 'BG_boss.mp3' };

/** The screen of a battle. Each mode has a field of its own: it registers in `initManager` and changes what differs. */
export abstract class CombatFieldBase extends FieldServices {
  protected override readonly isPart = true;
  /** Then no bar, tip or names stand between its pictures. */
  readonly tellsStory: boolean = false;
  /** Nothing plays: only the results of its battles count. */
  resultOnly = false;

  /** False when nobody waits any more for the battle that has come. */
  get isDue(): boolean {
    return true;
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
    if (this.isOpen) {
      OldView.getMe().keep();
      OldView.getMe().carry(this._ui.boxBefore);
      this._tellHud(true);
      // With the last blow of the battle before it sank away.
      this._playMusic();
    }
    // Who has won the battle before stands here still.
    this._parts.troops.clean();
    this._combating = true;
    this.handleChlgStart();
    this._parts.ground.render(this._insTpl?.mapRes ?? 0);
    SysRef.soundCtrl.prepare(SOUNDS);
    this._parts.loading.start();
  }

  /** A battle starts. */
  protected handleChlgStart(): void {}

  /** All files are there, or can't be had. */
  finishLoading(): void {
    // Its last file may come when the battle is over already.
    if (!this._chlgInfo) return;
    const { _ui } = this;
    _ui.addChildAt(_ui.boxAniRoot, _ui.children.indexOf(_ui.boxFieldEffect1) + 1);
    _ui.imgFightStartMask.visible = !this._go;
    _ui.boxChlgInfo.visible = MapSwitchTool.showsInAct(2);
    // A guide may speak before the battle begins, as long as the player likes.
    if (OldView.getMe().shows) OldView.getMe().keep(GUIDED);
    this.readyGo();
  }

  /** Fills the bar and calls the fighters in. */
  readyGo(): void {
    this.resumeFight();
    if (this._go || !this._chlgInfo) return;
    this._go = true;
    this.parts.bar.render();
    this.parts.rounds.showRound(1);
    playStart(this, this.parts, this._ui);
  }

  readyCrets(): void {
    this.parts.troops.placeAll();
    this.parts.bar.renderCampFmt();
  }

  /** Both sides have entered: the old view gives way. */
  showField(): void {
    this._hasEntered = true;
    if (!this.isOpen) return;
    this._tellHud(false);
    OldView.getMe().cross();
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
      neighbours.guideManager.pushGuide(guide, false, { cb, isClear: true, forceGuide: true });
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

  // --- A battle ends
  /** Skips what is still to come. With `force` also a battle that has not begun to play. */
  checkFinishChlg(force = false): void {
    if (this._chlgInfo && (this._combating || force)) this.finishChlg();
  }

  /** Another battle takes its place: nothing of this one plays any more, but its result comes. */
  overtake(): void {
    this.checkFinishChlg(true);
  }

  /** Whether a battle is under way here that ends with the result of this instance. */
  awaits(insid: number): boolean {
    return !this.isWatched && this._chlgInfo?.insid === insid;
  }

  /** It was over before, and is only looked at. */
  protected get isWatched(): boolean {
    return this._isReplay || this._video > 0;
  }

  finishChlg(noCombat = false): void {
    const { _chlgInfo, isOpen, _insTpl, _video, isWatched } = this;
    const { combatInfoManager } = SysRef;
    const givesUp = combatInfoManager.disContinue;
    combatInfoManager.disContinue = false;
    // A battle that ends before it was seen must not leave the old view over what comes next.
    if (OldView.getMe().shows) OldView.getMe().crossWhenLoaded();
    if (_chlgInfo && isOpen) this._parts?.troops.keep(survivors(_chlgInfo));
    if (!noCombat) this.cleanField();
    combatInfoManager.adjustPanel4Act();
    // One that has given way to another battle leads nowhere.
    if (isWatched && isOpen) this.checkCloseFieldRelative(!neighbours.videoManager?.bringsBack(_video));
    if (!isWatched && _insTpl && this._reqChlgRet)
      SysRef.combatChlgManager.askResult(this, this.resultRequest(_insTpl.combatType, givesUp));
    if (!noCombat && this._combatTipType) RDBinder.sendTip(this, this._combatTipType, false);
    if (!_video) this.handleChlgFinish(isOpen);
    else if (isOpen) neighbours.videoManager?.handleVideo(_video);
    this._chlgInfo = null;
    this._insTpl = null;
  }

  /** What "7.12" says when a battle is over. */
  protected resultRequest(fighttype: number, givesUp: boolean): Partial<pbQueryFightResult> {
    return givesUp ? { Giveup: 1, fighttype } : { fighttype };
  }

  /** The damage that its victory tells; null where none counts. */
  get damageTold(): number | null {
    // Whoever falls before a boss of many players has hurt it all the same.
    return this._lastChlgInfo?.win === false ? this.damageDone : null;
  }

  /** By the player's side in the last battle. */
  protected get damageDone(): number {
    return this._lastChlgInfo ? CombatStatisticsPanel.getMe().getTotalDmg(this._lastChlgInfo) : 0;
  }

  /** Where the other half of the same challenge is fought: only both together count. */
  get otherHalf(): CombatFieldBase | null {
    return null;
  }

  /** Where floors follow each other. */
  get tower(): Tower | null {
    return null;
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
    const { _isReplay, _video, isOpen } = this;
    if (isOpen) SysRef.funEntranceManager.changeUI2HomeMode();
    const panel = openPanel ? this.endOpenPanel : null;
    // A report is watched from a window above it.
    if (panel && (_isReplay || _video)) UIStage.getMe().reopen(panel);
    else panel?.openMe();
  }

  cleanField(): void {
    this._combating = this._go = this._hasEntered = false;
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
    UIStage.getMe().setStagePosConfig(_ui, { fixUI: true, noTween: true, strict4Close: true, noShield: true });
    this._weishiTpl = TplTable.getTbl(WeiShiTpl).getAll();
    this._max = GamePlayTpl.queryValueByID(600 /* 计算阵容等级时英雄星级的上限 */);
    const slots = (name: 'boxSelfStage' | 'boxTarStage'): CombatSlot[] =>
      Array.from({ length: CombatConst.TROOPS_NUM }, (_, i) => {
        const slot = _ui[`${name}${i}` as 'boxSelfStage0'];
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
    const { ground } = this._parts;
    _ui.on('resize', ground, ground.cover);
    ground.cover();
    for (const node of [_ui.boxChlgInfo, _ui.imgRound, _ui.myDaofa]) MapSwitchTool.bindHideInAct(node, 2);
    MapSwitchTool.bindHideInAct(_ui.imgVS, 5);
  }

  protected override afterOpen(): void {
    const { _ui } = this;
    _ui.parent?.addChildAt(_ui, 0);
    if (!this._go) this.foeZhuJue.visible = false;
    this._showChat(false);
    if (this._chlgInfo && !this._hasEntered) this._tellHud(true);
    else this.showField();
    if (!this._chlgInfo) return;
    this._playMusic();
    if (this._combating) this.parts.loading.check();
    else this.startChlgCombat();
  }

  private _playMusic(): void {
    const own = music[this._insTpl?.bgm ?? ''];
    if (own) SysRef.soundCtrl.enterMusic(this, own);
  }

  protected override afterClose(): void {
    if (!this._combating) this._parts?.troops.clean();
    this._parts?.banners.free();
    this._showChat(true);
    SysRef.soundCtrl.leaveMusic(this);
  }

  /** Nobody sees the battle, but its result comes. */
  protected override openFailed(): void {
    this.overtake();
    SysRef.funEntranceManager.changeUI2HomeMode();
  }

  protected override mouse_click(event: PointerInput): void {
    if (!this.isOpen) return;
    this.parts.speech.hurry();
    this.parts.bar.click(event.target);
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
}
