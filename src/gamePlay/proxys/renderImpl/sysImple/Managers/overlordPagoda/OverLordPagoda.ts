/*
 * Runs the main panel of a seasonal tower climb and is the place the other parts of the mode read
 * their floor, tries and times from. Server news lands in _informed, which replaces the stored
 * state, turns remaining seconds into end stamps and redraws what is open. A battle goes out
 * through _ask, which keeps the request. A refusal comes back to _answered, which opens the
 * missing editor, and once skills are saved the kept request is sent again unless nextStep is
 * true. Drawers report their opening and closing here, and _drawer decides how high the camp
 * stands.
 */
import type { Sprite } from '#engine';
import { Ease, Tween, timer } from '#engine';
import type { LeftToday, ManagerBase as Manager } from '#game';
import {
  DefaultStyle,
  fromTables,
  IntroPanel,
  ItemTool,
  ManagerBase,
  ModelBox,
  RDBinder,
  RewardType,
  reach,
  SendMsgTools,
  StrTools,
  SysRef,
  Time,
  TimerCountMode,
  TimerServer,
} from '#game';
import type { Int64, pbOverlordPagodaAssistInfo, pbOverlordPagodaInfo } from '#netData';
import { bazhezhitaUI } from '#views';
import { Floors } from './floors';
import { neighbours } from './neighbours';
import { OverLordPagodaCha } from './OverLordPagodaCha';
import { OverLordPagodaCmd } from './OverLordPagodaCmd';
import { OverLordPagodaIntro } from './OverLordPagodaIntro';
import type { OverLordPagodaTpl } from './OverLordPagodaTpl';
import { PagodaAsk, PagodaResult, PLAYS, TEAM } from './pagodaRules';
import type { Drawer } from './RunDrawer';

const FUNCTION = 119;
const RULES = 1216; // 1. 用霸主令招揽英雄，布好六人阵容，选好技能，再逐层挑战。 2. 每天首次通关…
const HINT = 1217; // 整十层的守卫最难缠。先看看商店里有没有能合星的英雄，再换换技能和站位，实在不行就…
const NO_TRIES = 88; // 挑战次数已用完
const PASSED = 149; // 恭喜，本次挑战直接越过&0&层
const DOT = 404;
const PASS_DOT = 405;
/** How far the camp rises above an open drawer. */
const RISE = 576;
/** Ms in which it does. */
const SLIDE = 260;
const SECOND = 1000;
const DAY_HOUR = '[day]天[hh]小时';
const HOUR_MINUTE = '[hh]:[mm]:[ss]';

/**
 * From a full day up only days and hours are shown, below that a clock. 90,000,000 ms is 25 hours
 * and takes the day form; 3,600,000 ms takes the clock form.
 */
const textOf = (ms: number): string =>
  TimerServer.formatByMiniSec(ms >= TimerServer.oneDay ? DAY_HOUR : HOUR_MINUTE, ms, true);

/** The overlord tower: a season of climbing with heroes who belong to nobody. */
export class OverLordPagoda extends ManagerBase<bazhezhitaUI> {
  static override readonly FUN_ID = FUNCTION;
  /** The player is editing the team: saving begins no battle. */
  nextStep = true;
  /** The battle asked for last. */
  private _request: () => void = () => {};
  /** A battle has come since the last challenge. */
  reqBattle = false;
  /**
   * Empty until the first message, so the getters fall back to 0. Each message replaces it whole;
   * nothing is merged.
   */
  private _mainInfo: Partial<pbOverlordPagodaInfo> = {};
  private readonly _floors = fromTables(() => new Floors());
  /** Server ms at which the season ends and the contest begins. */
  private _endsAt = 0;
  /**
   * Like _endsAt, a moment in ms and not a duration. The remaining time is worked out against
   * Time.nowMs whenever it is needed, so it stays right while the panel is closed.
   */
  private _contestAt = 0;
  private _asksAt = 0;
  /**
   * The one drawer that counts as open. hasDrawer, the height of the camp and the lit buttons all
   * derive from it.
   */
  private _drawer: Drawer | null = null;
  /**
   * Kept even while the panel is closed, so that afterOpen can show the tip without a new message.
   */
  private _hasPleas = false;
  /**
   * Serves only as a ticker: its listener ignores the count and redraws both times from the stored
   * end stamps.
   */
  private readonly _clock = new TimerServer(TimerCountMode.COUNT_DOWN, true, '');

