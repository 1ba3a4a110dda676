/*
 * Runs the panel of one homeland building: what it makes, who helps there, how full its store is,
 * and the step to its next level. showView picks the building and opens the panel; _sync takes in
 * the server's state and draws again through _renderOpen. Requests go out as '2.206', and the
 * building's new state comes back as '2.207'. Cards meant for a level are held back in _waiting
 * until that level is being built, then sent in a second request.
 */
import type { Sprite } from '#engine';
import { timer } from '#engine';
import type { OperResult } from '#game';
import {
  CoinIcon,
  CostMessageBox,
  eTeQuanType,
  GamePlayTpl,
  ManagerBase,
  MyLogicData,
  QueryTools,
  RDBinder,
  RDType,
  SendMsgTools,
  StrTools,
  SysRef,
  TimerCountMode,
  TimerServer,
  UIStage,
  UITools,
  UtilTool,
} from '#game';
import type { pbBuildingInfo, pbBuildingSync } from '#netData';
import { jiayuan2UI } from '#views';
import { BuildingPicture } from './BuildingPicture';
import { aboutLevelTime, aboutOutput, aboutStore, mostEggs } from './buildingFacts';
import { HomeFunction } from './HomeFunction';
import { HomeLandBuildTpl } from './HomeLandBuildTpl';
import { HomeLandBuildType } from './HomeLandBuildType';
import { HomeLandCmd } from './HomeLandCmd';
import { HomeLandPetEggOutput } from './HomeLandPetEggOutput';
import { HomeLandTipsBuildTime } from './HomeLandTipsBuildTime';
import { HomeLandTools } from './HomeLandTools';
import { Operate } from './homeRules';
import { LevelCard } from './LevelCard';
import { ALTAR, neighbours } from './neighbours';
import { slotsOf } from './slots';

const FORMAT = '[hh]:[mm]:[ss]';
const { DANGHUNSHAN, GUANXINGLOU } = HomeLandBuildType;
/** How often a day the guild can be asked. */
const ASKS = 1353; // 家园每日求助次数
const NO_GUILD = 2308; // 加入宗门后可以请求帮助
const NO_ASKS = 2330; // 今日求助次数已用完
const ASKED = 2329; // 已向同门求助
/** The question about cards, which can be silenced. */
const CARDS_QUESTION = 63;
/** Asked when cards are too few. */
const TOO_FEW_CARDS = 1666; // 加速道具不够一次盖完，仍然升级吗？

/** One building: what it makes, who works there, and its next level. */
export class HomeLandUpgrade extends ManagerBase<jiayuan2UI> {
  /** Cards to be used as soon as the next level is begun. */
  costCardArr: { readonly itemid: number; readonly itemcount: number }[] = [];
  /**
   * -1 until showView picks a building.
   */
  private _buildingType = -1;
  /**
   * Null when the server has told nothing of this building; the getters below then count it as
   * level 0.
   */
  private _buildingInfo: pbBuildingInfo | null = null;
  /** Uses the chosen cards once its next level is begun. */
  private _waiting: { readonly building: number; readonly param3: HomeLandUpgrade['costCardArr'] } | null = null;
  /**
   * Card and picture need the view, so both stay null until initPanel; that is why calls to them
   * are optional.
   */
  private _levelCard: LevelCard | null = null;
  private _picture: BuildingPicture | null = null;
  /**
   * Counts up, since it shows how long the building has been storing, not how long is left.
   */
  private readonly _storgeTimerServer = new TimerServer(TimerCountMode.COUNT_FORWARD, true, FORMAT);

  constructor() {
    super(jiayuan2UI);
  }

