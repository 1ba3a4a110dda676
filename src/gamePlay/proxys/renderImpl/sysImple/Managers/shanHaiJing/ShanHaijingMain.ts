/*
 * Holds the state of the travel over mountains and seas and draws its map. Syncs, events and
 * answers go through _told, which first updates the chapter, area and event objects and then sends
 * shanHaiChanged; renderPanel works out afresh which chapters are open before it draws. While
 * traveling is set, a sync is parked in awaitSYNC until endTravel applies it, so whoever sets the
 * flag must make sure that endTravel or handleDC follows. Other panels read dicChaptersVO and
 * lastEvent from here, and the chapters are built from the tables on first use.
 */
import type { PointerInput } from '#engine';
import { timer } from '#engine';
import type { LeftToday } from '#game';
import {
  afterTables,
  CoinType,
  GameAction,
  IntroPanel,
  linkActions,
  ManagerBase,
  MessageBox,
  MyLogicData,
  NetUtils,
  PrivilegeInfo,
  RDBinder,
  RDType,
  SendMsgTools,
  StrTools,
  SysRef,
  UIStage,
} from '#game';
import type {
  pbShanHaiJingAnswer,
  pbShanHaiJingAssistReply,
  pbShanHaiJingChapter,
  pbShanHaiJingGetReward,
  pbShanHaiJingSync,
} from '#netData';
import { ShanhaiMapUI } from '#views';
import { ShanHaiJingBeastSplash } from './beast/ShanHaiJingBeastSplash';
import type { AutoTravel } from './pbShanHaiJingAutoTravelSyncDecoder';
import type { TravelNews } from './pbShanHaiJingEventDecoder';
import { ShanHaiJingHelper } from './quiz/ShanHaiJingHelper';
import { ShanHaiJingQuiz } from './quiz/ShanHaiJingQuiz';
import { ShanHaiJingAreaTurnWheel } from './ShanHaiJingAreaTurnWheel';
import { ShanHaiJingAutoTravel } from './ShanHaiJingAutoTravel';
import { ShanHaiJingChapterMain } from './ShanHaiJingChapterMain';
import { ShanHaiJingChapterMap } from './ShanHaiJingChapterMap';
import { ShanHaiJingChapterTips } from './ShanHaiJingChapterTips';
import { ShanHaiJingCmd } from './ShanHaiJingCmd';
import { ShanHaiJingNewChapterUnlockAni } from './ShanHaiJingNewChapterUnlockAni';
import { ShanHaiJingTravelRwd } from './ShanHaiJingTravelRwd';
import { ENERGY, TRAVEL } from './seasRules';
import { ShanHaiJingEventTpl } from './tpl/ShanHaiJingEventTpl';
import { CHAPTER_OPEN_REQUIRE_TYPE, ShanHaiJingMapTpl } from './tpl/ShanHaiJingMapTpl';
import type { Question } from './vo/ShanHaiJingEventVO';
import { EVENT_STATUS, ShanHaiJingEventVO } from './vo/ShanHaiJingEventVO';
import { ShanHaijingChapterVO } from './vo/ShanHaijingChapterVO';

declare module '#game' {
  interface LocalNotices {
    /** The travel over mountains and seas knows more than before. */
    shanHaiChanged: null;
  }
}

const RULES = 66718000; // 1. 每次游历耗费10点脚力，走到四个区域中的一处。脚力每6分钟恢复1点，最多存…
const texts = {
  level: 2005,
  chapter: 2006,
  stopsAuto: 2036, // 正在[0]自动游历，前往新的章节会停止游历，是否继续？
};

const { ETQT_SHJ_ADD_EXP, ETQT_SHJ_ASSIST_ADD_TIMES, ETQT_SHJ_AUTO_TRAVEL } = PrivilegeInfo.eTeQuanType;
/** Of the privilege to travel without looking. */
const EFFECTS = [ETQT_SHJ_AUTO_TRAVEL, ETQT_SHJ_ADD_EXP, ETQT_SHJ_ASSIST_ADD_TIMES] as const;

type Chapters = Readonly<Record<number, ShanHaijingChapterVO>>;