  constructor() {
    super(bazhezhitaUI);
    this._clock.timerListener = () => this._renderTimes();
  }

  protected override initManager(): void {
    SendMsgTools.addOperMsgHandler(OverLordPagodaCmd.REQ_OVERLORDPAGODA, (_cmd, code) => this._answered(code));
    SysRef.trainingManager.registerSysMan(FUNCTION, this, DOT);
    SysRef.funcopenManager.registerFunOpenListener(FUNCTION, () => {
      this._renderTip();
      SysRef.overlordPagodaMan.seasonChanged();
    });
    this.follow({
      [OverLordPagodaCmd.MSG_OVERLORDPAGODA_UI]: this._informed,
      // The flag goes up first, so a later message about passed floors stays silent. The camp is
      // put in its final place before the battle record is handed on, since a slide still running
      // would leave it halfway.
      [OverLordPagodaCmd.RET_OVERLORDPAGODA_INS]: (body) => {
        this.reqBattle = true;
        SysRef.overlordAssist.closeMe();
        if (this.isOpen) this._stand();
        SysRef.overlordField.playerRec(body);
      },
      // A number of passed floors is announced only when no battle has come since the last
      // request; otherwise the player has just had a battle to watch.
      [OverLordPagodaCmd.MSG_OVERLORDPAGODA_VAL]: ({ nNum }) => {
        if (nNum > 0 && !this.reqBattle) SendMsgTools.messageLocalText(PASSED, [nNum]);
      },
    });
    // _renderPass touches the panel without asking whether it is open, so it is registered with
    // followOpen and not with follow.
    this.followOpen({ '13.39': this._renderPass });
  }

  // --- What others ask
  get floors(): Floors {
    return this._floors();
  }
  /** The highest floor won in the season; the next one waits. */
  get floor(): number {
    return this._mainInfo.floor ?? 0;
  }
  /** Of all seasons. */
  get maxFloor(): number {
    return this._mainInfo.maxfloor ?? 0;
  }
  /** A season runs. */
  get fighting(): boolean {
    // With no season _endsAt is 0, which is never later than now, so this is false.
    return this._endsAt > Time.nowMs;
  }
  get endsAt(): number {
    return this._endsAt;
  }
  /** First victories left today. */
  get leftplaynum(): number {
    return this._mainInfo.leftplaynum ?? 0;
  }
  /**
   * The season is checked first, then the top, and only then are tries counted. With floor 10 won
   * it looks for floor 11; if there is none, the tower is finished, whatever tries remain.
   */
  get leftToday(): LeftToday {
    if (!this.fighting) return '休赛中';
    return this.floors.at(this.floor + 1) ? { left: this.leftplaynum, all: PLAYS } : '已登顶';
  }
  /** Ms until help can be asked for again. */
  get askTime(): number {
    return Math.max(0, this._asksAt - Time.nowMs);
  }

  /**
   * A floor past the table gives the last row, so callers needn't handle null. This relies on the
   * table having at least one row.
   */
  getTplByFloor(floor: number): OverLordPagodaTpl {
    return this.floors.at(floor) ?? this.floors.all.at(-1)!;
  }
  /** From which the shop may have heroes of a star. */
  getFloorTplByIndex(star: number): OverLordPagodaTpl {
    return this.floors.firstWith(star);
  }