  protected override initManager(): void {
    // Bag changes only schedule a drawing instead of drawing at once inside the event.
    const draw = (): void => timer.callLater(this, this._renderOpen);
    // '2.207' carries the state of the buildings, '2.6' the result of an operation.
    this.follow({ '2.207': this._sync, '2.6': this._answered });
    this.followOpen({
      privilegeBuyOk: this._renderOpen,
      updateBagWealth: draw,
      itemCmdUpdateBagItem: draw,
      honeLand_updata: this.renderList,
      // The event may be about another building, so the picture celebrates only when the ids
      // match.
      homeLand_uplv_success: ({ buildid }) => buildid === this._buildingType && this._picture?.celebrate(),
    });
  }

  // --- The building
  get openType(): number {
    return this._buildingType;
  }
  get nowLevelTpl(): HomeLandBuildTpl | null {
    return HomeLandBuildTpl.queryBy(this._buildingType, this._buildingInfo?.level ?? 0);
  }
  get nextLevelTpl(): HomeLandBuildTpl | null {
    // An unknown building counts as level 0, so its next level is 1. Null means there is no
    // further level, and LevelCard then shows the mark for the top level.
    return HomeLandBuildTpl.queryBy(this._buildingType, (this._buildingInfo?.level ?? 0) + 1);
  }
  get maxLevelTpl(): HomeLandBuildTpl | null {
    return HomeLandBuildTpl.lastOf(this._buildingType);
  }
  getBuildingInfoByType(type = this._buildingType): pbBuildingInfo | null {
    return HomeLandTools.getBuildingInfoByType(type);
  }

  /** `page` is one of the altar's. */
  showView(type: number, page = 0): void {
    // The type has to be set first: getBuildingInfoByType falls back on it when called without an
    // argument.
    this._buildingType = type;
    this._buildingInfo = this.getBuildingInfoByType();
    this.openMe();
    // Comes after openMe, so the page is chosen on a panel that has been asked to open.
    if (type === ALTAR) neighbours.conferGodManager?.openIndex(page);
  }

  // --- Cards that shorten the next level
  /** Chooses them, and tells whether they are enough, in whole minutes. */
  checkItemIsEnough(): boolean {
    const next = this.nextLevelTpl;
    // Emptied before the early return, so that no cards from an earlier choice remain when there
    // is no next level.
    this.costCardArr = [];
    if (!next) return false;
    const speed = SysRef.homeLandUpgradeSpeed;
    // The time the level really takes, as HomeLandTools works it out, not a raw column of the row.
    const time = HomeLandTools.getNextLevelRealTime(next);
    const plan = speed.getSpeedTimeCard(time, speed.allTpl.length - 1);
    this.costCardArr = plan.map(({ count, tpl }) => UtilTool.buildstBaseItemInfo(tpl.id, count));
    // Both sides are rounded up to minutes. For 630 seconds, cards worth 601 are enough, as both
    // give 11; cards worth 600 give 10 and are not. An empty plan is never enough.
    return plan.length > 0 && Math.ceil(speed.getSpeedTime(plan) / 60) >= Math.ceil(time / 60);
  }

  /** Begins the next level; where the cards don't reach, the player is asked first. */
  handleTimeCardUsage(): void {
    // Reads costCardArr when it runs, not now, so a confirmed question uses the cards that are
    // chosen at that moment.
    const begin = (): void => this._begin(this.costCardArr);
    // Must run before begin, because it fills costCardArr as well as giving the answer.
    const isEnough = this.checkItemIsEnough();
    if (!this._canPay()) return;
    // A question silenced earlier counts as a yes, and the level begins with the cards there are.
    if (isEnough || CostMessageBox.getMe().getSelect(CARDS_QUESTION)) begin();
    else {
      const desc = StrTools.formatHTMLById(TOO_FEW_CARDS);
      CostMessageBox.getMe().open({ type: CARDS_QUESTION, desc, isTips: true, isCost: false, fun: begin });
    }
  }