/** The scroll of mountains and seas: chapter after chapter, what the player meets there, and the map of it all. */
export class ShanHaijingMain extends ManagerBase<ShanhaiMapUI> {
  static override readonly FUN_ID = TRAVEL;
  ShanHaiJingCmd_Sync: pbShanHaiJingSync | null = null;
  ShanHaiJingCmd_AutoTravelSync: AutoTravel | null = null;
  readonly dicChapterMapUI: Record<number, ShanHaiJingChapterMap> = {};
  /** The beast or quiz that the player deals with. */
  lastEvent: ShanHaiJingEventVO | null = null;
  lastEnterChapter = 0;
  /** A travel or fight is on, and its result hasn't been closed. */
  traveling = false;
  /** What the server has told meanwhile. */
  awaitSYNC: pbShanHaiJingSync | null = null;
  private _dicChaptersVO: Chapters = {};
  /**
   * True once the tables gave at least one chapter. _forget clears it, and the next read of
   * dicChaptersVO builds fresh chapters.
   */
  private _tplInited = false;
  private _openChapterAfterOpen = 0;
  /**
   * Set when finishedChapterMask changes. It stays set through checks that fail, so the news isn't
   * lost.
   */
  private _needShowNewChapterUnlockAni = false;

  constructor() {
    super(ShanhaiMapUI);
  }

  protected override initManager(): void {
    this.follow({
      baseLoadingOk: this.onBaseLoadingOK,
      updateBagWealth: ({ type }) => type === ENERGY && this.ShanHaiJingCmd_Sync && this.renderPanel(),
      masterLevelChange: this.renderPanel,
      logicShowOffLine: this.handleDC,
      '1.16': this.handleDC,
      DC_Login: this._forget,
      [ShanHaiJingCmd.Sync]: this._told(this.onSync),
      [ShanHaiJingCmd.Event]: this._told(this.onEvent),
      [ShanHaiJingCmd.Answer]: this._told(this.onAnswer),
      [ShanHaiJingCmd.Assist]: ({ left }) => ShanHaiJingQuiz.getMe().helpsLeft(left),
      [ShanHaiJingCmd.AssistReply]: this._told(this.onAssistReply),
      [ShanHaiJingCmd.GetReward]: this._told(this.onGetReward),
      [ShanHaiJingCmd.AutoTravelSync]: this._told(this.onAutoTravelSync),
    });
    SendMsgTools.addOperMsgHandler(ShanHaiJingCmd.Fight, (_, code) => this.handleRet1(code));
    SysRef.trainingManager.registerSysMan(TRAVEL, this, RDType.SHAN_HAI_JING);
    for (const effect of EFFECTS) SysRef.spMallManager.sellWhile(effect, () => !this.isExplored);
    const { shanHaiJingAssist } = GameAction.eActionID;
    GameAction.bind(shanHaiJingAssist, (value) => ShanHaiJingHelper.getMe().answerLink(value));
    linkActions.add(shanHaiJingAssist);
    ShanHaiJingBeastSplash.getMe();
  }

  /** What events are worth stands in late tables. Panels redraw once the model knows. */
  private _told<B>(heard: (this: this, body: B) => void): (body: B) => void {
    // The order matters: listeners to the notice read the model, so the handler runs before it
    // goes out.
    return afterTables((body: B) => {
      heard.call(this, body);
      SysRef.sendCall('shanHaiChanged', null);
    });
  }

  // --- The chapters
  get dicChaptersVO(): Chapters {
    if (!this._tplInited) this.onBaseLoadingOK();
    return this._dicChaptersVO;
  }
  private get _chapters(): readonly ShanHaijingChapterVO[] {
    return Object.values(this.dicChaptersVO);
  }

  /** Nothing is left to travel to. */
  get isExplored(): boolean {
    // An empty list passes every(), so without the flag all would count as explored before the
    // tables are there.
    return this._tplInited && this._chapters.every(({ isDone }) => isDone);
  }