  /** Asks for the next floor. */
  challenge(): void {
    this.nextStep = true;
    // While tries are left the request goes out with no check of season or top here. Without tries
    // the reason is told locally: tries used up if a floor still waits, otherwise the top or the
    // closed season.
    if (this.leftplaynum > 0) this._ask({ nType: PagodaAsk.CHALLENGE });
    else if (this.fighting && this.floors.at(this.floor + 1)) SendMsgTools.messageLocalText(NO_TRIES);
    else
      SendMsgTools.msgByOper(
        OverLordPagodaCmd.REQ_OVERLORDPAGODA,
        this.fighting ? PagodaResult.TOP : PagodaResult.CLOSED,
      );
  }

  /** Fights for somebody who can't get past a floor. */
  assist({ onlyid: parm1, platid: parm2 }: Pick<pbOverlordPagodaAssistInfo, 'onlyid' | 'platid'>): void {
    this._ask({ nType: PagodaAsk.ASSIST, parm1, parm2 });
  }

  openFormat(): void {
    this._drawer?.closeMe();
    SysRef.overlordPagodaFmt.openOverLordFmt();
  }

  /** The player changes the line-up, and fights when they want to. */
  editTeam(): void {
    // Saving must not start a battle here, so nextStep is set. _answered calls openFormat itself
    // with nextStep false, because there the battle is still wanted.
    this.openFormat();
    this.nextStep = true;
  }

  // --- Drawers
  get hasDrawer(): boolean {
    return this._drawer !== null;
  }

  drawerOpens(drawer: Drawer): void {
    // The old drawer is closed while _drawer still points to it, so a call to drawerCloses from it
    // is accepted. The new one is stored afterwards and can't be wiped by that call.
    if (this._drawer !== drawer) this._drawer?.closeMe();
    this._drawer = drawer;
    this._slide();
  }

  drawerCloses(drawer: Drawer): void {
    // A drawer that has already been replaced may still report its closing. Without this check it
    // would clear its successor and lower the camp beneath it.
    if (this._drawer !== drawer) return;
    this._drawer = null;
    if (this.isOpen) this._slide();
  }

  protected override boxFor(): Sprite {
    return this._ui.boxDrawer;
  }

  // --- The panel
  protected override initPanel(): void {
    const { _ui } = this;
    RDBinder.bindRD(_ui.imgTipReward, PASS_DOT);
    _ui.imgAssistTip.visible = false;
    // A turned phone puts the camp back to the top.
    _ui.boxScene.on('resize', this, () => timer.callLater(this, this._stand));
    const { milestones, playable } = this.floors;
    // The milestones are taken to run from the highest floor down, so the lower neighbour is at i
    // + 1 and the higher one at i - 1. At either end the missing neighbour is undefined.
    _ui.listProgressBar.array = milestones.map((tpl, i) => ({
      tpl,
      preTpl: milestones[i + 1],
      nextTpl: milestones[i - 1],
    }));
    // Reversing a copy puts the highest floor at the top of the list and leaves the order in
    // Floors as it was.
    _ui.listTower.array = playable.toReversed();
    const opens: readonly (readonly [Sprite, () => void])[] = [
      [_ui.btnIntro, () => IntroPanel.getMe().showIntro(RULES)],
      [_ui.btnTips, () => OverLordPagodaIntro.getMe().showIntro(StrTools.toStr(HINT))],
      [_ui.btnAssist, () => SysRef.overlordAssist.openMe()],
      [_ui.btnHeroPool, () => SysRef.overlordHeroPool.openMe()],
      [_ui.btnRank, () => SysRef.overlordRank.openMe()],
      [_ui.btnContest, () => reach(neighbours.trugaChapion)?.openMe()],
      [_ui.btnCoins, () => this._toggle('btnHeroShop', SysRef.overlordHeroShop)],
      [_ui.btnHeroShop, () => this._toggle('btnHeroShop', SysRef.overlordHeroShop)],
      [_ui.btnBag, () => this._toggle('btnBag', SysRef.overlordPagodaBag)],
      [_ui.btnPrefab, () => this._openPresets()],
      [_ui.btnSkill, () => this._openSkills()],
      [_ui.btnFmt, () => this.editTeam()],
      [_ui.btnCha, () => this.challenge()],
      [_ui.labReward, () => SysRef.rewardManager.openMeByZhanLingType(RewardType.TRUGA)],
    ];
    for (const [node, open] of opens) node.on('click', this, open);
    for (const spot of this._spots) spot.on('click', this, () => this._tapSpot());
  }