  // --- What explains it
  openBuff(): void {
    const row = this.nowLevelTpl;
    if (row) SysRef.homeLandTips.open(aboutOutput(row));
  }
  openOutIntro(): void {
    const row = this.nowLevelTpl;
    if (row) HomeLandTipsBuildTime.getMe().open(aboutStore(row));
  }
  openOutPutTime(): void {
    const row = this.nowLevelTpl;
    const next = this.nextLevelTpl;
    // At the top level there is nothing to compare with, so nothing opens.
    if (row && next) HomeLandTipsBuildTime.getMe().open(aboutLevelTime(row, next));
  }

  renderList(): void {
    // Each slot gets a callback that opens the choice of a helper for its own index in this
    // building.
    const slots = slotsOf(this._buildingType, (index) => SysRef.homeLandSelectCard.openFor(this._buildingType, index));
    this._ui.listCard.array = slots;
    this._ui.listCard.visible = slots.length > 0;
    // Slots without info fall out here, because flatMap drops the empty array; the picture gets
    // only the helpers who are there.
    this._picture?.show(slots.flatMap(({ info }) => info ?? []));
  }

  /** What waits in the nest. */
  refreshPetEggBtn(): void {
    const { _ui } = this;
    const isNest = this._buildingType === DANGHUNSHAN;
    // Other buildings count as 0, which hides the number and its badge below.
    const count = isNest ? SysRef.petEgg.getOpenNumAll() : 0;
    _ui.btnPetEgg.visible = _ui.boxPetEggOutIntro.visible = isNest;
    _ui.imgTipPetEgg.visible = _ui.labPetEggNum.visible = count > 0;
    // 99 is still written out, 100 becomes "99+".
    _ui.labPetEggNum.text = count > 99 ? '99+' : `${count}`;
    // The hint takes its turn only when the nest is empty, so it never stands beside the number.
    _ui.imgPetEggTip.visible = isNest && !count && SysRef.petEgg.getTaskRd();
    _ui.hboxLabPetEgglv.text = `${this._buildingInfo?.level ?? 0}级`;
  }

  setStorgeTime(): void {
    const row = this.nowLevelTpl;
    if (!row || !this._buildingInfo) return;
    // Both times are server seconds; the timer wants milliseconds. With start 1000 and now 4600
    // this gives 3600000. A start that lies ahead counts as 0.
    const stored = Math.max(0, MyLogicData.data.srvSysSec - this._buildingInfo.start) * 1000;
    // Stops the old count first, as this runs at every drawing and the stored time may have begun
    // anew.
    this._storgeTimerServer.stopCount();
    // A full store needs no timer: the limit is written once and stands still.
    if (stored <= this._mostStored) this._storgeTimerServer.startCount(stored);
    else this._writeStored(this._mostStored);
  }

  storageLoop(ms: number): void {
    // The last tick may overshoot the limit, so the text is capped before the timer is stopped.
    this._writeStored(Math.min(ms, this._mostStored));
    if (ms > this._mostStored) this._storgeTimerServer.stopCount();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    const { _ui } = this;
    this._levelCard = new LevelCard(_ui);
    this._picture = new BuildingPicture(_ui);
    // Set before any drawing, since setStorgeTime may start the count as soon as the panel opens.
    this._storgeTimerServer.timerListener = (ms) => this.storageLoop(ms);
    RDBinder.bindRD(_ui.starTowerTip, RDType.PET_GUANXINGLOU_TIP);
    // Ticking the box chooses the cards again, so costCardArr fits the present bag.
    _ui.useItems.on('select', this, this.checkItemIsEnough);
    const answers: readonly (readonly [Sprite, () => void])[] = [
      [_ui.privilege, () => SysRef.homeLandPrivilege.open(null)],
      [_ui.starTower, this._climb],
      [_ui.btnPetEgg, () => SysRef.funcopenManager.panelCanOpen(HomeFunction.EGGS, true) && SysRef.petEgg.openMe()],
      [_ui.btnPetEggOutIntro, () => HomeLandPetEggOutput.getMe().openMe()],
      [_ui.friend, this._askGuild],
      [_ui.free, this._finish],
      [_ui.speed, this._speedUp],
      [_ui.btnChange, this._change],
      [_ui.buff, this.openBuff],
      [_ui.btnOutIntro, this.openOutIntro],
      [_ui.outputTime, this.openOutPutTime],
    ];
    // `this` goes along as the caller, which lets the plain methods in the table be listed without
    // binding.
    for (const [button, answer] of answers) button.on('click', this, answer);
  }