  private onBaseLoadingOK(): void {
    if (this._tplInited) return;
    const chapters = ShanHaiJingMapTpl.queryAllChapter().map((rows) => new ShanHaijingChapterVO(rows));
    this._dicChaptersVO = Object.fromEntries(chapters.map((chapter) => [chapter.id, chapter]));
    this._tplInited = chapters.length > 0;
  }

  /** 0 when it is open, else the kind of what is missing, which `tips` tells players. */
  checkChapterIsOpen(chapter: ShanHaijingChapterVO, tips = false): number {
    // The answer is also stored in chapter.isOpen, which currentChapterID and the drawing read
    // without checking anew.
    const missing = this._lacks(chapter, tips);
    chapter.isOpen = !missing;
    return missing;
  }

  private _lacks(chapter: ShanHaijingChapterVO, tips: boolean): number {
    const { chapter: DONE, playerLevel } = CHAPTER_OPEN_REQUIRE_TYPE;
    let missing = 0;
    // The first area's requirements stand for the whole chapter; with none the chapter is open.
    for (const [type, value] of chapter.arrAreas[0]?.tpl.openRequire ?? []) {
      const before = this.dicChaptersVO[value];
      // For the kind DONE, value is a chapter id: 3 is met once chapter 3 is done, 0 needs no
      // chapter, and an unknown id is not met. Otherwise value is a level: 40 fails at level 39
      // and passes at 40.
      const isMet = type === DONE ? value === 0 || !!before?.isDone : MyLogicData.getLevel() >= value;
      if (isMet) continue;
      missing = type;
      // Without tips the loop runs on and the last unmet kind is returned; with tips it ends at
      // the first, so players read one message only.
      if (!tips) continue;
      const told = type === playerLevel ? [texts.level, value, chapter.name] : [texts.chapter, before?.name ?? ''];
      const [text, ...words] = told as [number, ...(string | number)[]];
      SendMsgTools.message(StrTools.toStr(text, words));
      break;
    }
    return missing;
  }

  private checkChaptersIsOpen(): void {
    for (const chapter of this._chapters) this.checkChapterIsOpen(chapter);
  }

  /** Where the player has most to do: the map shows it first. */
  get currentChapterID(): number {
    // The chapter entered last wins until it is done, then the open one with the highest id. With
    // 1 to 3 open and 2 entered this gives 2, and 3 once 2 is done.
    const last = this.dicChaptersVO[this.lastEnterChapter];
    if (last && !last.isDone) return last.id;
    return this._chapters.findLast(({ isOpen }) => isOpen)?.id ?? 1;
  }

  onChapterClick(chapterID: number): void {
    const chapter = this.dicChaptersVO[chapterID];
    if (!chapter || this.checkChapterIsOpen(chapter, true)) return;
    const enter = (): void => {
      this.lastEnterChapter = chapterID;
      ShanHaiJingChapterMain.getMe().openDetail(chapter);
    };
    // 0 means no auto travel. With one in chapter 2, a click on 2 enters at once, while a click on
    // 3 asks first, as entering would stop the travel.
    const auto = this.ShanHaiJingCmd_AutoTravelSync?.autoTravelChapter ?? 0;
    if (!auto || auto === chapterID) {
      enter();
      return;
    }
    MessageBox.showMsg(StrTools.toStr(texts.stopsAuto, [this.dicChaptersVO[auto]?.name ?? '']), () => {
      this.autoTravel(false);
      enter();
    });
  }

  // --- What the server tells
  private onSync(sync: pbShanHaiJingSync): void {
    // Kept back so that the map doesn't give away a result the player hasn't seen yet. A later
    // sync replaces a parked one.
    if (this.traveling) {
      this.awaitSYNC = sync;
      return;
    }
    const before = this.ShanHaiJingCmd_Sync;
    this.ShanHaiJingCmd_Sync = sync;
    // The first sync has nothing to compare with, so chapters finished in earlier sessions aren't
    // announced.
    if (before && before.finishedChapterMask !== sync.finishedChapterMask) {
      this._needShowNewChapterUnlockAni = true;
      if (this.isAutoTraveling) this.checkShowNewChapterUnlockAni();
    }
    for (const info of sync.chapterinfo) this._fill(info);
    for (const { key, val } of sync.rewards) {
      const area = this.dicChaptersVO[key]?.dicAreas[val];
      if (area) area.canGetReward = true;
    }
    this.renderPanel();
  }