  protected override afterOpen(): void {
    this._slide();
    this._render();
    this._renderPass();
    this._ui.btnContest.visible = SysRef.overlordPagodaMan.hasContest;
    this.renderCoins();
    this.renderTeam();
    // renderAssistTip skips a closed panel, so what it stored meanwhile is applied now.
    this.renderAssistTip(this._hasPleas);
    this.listProScrollTo();
    this._clock.startCount(TimerServer.oneDay, 0, SECOND);
  }

  protected override afterClose(): void {
    this._clock.stopCount();
    // Forgotten here so that the camp doesn't start raised at the next opening.
    this._drawer = null;
  }

  /** The heroes around the fire, and what they are worth. Until there is a line-up, whoever was bought sits there. */
  renderTeam(): void {
    // Other managers call this whenever the bag or the line-up changes, whether or not the panel
    // is open.
    if (!this.isOpen) return;
    const { _ui } = this;
    const { power } = SysRef.overlordSkill;
    const team = SysRef.overlordPagodaFmt.getTeams();
    const bought = [...SysRef.overlordPagodaBag.bag.values()];
    for (const [i, spot] of this._spots.entries()) {
      // One entry in the line-up is enough for it to be used in place of the bag; the two are
      // never mixed. The index is the seat, so a gap in the line-up leaves its seat empty.
      const card = (team.length ? team : bought)[i];
      const figure = spot.nodes.model;
      figure.visible = !!card;
      if (card) figure.getComponent(ModelBox).show(card.model);
      spot.nodes.spot.visible = spot.nodes.add.visible = !card;
    }
    // Counts purchases, not seats. With nobody bought it equals TEAM and the words speak of
    // waiting; at 0 or below they invite the player to line up.
    const lacks = TEAM - bought.length;
    _ui.btnSkill.gray = team.length < TEAM;
    _ui.boxWords.visible = !team.length;
    _ui.labWords.text = lacks <= 0 ? '人齐了，布个阵吧' : lacks === TEAM ? '火生好了，等人来' : `还缺${lacks}位同伴`;
    const next = this.floors.at(this.floor + 1);
    _ui.labRecCp.text = next ? StrTools.getCurrencyStr(next.cp) : '已登顶';
    _ui.labMyCp.text = StrTools.getCurrencyStr(power);
    // At the top there is no next floor, the needed power counts as 0 and the player's own shows
    // green.
    _ui.labMyCp.color = power >= (next?.cp ?? 0) ? DefaultStyle.FONT_COLOR_GREEN : DefaultStyle.FONT_COLOR_ICON;
  }

  /** Shows the milestone that comes next. */
  listProScrollTo(): void {
    const { listProgressBar } = this._ui;
    // The list descends, so the last match is the nearest milestone above the floor. If it held
    // 50, 40, 30, 20, 10 and floor 5 were won, index 4 would match and the list would scroll to 2,
    // keeping two higher ones in view. With no match, -1 ends up as 0.
    const next = listProgressBar.array.findLastIndex(({ tpl }) => tpl.floor > this.floor);
    listProgressBar.scrollTo(Math.max(0, next - 2));
  }