  protected override afterOpen(): void {
    // Read again here, as a sync may have come between showView and the opening.
    this._buildingInfo = this.getBuildingInfoByType();
    SysRef.homeland.setUpLvTipOver(this._buildingType);
    this._renderOpen();
  }

  protected override afterClose(): void {
    // Both counts would otherwise go on writing to a closed panel.
    this._levelCard?.rest();
    this._storgeTimerServer.stopCount();
  }

  /** The altar has a page of its own. */
  protected override boxFor(): Sprite {
    return this._ui.boxFengshen;
  }

  private get _mostStored(): number {
    // Seconds from the row plus those from the privilege, turned into milliseconds. 7200 and 1800
    // give 9000000.
    return (
      ((this.nowLevelTpl?.maxTime ?? 0) + HomeLandTools.getAddCountByPrivilege(eTeQuanType.JIAYUAN_TIME_AWARD)) * 1000
    );
  }
  private get _rest(): number {
    // `time` is the server second at which building ends. Clamped to 0 because LevelCard takes
    // exactly 0 as "not building"; a negative number would hide all three of its boxes.
    return Math.max(0, (this._buildingInfo?.time ?? 0) - MyLogicData.data.srvSysSec);
  }
  private get _asksLeft(): number {
    // The daily number plus the privilege, less those used: 5 + 2 - 3 leaves 4. It can drop below
    // 0, so callers test for <= 0 or clamp it.
    return (
      GamePlayTpl.queryValueByID(ASKS) +
      HomeLandTools.getAddCountByPrivilege(eTeQuanType.JIAYUAN_TIMES) -
      HomeLandTools.applyTimes
    );
  }

  private _sync(body: pbBuildingSync): void {
    // Has to come first: the lookups below go through HomeLandTools.
    HomeLandTools.backInfo = body;
    this._buildingInfo = this.getBuildingInfoByType();
    // Runs even when the panel is closed, so waiting cards aren't lost when the player leaves
    // early.
    this._useCards();
    this._renderOpen();
  }

  private _answered({ dwRet, nParam1, szCmdID }: OperResult): void {
    if (szCmdID !== HomeLandCmd.UPGRADE_BUILD) return;
    // A non-zero dwRet is a refusal. The cards are dropped, or a later sync that shows this
    // building at work would spend them.
    if (nParam1 === Operate.LEVEL_UP && dwRet) this._waiting = null;
    if (nParam1 === Operate.ASK_GUILD && !dwRet) SendMsgTools.messageLocalText(ASKED);
  }

  // --- What it shows
  private _renderOpen(): void {
    if (!this.isOpen) return;
    // Before _render, which reads the length of listCard.array to choose its hint.
    this.renderList();
    this._render();
    this.refreshPetEggBtn();
  }