  private _fill({ chapter: id, completeEvents, curEvents }: pbShanHaiJingChapter): void {
    const chapter = this.dicChaptersVO[id];
    if (!chapter) return;
    // Makes a new event, with fields laid over the defaults, and stores it in its area. For an
    // unknown area it is still returned but stored nowhere, so callers needn't check.
    const add = (areaID: number, event: number, fields: Partial<ShanHaiJingEventVO>): ShanHaiJingEventVO => {
      const area = chapter.dicAreas[areaID] ?? null;
      const made = Object.assign(new ShanHaiJingEventVO(), { chapter, area, first: true, id: event, ...fields });
      area?.store(made);
      return made;
    };
    for (const { key, val } of completeEvents) {
      // The sync names finished events by id alone, so the reward is taken from the event known so
      // far before add makes a new one.
      const reward = chapter.dicAreas[key]?.dicEvents[val]?.reward ?? [];
      add(key, val, { status: EVENT_STATUS.isTRAVEL_OK, reward });
    }
    for (const { eventID, expireTime, questions, regionID } of curEvents)
      this.handleQuestions(add(regionID, eventID, { expTS: expireTime }), questions);
  }

  private onEvent(body: TravelNews): void {
    const { isADD_NEW, isTRAVEL_FAILED, isTRAVEL_OK } = EVENT_STATUS;
    const isAuto = this.isAutoTraveling;
    const chapter = this.dicChaptersVO[body.chapter];
    if (!chapter) return;
    // What is over at once still wants to be seen: it counts as new until its result is closed.
    const isTravel = ShanHaiJingEventTpl.isTravel(body.event);
    // A finished travel of the player's own takes the first branch below and not the second: the
    // wheel opens, and the result isn't shown here. During auto travel the body keeps its status
    // and neither panel opens.
    const news = !isAuto && isTravel && body.status === isTRAVEL_OK ? { ...body, status: isADD_NEW } : body;
    const event = chapter.onShanHaiJingCmd_Event(news);
    const last = this.lastEvent;
    // lastEvent must follow the event that the chapter returned, as the result of a beast fight is
    // shown from it.
    if (last?.id === event.id && last.chapter === event.chapter && last.area === event.area) this.lastEvent = event;
    if (news.status === isADD_NEW && !isAuto) {
      this.traveling = true;
      for (const done of this._chapters) if (done.isDone) for (const area of done.arrAreas) area.forget();
      ShanHaiJingAreaTurnWheel.getMe().open({ event });
    }
    if (news.status === isTRAVEL_OK || news.status === isTRAVEL_FAILED) {
      event.reward = news.reward;
      if (!isAuto && isTravel) ShanHaiJingTravelRwd.getMe().openWithInfo({ rewards: news.reward, win: true, event });
    }
    this.renderPanel();
  }

  /** The event as the player has it. */
  private _eventOf(body: { readonly chapter: number; readonly region: number; readonly event: number }) {
    return this.dicChaptersVO[body.chapter]?.dicAreas[body.region]?.dicEvents[body.event];
  }

  private onAssistReply({ question, selCount, ...body }: pbShanHaiJingAssistReply): void {
    const event = this._eventOf(body);
    const record = event?.questions[question];
    if (!event || !record) return;
    record.assistanswer = selCount;
    const quiz = ShanHaiJingQuiz.getMe();
    if (quiz.isOpen && event.questionIdsArr[quiz.nowQuestionIndex] === question) quiz.refreshEvent(event);
  }

  private onAnswer({ answer, channel, index, ...body }: pbShanHaiJingAnswer): void {
    const event = this._eventOf(body);
    // index is a place in the order of questions, not an id: with questionIdsArr [12, 7], index 1
    // leads to the record of question 7. Past the end there is no id and nothing happens.
    const id = event?.questionIdsArr[index];
    const record = id === undefined ? undefined : event?.questions[id];
    if (!event || !record) return;
    // With a channel only assistid is set and an open quiz redrawn, while answer stays untouched.
    // Without one the answer is stored.
    if (channel) {
      record.assistid = 1;
      const quiz = ShanHaiJingQuiz.getMe();
      if (quiz.isOpen) quiz.refreshEvent(event);
    } else record.answer = answer;
  }