  /**
   * The order matters: seat i shows member i of the line-up.
   */
  private get _spots() {
    const { boxHero0, boxHero1, boxHero2, boxHero3, boxHero4, boxHero5 } = this._ui;
    return [boxHero0, boxHero1, boxHero2, boxHero3, boxHero4, boxHero5];
  }

  private _informed(info: pbOverlordPagodaInfo): void {
    const at = (seconds: number): number => Time.nowMs + seconds * SECOND;
    // Must be worked out before _mainInfo is replaced, because this.floor reads from it;
    // afterwards the two would always be equal.
    const isElsewhere = info.floor !== this.floor;
    this._mainInfo = info;
    // The server sends seconds that remain. 90 becomes now + 90,000 ms, while 0 stays 0 and means
    // that no season runs.
    this._endsAt = info.lefttime ? at(info.lefttime) : 0;
    this._contestAt = at(info.contesttime);
    this._asksAt = at(info.asktime);
    this._renderTip();
    SysRef.overlordPagodaMan.seasonChanged();
    SysRef.overlordAssist.sendRed();
    if (isElsewhere) SysRef.rewardManager.checkTip();
    if (OverLordPagodaCha.getMe().isOpen) OverLordPagodaCha.getMe().renderPanel();
    // Everything above also matters to a closed panel: tips, the season, rewards and the window of
    // a single floor. Only the drawing of this panel stops here.
    if (!this.isOpen) return;
    this._render();
    this.renderTeam();
    this.listProScrollTo();
  }

  private _renderTip(): void {
    RDBinder.invite(this, DOT, SysRef.funcopenManager.sysAvailable(FUNCTION) && this.leftplaynum !== 0);
  }

  private _render(): void {
    const { _ui, floor } = this;
    const next = this.floors.at(floor + 1);
    _ui.labRestCnt.text = `${this.leftplaynum}`;
    _ui.labFirst.visible = floor < this.floors.playable.length;
    _ui.listItems.array = ItemTool.splitAsItems(next?.rwd ?? '').map((ctn) => ({ ctn }));
    // The rows themselves don't change when a floor is won, but each cell compares its row with
    // the current floor, so the cells have to be drawn again.
    _ui.listTower.refresh();
    _ui.listProgressBar.refresh();
    // The floor that waits stands lowest.
    const { array } = _ui.listTower;
    // With 100 floors and 10 won, floor 11 is at index 89 and the list scrolls to 86, which makes
    // it the fourth row. Near the top the result would be negative and is held at 0.
    _ui.listTower.scrollTo(Math.max(0, array.length - floor - 4));
    this._renderTimes();
  }

  private _renderTimes(): void {
    const { boxCus2, labCus1, labCus2 } = this._ui;
    const left = (at: number): number => Math.max(0, at - Time.nowMs);
    labCus1.text = this.fighting ? textOf(left(this._endsAt)) : '休赛中';
    boxCus2.visible = !!neighbours.trugaChapion && left(this._contestAt) > 0;
    labCus2.text = textOf(left(this._contestAt));
  }

  /** What the player has, and whether the shelf has somebody for the team. */
  renderCoins(): void {
    if (!this.isOpen) return;
    this._ui.labCoins.text = `${SysRef.overlordHeroShop.haveResVal()}`;
    this._ui.imgTipShop.visible = SysRef.overlordHeroShop.hasHelp;
  }

  private _renderPass(): void {
    this._ui.labRewardText.visible = SysRef.rewardManager.getBackInfoNpay(RewardType.TRUGA);
  }

  /** The camp rises, and the buttons around it make room. */
  private _slide(): void {
    const { _drawer, _ui } = this;
    const rise = _drawer ? RISE : 0;
    // coverBefore lets a new slide take over from one still running, so quick changes of drawer
    // don't pull the camp two ways.
    Tween.to(_ui.boxScene, { y: -rise }, SLIDE, { ease: Ease.cubicOut, coverBefore: true });
    for (const part of [_ui.boxAround, _ui.listProgressBar]) part.visible = !_drawer;
    // Cells show their own challenge button only while a drawer is open, so they are redrawn
    // whenever that changes.
    _ui.listTower.refresh();
    for (const name of ['btnBag', 'btnHeroShop', 'btnSkill'] as const)
      _ui[name].nodes.on.visible = _drawer?.door === name;
  }