  private _render(): void {
    const { _ui, maxLevelTpl: top, nextLevelTpl: next, nowLevelTpl: row } = this;
    if (!row) return;
    UITools.showViewSwitcherByName(_ui.architecture, `${row.type}`);
    _ui.boxFengshen.visible = row.type === ALTAR && !!neighbours.conferGodManager;
    _ui.buildName.text = row.name;
    _ui.buildLevel.text = `${row.level}级 / ${top?.level ?? row.level}级`;
    _ui.starTower.visible = row.type === GUANXINGLOU;
    // Only the first output is shown; a building without any hides the box.
    const [item] = row.output[0] ?? [];
    _ui.boxInfo.visible = !!item;
    if (item) {
      _ui.outPutIcon.getComponent(CoinIcon).showID(item);
      _ui.outPutHtml.text = `${HomeLandTools.getOutPutNum(row)}`;
    }
    const hasPlaces = _ui.listCard.array.length > 0;
    // Applies to the nest alone, and goes before the hint about helpers.
    const isFull = row.type === DANGHUNSHAN && SysRef.petEgg.getOpenNumAll() >= mostEggs(row);
    _ui.buildTip.text = isFull ? '巢里放满了，孵掉一些才会再下蛋' : hasPlaces ? '请人来帮忙，产出更多' : '';
    _ui.buildTipBg.visible = !hasPlaces;
    _ui.htmlDesc.innerHTML = StrTools.formatHTML(row.desc);
    // `from` is the level at which the reward starts: one from level 5 is not reached at level 4.
    _ui.listRwd.array = row.specialOutPutShow.map(([id, from]) => ({ item: id, isReached: row.level >= from }));
    _ui.listRwdBox.visible = row.specialOutPutShow.length > 0;
    this.setStorgeTime();
    this._levelCard?.render(row, next, this._rest, this._asksLeft);
  }

  private _writeStored(ms: number): void {
    this._ui.time.text = HomeLandTools.formatByDate(FORMAT, ms);
  }

  // --- What the player asks for
  private _change(): void {
    const row = this.nowLevelTpl;
    if (!row || !HomeLandTools.isOverLimited(row, true)) return;
    // The box can stay ticked while LevelCard hides it, so both are tested.
    if (this._ui.boxUseItems.visible && this._ui.useItems.selected) this.handleTimeCardUsage();
    else if (this._canPay()) this._begin();
  }

  private _canPay(): boolean {
    const [item, count] = this.nextLevelTpl?.cost ?? [];
    // No cost, or no next level, passes without a look at the bag.
    return !item || QueryTools.isObjectEnough({ arrCost: [[item, count]] }, true).enough;
  }

  private _begin(param3: HomeLandUpgrade['costCardArr'] = []): void {
    const building = this._buildingType;
    // A start without cards also clears cards left from an earlier one.
    this._waiting = param3.length ? { building, param3 } : null;
    // The cards aren't sent along here; they can only shorten a level that is already being built.
    this.sendRpcNotice('2.206', { building, operate: Operate.LEVEL_UP });
  }

  private _useCards(): void {
    const cards = this._waiting;
    // Looks at the building the cards were meant for, which may no longer be the one shown.
    // Without an end time the cards go on waiting for the next sync.
    if (!cards || !this.getBuildingInfoByType(cards.building)?.time) return;
    // Cleared before sending, so the next sync doesn't send them twice.
    this._waiting = null;
    this.sendRpcNotice('2.206', { operate: Operate.SPEED, ...cards, param3: [...cards.param3] });
  }

  /** The stars are asked in the window behind this panel. */
  private _climb(): void {
    if (!SysRef.funcopenManager.panelCanOpen(HomeFunction.TOWER)) return;
    this.closeMe();
    SysRef.stargazingTower.openMe();
  }

  /** Little is left: that is free. */
  private _finish(): void {
    // No param3: the absence of cards is what marks the free end.
    this.sendRpcNotice('2.206', { building: this._buildingType, operate: Operate.SPEED });
  }

  private _speedUp(): void {
    SysRef.homeLandUpgradeSpeed.openFor(this._buildingType);
  }

  private _askGuild(): void {
    // The guild is checked first; without one the number of asks left means nothing.
    if (!MyLogicData.guildID) SendMsgTools.messageLocalText(NO_GUILD);
    else if (this._asksLeft <= 0) SendMsgTools.messageLocalText(NO_ASKS);
    else this.sendRpcNotice('2.206', { building: this._buildingType, operate: Operate.ASK_GUILD });
  }
}