  private onGetReward({ chapter, region }: pbShanHaiJingGetReward): void {
    const area = this.dicChaptersVO[chapter]?.dicAreas[region];
    if (area) area.canGetReward = false;
    this.renderPanel();
  }

  private onAutoTravelSync(body: AutoTravel): void {
    this.ShanHaiJingCmd_AutoTravelSync = body;
    this.renderPanel();
  }

  handleQuestions(event: ShanHaiJingEventVO, records: readonly Question[]): void {
    // Records are kept by id for lookup, and their ids apart to keep the order. Each record is
    // copied, since the answer handlers write into it later. refresQuestion comes last, when both
    // are in place.
    event.questions = Object.fromEntries(records.map((record) => [record.question, { ...record }]));
    event.questionIdsArr = records.map(({ question }) => question);
    event.refresQuestion();
  }

  /** No battle comes, so nothing would end the travel. */
  private handleRet1(code: number): void {
    if (code) this.endTravel();
  }

  // --- A travel ends
  /** Its result was seen: now the rest may be told. */
  endTravel(): void {
    // Cleared first, or onSync would park the sync again.
    this.traveling = false;
    const sync = this.awaitSYNC;
    this.awaitSYNC = null;
    if (!sync) return;
    this.onSync(sync);
    // The notice sent when the sync arrived went out with the old model, so listeners need another
    // now that it is applied.
    SysRef.sendCall('shanHaiChanged', null);
  }

  /** Players may have to grow before they can go on, and after the last land there is none. */
  checkShowNewChapterUnlockAni(): void {
    const next = this._chapters.find(({ isDone }) => !isDone);
    // A check that fails leaves the flag set, so a later call can still announce the chapter.
    if (!this._needShowNewChapterUnlockAni || !next || this.checkChapterIsOpen(next)) return;
    this._needShowNewChapterUnlockAni = false;
    ShanHaiJingNewChapterUnlockAni.getMe().openMe();
  }

  /** Without a connection no answer counts. */
  private handleDC(): void {
    ShanHaiJingQuiz.getMe().closeMe();
    // A flag left on would hold back later syncs, with no result to come that would clear it. The
    // parked sync is dropped as well.
    this.traveling = false;
    this.awaitSYNC = null;
  }

  private _forget(): void {
    this.handleDC();
    this.lastEvent = null;
    this.lastEnterChapter = this._openChapterAfterOpen = 0;
    // With _tplInited off, the chapters are built anew on the next read, and the events stored in
    // the old ones go with them.
    this._needShowNewChapterUnlockAni = this._tplInited = false;
  }

  // --- Travels that go on by themselves
  get isAutoTraveling(): boolean {
    return (this.ShanHaiJingCmd_AutoTravelSync?.autoTravelChapter ?? 0) > 0;
  }
  get hadAutoTravelingReward(): boolean {
    return (this.ShanHaiJingCmd_AutoTravelSync?.rewardsinfo.length ?? 0) > 0;
  }
  autoTravel(on: boolean): void {
    // Chapter 0 means stop. Starting takes the chapter entered last, so one must have been entered
    // before.
    this.sendRpcNotice(ShanHaiJingCmd.Travel, { chapter: on ? this.lastEnterChapter : 0, auto: true });
  }

  // --- The map
  /** With a chapter its window follows. */
  open({ chapter = 0 }: { readonly chapter?: number } = {}): void {
    this._openChapterAfterOpen = chapter;
    this.openMe();
  }