  /** At once: a battle begins over a still of the camp. */
  private _stand(): void {
    // The slide must be stopped first, or its next frame would overwrite the height set here.
    Tween.clearAll(this._ui.boxScene);
    this._ui.boxScene.y = this._drawer ? -RISE : 0;
  }

  /** Somebody waits whom the player can help. */
  renderAssistTip(waits: boolean): void {
    this._hasPleas = waits;
    if (this.isOpen) this._ui.imgAssistTip.visible = waits;
  }

  private _toggle(door: Drawer['door'], manager: Manager): void {
    // The button of the open drawer closes it. Another button just opens its manager; the old
    // drawer is closed in drawerOpens.
    if (this._drawer?.door === door) this._drawer.closeMe();
    else manager.openMe();
  }

  private _tapSpot(): void {
    if (SysRef.overlordPagodaBag.bag.size < TEAM) this._toggle('btnHeroShop', SysRef.overlordHeroShop);
    else this.editTeam();
  }

  private _openSkills(): void {
    const { Teams: team } = SysRef.overlordPagodaFmt;
    // Teams holds 0 for an empty place, so a line-up of full length can still have a gap; both
    // checks are needed.
    if (team.length < TEAM || !team.every(Boolean)) {
      SendMsgTools.msgByOper(OverLordPagodaCmd.REQ_OVERLORDPAGODA, PagodaResult.NO_TEAM);
      return;
    }
    this._toggle('btnSkill', SysRef.overlordSkill);
    // The player came here on their own, so saving skills must not repeat an old battle request.
    this.nextStep = true;
  }

  private _openPresets(): void {
    SysRef.overlordDefault.openMe();
    this.nextStep = true;
  }

  /** A refused battle leads to what is missing, and is asked for again once that is saved. */
  private _answered(code: number): void {
    // What is missing lies below those who ask for help.
    if (code === PagodaResult.NO_TEAM || code === PagodaResult.NO_SKILLS) SysRef.overlordAssist.closeMe();
    if (code === PagodaResult.NO_TEAM) {
      // False marks an editor that was opened on behalf of a battle. The path is then NO_TEAM,
      // line-up, TEAM_SAVED, skills, SKILLS_SAVED, and there the kept request is sent again.
      this.nextStep = false;
      // Too few heroes can't be lined up.
      if (SysRef.overlordPagodaBag.bag.size < TEAM) SysRef.overlordHeroShop.openMe();
      else this.openFormat();
    } else if (code === PagodaResult.NO_SKILLS) {
      this.nextStep = false;
      SysRef.overlordSkill.openMe();
    } else if (code === PagodaResult.TEAM_SAVED) {
      // Saving a line-up leads on to the skills whatever nextStep says; the flag is only asked
      // once those are saved.
      SysRef.overlordPagodaFmt.closeMe();
      SysRef.overlordSkill.openMe();
    } else if (code === PagodaResult.SKILLS_SAVED) {
      SysRef.overlordSkill.closeMe();
      if (!this.nextStep) this._request();
    }
  }

  private _ask(battle: { readonly nType: number; readonly parm1?: Int64; readonly parm2?: number }): void {
    // The closure keeps the battle with its parameters, so a repeat after the editors asks for the
    // same floor or the same plea. Each sending sets nextStep again, so that later saves don't
    // start another battle, and clears reqBattle until a battle arrives.
    this._request = () => {
      this.nextStep = true;
      this.reqBattle = false;
      this.sendRpcNotice(OverLordPagodaCmd.REQ_OVERLORDPAGODA, battle);
    };
    this._request();
  }
}