  protected override initPanel(): void {
    const { imgMap } = this._ui;
    for (const node of imgMap.children) {
      // A node named chapter3 gives 3; other names give 0 and are skipped.
      const id = Number(/^chapter(\d+)$/.exec(node.name)?.[1] ?? 0);
      if (!id || !(node instanceof ShanHaiJingChapterMap)) continue;
      this.dicChapterMapUI[id] = node;
      node.hideAll();
      node.on('click', this, () => this.onChapterClick(id));
    }
    const stage = UIStage.getMe();
    for (const hub of [SysRef.trainingManager, SysRef.riftManager]) stage.setFriend(this, hub);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this.renderPanel();
    timer.frameOnce(1, this, this._showCurrent);
    const chapter = this._openChapterAfterOpen;
    this._openChapterAfterOpen = 0;
    if (chapter) this.onChapterClick(chapter);
    this.checkShowNewChapterUnlockAni();
  }

  protected override mouse_click({ target }: PointerInput): void {
    const chapter = this.dicChaptersVO[this.currentChapterID];
    this.tapped(target.name, {
      btnTips: () => chapter && ShanHaiJingChapterTips.getMe().open({ chapter }),
      btnSweep: () => chapter && ShanHaiJingAutoTravel.getMe().openFor(chapter),
      btnIntro: () => IntroPanel.getMe().showIntro(RULES),
    });
  }

  /** The chapter's land in the middle of the screen. */
  private _showCurrent(): void {
    const node = this.dicChapterMapUI[this.currentChapterID];
    if (!node || !this.isOpen) return;
    const { boxMap } = this._ui;
    boxMap.refresh();
    // The middle of the land minus half the box: a land at x 1500, 200 wide, in a box 800 wide
    // gives 1500 + 100 - 400 = 1200.
    boxMap.hScrollBar.value = node.x + node.width / 2 - boxMap.width / 2;
    boxMap.vScrollBar.value = node.y + node.height / 2 - boxMap.height / 2;
  }

  /** Draws the chapters, and marks where to go on. */
  renderPanel(): void {
    // Openness comes first, as the drawing reads it. The dots are worked out before the look at
    // the view, so they are kept up to date even while the map has no view.
    this.checkChaptersIsOpen();
    this.checkTips();
    if (!this.uiLoader?.view) return;
    for (const chapter of this._chapters) this.dicChapterMapUI[chapter.id]?.renderPanel(chapter);
    // The number of open chapters serves as the id of the furthest one, which holds while ids run
    // 1, 2, 3 and chapters open in that order.
    const openMax = this._chapters.filter(({ isOpen }) => isOpen).length;
    const last = this.dicChaptersVO[openMax];
    if (!last) {
      const ids = Object.keys(this.dicChaptersVO).join();
      NetUtils.submitErrorInfo(`dicChaptersVO 打印\nopenMax:${openMax}\nObject.keys(dicChaptersVO):${ids}`);
      return;
    }
    const node = this.dicChapterMapUI[openMax];
    node?.showCanTravel(last.canTravel);
    // With 1 to 3 open and 3 ready for travel, land 3 gets the travel label and land 4 the
    // next-region mark. Past the last land there is no node, and nothing is marked.
    if (!last.canTravel) return;
    node?.showNextRegion(false);
    this.dicChapterMapUI[openMax + 1]?.showNextRegion(true);
  }

  // --- What others see
  checkTips(): void {
    // While the function isn't available the list is empty, so both values below turn false and
    // the dots go out.
    const open = SysRef.funcopenManager.sysAvailable(TRAVEL) ? this._chapters : [];
    const invites = open.some(({ canTravel, currentSpecialEvents }) => canTravel || currentSpecialEvents.length > 0);
    // What travels have brought meanwhile turns the dot red, but doesn't light it.
    const waits = open.some(({ hasUnclaimedReward }) => hasUnclaimedReward) || (invites && this.hadAutoTravelingReward);
    for (const dot of [RDType.SHAN_HAI_JING, TRAVEL * 1000]) {
      RDBinder.sendTip(this, dot, waits);
      RDBinder.invite(this, dot, invites);
    }
    ShanHaiJingChapterMain.getMe().checkTips();
  }

  /** Travels that the energy is enough for. */
  get leftToday(): LeftToday | null {
    if (!this.ShanHaiJingCmd_Sync) return null;
    return this.isExplored ? '已走遍' : `脚力${CoinType.getCoinNum(ENERGY)}`;
  }
}
