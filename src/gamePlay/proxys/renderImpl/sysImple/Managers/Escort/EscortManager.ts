/*
 * Runs the escort screen and holds the state that the other escort panels share: the player's
 * info, the map of convoys by owner, the buffs and the tracks. Requests for convoys go out through
 * ask; the answers change the state first and then redraw. The player's info drives the countdown
 * of the own convoy, the list of convoys feeds the tracks and the menu, and answers to operations
 * are told apart by opttype. State also changes while the screen is closed, so redraws that can be
 * set off then check isOpen before they touch the view.
 */
import type { PointerInput, Sprite } from '#engine';
import { Ease, Rectangle, timer } from '#engine';
import type { ItemEntry, Reply, SkEffect } from '#game';
import {
  askToPay,
  ClickPosReceiver,
  GamePlayTpl,
  IntroPanel,
  ManagerBase,
  MyLogicData,
  percentOf,
  RDBinder,
  RDType,
  ResGetTools,
  SendMsgTools,
  StrTools,
  SysRef,
  Texts,
  TimerCountMode,
  TimerServer,
  TplTable,
  UIStage,
  WealthType,
  YYTween,
} from '#game';
import type { Int64, pbEscortQueryOpt, stCertSendMemberMsgRet } from '#netData';
import { ResLoader } from '#src/game/resource/loader/ResLoader';
import { junxuUI } from '#views';
import type { ShownBuff } from './EscortBuffBox';
import { EscortBuffs, windowText } from './EscortBuffs';
import { EscortBuffTpl } from './EscortBuffTpl';
import { EscortCmd } from './EscortCmd';
import { EscortColumn } from './EscortColumn';
import type { QualityRow } from './EscortQualityBox';
import { EscortTpl } from './EscortTpl';
import type { TrackSlot } from './EscortTracks';
import { EscortTracks } from './EscortTracks';
import {
  broughtOf,
  chanceOfBetter,
  EscortOpt,
  FUNCTION,
  LUCK,
  minutesOf,
  REWARD,
  Setting,
  SPECIAL,
  TRIED,
  WHOLE,
} from './escortRules';
import { GoodsPreview } from './GoodsPreview';
import { isOwn, refusalOf } from './lootRules';
import type { EscortInfo } from './RET_ESCORTSIMPLEINFO_CUS';

/**
 * The server's message about the player has no robcount: it is taken from the own convoy in the
 * list of convoys, and _setPlayerInfo carries it over.
 */
type PlayerInfo = Reply<'31.122'> & {
  /** How often the own convoy was robbed. */
  robcount: number;
};
export type Mate = stCertSendMemberMsgRet['msg'][number];

const CLOCK = '[hh]:[mm]:[ss]';
const WIND = 1160;
const RULES = 1173; // 1. 选择商队运送物资，到达后领取奖励。 2. 可以请同门护送，也可以拦截其他守…
const Words = {
  UNDER_WAY: 1944, // 运送中
  CLAIM: Texts.CLAIM,
  START: 1945, // 出发
  COSTS: 1101, // 花费鸣玉
  FINISH: 1947, // ，立即完成剩余
  MINUTES: 470, // 分钟
} as const;
const PRICE = '#2CB48B';
const TASTE = 0.8;

/** Convoys: the player's own one, and all others on the road. */
export class EscortManager extends ManagerBase<junxuUI> {
  static override readonly FUN_ID = FUNCTION;
  /**
   * Null until the server's first message about the player; beforeOpen keeps the screen shut until
   * then.
   */
  PlayerInfo: PlayerInfo | null = null;
  /** What the next convoy is to carry; -1 until the server has told. */
  QualityIndex = -1;
  /** Whose convoy the player has looked at last, and its goods. */
  EscortTargetOnlyId: Int64 = 0;
  /**
   * Goods of the convoy shown last in EscortDetai, which sets this; _answered reads the loot from
   * it.
   */
  tpl: EscortTpl | null = null;
  /** The guild mate who comes along, until the server names them. */
  assistant: Mate | null = null;
  /**
   * Keyed by the owner's id as text, so an owner has at most one convoy here. The tracks hold this
   * same map, so it is cleared and refilled but never replaced.
   */
  readonly escortSimple = new Map<string, EscortInfo>();
  readonly buffs = new EscortBuffs(this);
  /**
   * The sprites are fetched through a function, because the view isn't there yet when this field
   * is set.
   */
  readonly tracks = new EscortTracks(this.escortSimple, () => this._tracks);
  private readonly _own = new TimerServer(TimerCountMode.COUNT_DOWN, true, CLOCK);
  /** Ms that the own convoy still needs. */
  private _left = 0;
  /** Somebody has lain in wait for it since the player last looked. */
  private _hasNews = false;
  /** The answer to a robbery is due. One that comes after a new login is counted by that already. */
  private _robs = false;
  private _column: EscortColumn | null = null;
  private _preview: GoodsPreview | null = null;
  private _wind: SkEffect | null = null;

  constructor() {
    super(junxuUI);
    this._own.timerListener = (left, text) => this._travelled(left, text);
  }

  protected override initManager(): void {
    // The preview is made in initPanel, so clicks before that find none and are passed over.
    ClickPosReceiver.unshift('junxu', (click) => this._preview?.show(click));
    this.follow({
      '2.47': () => {
        this._robs = false;
        this.buffs.setLimitFunOpen();
      },
      [EscortCmd.MSG_ESCORTPLAYERINFO]: this._setPlayerInfo,
      [EscortCmd.RET_ESCORTSIMPLEINFO]: ({ infos }) => this._merge(infos),
      [EscortCmd.RET_ESCORT]: this._answered,
      [EscortCmd.MSG_ESCORTNEWREC]: () => this._setNews(true),
      [EscortCmd.MSG_ESCORTBUFF]: ({ buffinfos }) => {
        // The buffs take the new data first: the redraws after it read their effects, the reward
        // for the goods and the luck for the chance.
        this.buffs.renderTimerBuff(buffinfos);
        this.renderTimeBuffPanel();
        this.updataQualityItem();
        this.updataLabSurPlus();
      },
      funcConditionInited: this.updataLabSurPlus,
    });
  }

  // --- What others ask
  get QjEscortDailyCount(): number {
    return GamePlayTpl.queryValueByID(Setting.CONVOYS);
  }
  get QjDailyEscortRobCount(): number {
    return GamePlayTpl.queryValueByID(Setting.ROBBERIES);
  }
  get QjTaskRobCount(): number {
    return GamePlayTpl.queryValueByID(Setting.ROBBED);
  }
  /**
   * Never below 0: with a limit of 3 and 5 robberies made, it gives 0 and not -2. Before the
   * player's info has come, none count as made.
   */
  get robberiesLeft(): number {
    // Fog lets the player rob more often, and may have lifted since.
    return Math.max(0, this.QjDailyEscortRobCount - (this.PlayerInfo?.dailyescortrobcount ?? 0));
  }
  get BuffList() {
    return this._ui.ListBuffs;
  }
  /** What is different on the road, behind what is so for some hours of each day. */
  get shownBuffs(): ShownBuff[] {
    const tpl = TplTable.getTbl(EscortBuffTpl).getTplInfo(SPECIAL);
    // A special buff that the server hasn't sent still gets a row, with an endtick of 0. The
    // ordinary ones come from the view's list, which is emptied when the screen closes.
    const data = this.buffs.special ?? { buffid: SPECIAL, endtick: 0 };
    return [...(tpl ? [{ tpl, data, index: 0 }] : []), ...this.BuffList.array];
  }

  /**
   * The id becomes text as in setEscoer, so that both reach the same entry whatever form the id
   * has.
   */
  getEscoer(ownerId: Int64): EscortInfo | null {
    return this.escortSimple.get(`${ownerId}`) ?? null;
  }

  /** Without a convoy, the owner has none any more. */
  setEscoer(ownerId: Int64, convoy: EscortInfo | null): void {
    if (convoy) this.escortSimple.set(`${ownerId}`, convoy);
    else this.escortSimple.delete(`${ownerId}`);
  }

  setTrackPreFabs(key: string, slot: TrackSlot): void {
    this.tracks.setTrackPreFabs(key, slot);
  }

  /**
   * Convoy operations share this request and differ by opttype; more adds the target or a
   * parameter. The list of convoys and the details of one come back as messages of their own, the
   * other results in RET_ESCORT.
   */
  ask(opttype: number, more: Partial<Pick<pbEscortQueryOpt, 'param2' | 'targetonlyid'>> = {}): void {
    this.sendRpcNotice(EscortCmd.REQ_ESCORT, { opttype, selfonlyid: this.PlayerInfo?.playeronlydid, ...more });
  }

  /** Looks at a convoy from near by, or says why the player can't rob it. */
  approach(convoy: EscortInfo): void {
    this.EscortTargetOnlyId = convoy.playeronlyid;
    // Null means that the convoy may be robbed. Otherwise it is the id of a text with the reason,
    // and an id of 0 is passed over in silence.
    const refusal = refusalOf(convoy, this);
    if (refusal === null) this.ask(EscortOpt.EOT_DETAIL, { targetonlyid: convoy.playeronlyid });
    else if (refusal) SendMsgTools.messageLocalText(refusal);
  }

  rob(ownerId: Int64): void {
    // Has to be set by the time the answer comes, or _robbed won't add the win to the daily count.
    this._robs = true;
    this.ask(EscortOpt.EOT_ROB, { targetonlyid: ownerId });
  }

  /** Sends the convoy off, with a guild mate or alone. */
  depart(mate: Mate | null): void {
    // Kept for the entry that _showOwn makes up, which needs the helper's name. Without a mate, no
    // target is sent.
    this.assistant = mate;
    this.ask(EscortOpt.EOT_ESCORT, mate ? { targetonlyid: mate.onlyId } : {});
  }

  // --- The screen
  override beforeOpen(): boolean {
    return !!this.PlayerInfo && super.beforeOpen();
  }

  protected override initPanel(): void {
    const { _ui } = this;
    this._column = new EscortColumn(_ui.boxEscort, _ui.imgBtn);
    // The column that holds the reports may be folded.
    for (const image of [_ui.imgTipReport, _ui.imgTipColumn]) RDBinder.bindRD(image, RDType.CONVOY_NEWS);
    // Convoys come from beyond the screen, and leave it.
    const { height, width } = _ui.boxJunxuTrack;
    _ui.boxJunxuTrack.clip = new Rectangle(0, 0, width, height);
    // A button's own movement would end it with the first tap.
    YYTween.to(_ui.boxLuck, { scaleX: TASTE, scaleY: TASTE }, 300, Ease.linear, Ease.linear);
    _ui.boxLimit.on('click', this, () => SysRef.escortBuff.open(null));
    this._preview = new GoodsPreview(_ui);
    for (const hub of [SysRef.csManager, SysRef.trainingManager]) UIStage.getMe().setFriend(this, hub);
  }

  protected override afterOpen(): void {
    // Convoys of an earlier opening may have left since. The repeated request fills the map again,
    // and its answer starts the tracks in _merge.
    this.escortSimple.clear();
    this.tracks.stop();
    this.keepAsking(this._lookAgain, 1000 * this.buffs.interval);
    // An effect left over from an earlier opening has to go, or the new one would play on top of
    // it.
    this._wind?.dispose();
    this._wind = ResGetTools.playSkEffect(this._ui.boxeff, WIND, 'texiao', true);
    this._column?.refreshBoxEscort();
    this._preview?.hide();
    this.renderPanel();
  }

  protected override afterClose(): void {
    this.tracks.stop();
    this._wind?.dispose();
    this._wind = null;
    this._ui.ListBuffs.array = [];
    this._preview?.hide();
  }

  protected override mouse_click({ target }: PointerInput): void {
    const { escortHelp, escortMenu, escortReport, shopManager } = SysRef;
    this.tapped(target.name, {
      btnRefresh: () => this.ask(EscortOpt.EOT_REFRESH),
      btnLuck: () => this._askForBest(),
      btnEscort: () => {
        // One button does both: a convoy keeps its quality until the prize is fetched, so a tap
        // claims it, and without one the tap goes on to the choice of a helper. While the convoy
        // travels, updataLabSurPlus keeps the button disabled.
        if (this.PlayerInfo?.curescortqua) this.ask(EscortOpt.EOT_GETPRIZE);
        else escortHelp.openMe();
      },
      btnQuicken: () => this._askToHurry(),
      btnReport: () => escortReport.openMe(),
      btnEscortMenu: () => escortMenu.open(this.escortSimple),
      btnRefreshEscort: () => this.tracks.restart(),
      btnTween: () => this._column?.DoAnimation(),
      btnIntro: () => IntroPanel.getMe().showIntro(RULES),
      btnShop: () => shopManager.openByType(1, 16),
    });
  }

  renderPanel(): void {
    if (!this.isOpen) return;
    this._ui.labCost.text = `${GamePlayTpl.queryValueByID(Setting.REFRESH)}`;
    this._renderQualities();
    this.updataQualityItem();
    this.updataLabSurPlus();
    this.renderTimeBuffPanel();
  }

  renderTimeBuffPanel(): void {
    if (!this.isOpen) return;
    const rows = TplTable.getTbl(EscortBuffTpl);
    // The index is the place in buffs.ordinary, not in the shown list. If the second of three
    // buffs has no row in the table, the other two keep 0 and 2.
    this._ui.ListBuffs.array = this.buffs.ordinary.flatMap((data, index) => {
      const tpl = rows.getTplInfo(data.buffid);
      return tpl ? [{ tpl, data, index }] : [];
    });
    if (SysRef.escortBuff.isOpen) SysRef.escortBuff.openMe();
    this.updataLimitBuff();
  }

  /** When the road opens for all. */
  updataLimitBuff(): void {
    const row = TplTable.getTbl(EscortBuffTpl).getTplInfo(SPECIAL);
    if (!row) return;
    const { _ui } = this;
    _ui.LabLimitName.text = row.buffName;
    _ui.ImgLimitBuff.skin = iconOf(row.buffRes);
    // The labels take the first three begin times; one without a time is emptied, so that no old
    // text stays.
    for (const [i, label] of [_ui.LabLimitTime1, _ui.LabLimitTime2, _ui.LabLimitTime3].entries())
      label.text = row.beginTime[i] ? windowText(row.beginTime[i], row.dureTime) : '';
  }

  /** What the convoy brings, less what robbers have of it; before it sets out, what it would bring now. */
  updataQualityItem(): void {
    // Goods can't be worked out while the quality is still unknown.
    if (this.QualityIndex < 0 || !this.isOpen) return;
    const { curescortloss = 0, robcount = 0 } = this.PlayerInfo ?? {};
    const { lootItem = [], taskItem = [] } = this._rowOf(this._quality) ?? {};
    this._ui.ListItem.array = broughtOf<ItemEntry>(taskItem, lootItem, this.multiple, robcount, curescortloss);
  }

  /** How often goods bring their reward: those on the road, or those that set out now. */
  get multiple(): number {
    const { curescortmul = 0, curescortqua = 0 } = this.PlayerInfo ?? {};
    // A convoy on the road keeps the multiple that came with it, whatever the buffs do later.
    // Before that the effect is taken as a share of WHOLE, so an effect half as large again gives
    // 1.5.
    return curescortqua ? curescortmul : this.buffs.effectOf(REWARD) / WHOLE;
  }

  updataLabSurPlus(): void {
    const { curescortendtick = 0, curescortqua = 0, dailyescortcount = 0 } = this.PlayerInfo ?? {};
    // Seconds since arrival, below 0 while the convoy travels. At a server time of 1000 and an end
    // of 1300 it is -300: the button is off and the time is shown. At 1300 it is 0 and the prize
    // can be claimed, but the tips wait for 1301, as isThere needs more than 0.
    const past = MyLogicData.data.srvSysSec - curescortendtick;
    const isThere = past > 0 && curescortqua > 0;
    const isOpen = SysRef.funcopenManager.sysAvailable(FUNCTION);
    // These tips can be seen from outside this screen, so they are sent before the check of isOpen
    // below.
    for (const dot of [RDType.CS_ENTER, 1000 * FUNCTION]) {
      RDBinder.sendTip(this, dot, isOpen && isThere);
      RDBinder.invite(this, dot, isOpen && this._hasNews);
    }
    RDBinder.invite(this, RDType.CONVOY_NEWS, this._hasNews);
    if (!this.isOpen) return;
    const { _ui } = this;
    const left = this.QjEscortDailyCount - dailyescortcount;
    _ui.LabSurPlus.text = `${left}`;
    // A convoy that has arrived can be claimed even when no departures are left: with 3 of 3 used,
    // left is 0, but its quality keeps the button on.
    _ui.btnEscort.disabled = (left <= 0 && !curescortqua) || past < 0;
    const words = past < 0 ? Words.UNDER_WAY : curescortqua ? Words.CLAIM : Words.START;
    _ui.btnEscort.label = StrTools.getLocalText(words);
    _ui.imgTip.visible = isThere;
    _ui.boxBuff.visible = past < 0;
    _ui.labArrived.visible = past >= 0 && curescortqua > 0;
    // Goods can be changed only while there is no convoy, neither on the road nor waiting to be
    // claimed.
    _ui.boxRefresh.visible = !curescortqua;
    _ui.btnRefresh.disabled = _ui.btnLuck.disabled = this._isBest;
    const chance = chanceOfBetter(this.QualityIndex, this.buffs.effectOf(LUCK));
    _ui.labChance.text = this._isBest ? '' : `${percentOf(chance)}换到更好的`;
  }

  /** Of what has befallen the player's convoys. */
  readNews(): void {
    this._setNews(false);
  }

  private _setNews(hasNews: boolean): void {
    this._hasNews = hasNews;
    this.updataLabSurPlus();
  }

  private get _tracks(): readonly Sprite[] {
    // The tracks may ask before the view has been loaded, and then get an empty list.
    return this.uiLoader?.view ? this._ui.boxJunxuTrack.children : [];
  }

  /** Of the own convoy, or of the next one. */
  private get _quality(): number {
    const { curescortendtick, curescortqua = 0 } = this.PlayerInfo ?? {};
    // An end tick of 0, or no info yet, means no own convoy, so the grade chosen for the next one
    // counts.
    return curescortendtick ? curescortqua : this.QualityIndex;
  }

  private get _rows(): readonly EscortTpl[] {
    return TplTable.getTbl(EscortTpl).getAll();
  }
  private get _isBest(): boolean {
    // With 5 rows a quality of 5 is the best, and at 4 there is still one grade to gain.
    return this.QualityIndex >= this._rows.length;
  }
  private _rowOf(quality: number): EscortTpl | null {
    return TplTable.getTbl(EscortTpl).getTplInfo(quality);
  }

  private _renderQualities(): void {
    if (!this.isOpen) return;
    const now = this._quality;
    this._ui.ListQuality.array = this._rows.map((tpl): QualityRow => ({ tpl, isNow: tpl.quality === now }));
  }

  private _lookAgain(): void {
    this.ask(EscortOpt.EOT_SIMPLEINFOS);
  }

  // --- What the server tells
  private _setPlayerInfo(info: Reply<'31.122'>): void {
    // The known count is carried over while there is a convoy and starts from 0 again once there
    // is none. The next list of convoys brings it up to date.
    const robcount = info.curescortqua ? (this.PlayerInfo?.robcount ?? 0) : 0;
    this.PlayerInfo = { ...info, robcount };
    this.QualityIndex = info.currefreshqua;
    // End tick and server clock count seconds, the timer ms: an end of 1600 at 1000 gives 600000.
    const left = 1000 * (info.curescortendtick - MyLogicData.data.srvSysSec);
    if (left > 0) this._own.startCount(left);
    else {
      this._own.stopCount();
      // A convoy that was hurried isn't on the road any more.
      this.setEscoer(MyLogicData.roleOnlyId, null);
    }
    // Called on its own although renderPanel calls it too, since that one stops when the screen is
    // closed and the tips have to change even then.
    this.updataLabSurPlus();
    this.renderPanel();
  }

  private _travelled(left: number, text: string): void {
    // Kept with the screen closed as well; _askToHurry works out its price from this.
    this._left = left;
    if (this.isOpen) this._ui.LabBuffTime.text = text;
    if (left > 0) return;
    this._own.stopCount();
    this.updataLabSurPlus();
    // It counts as arrived a second later.
    timer.once(1500, this, this.updataLabSurPlus);
  }

  private _merge(infos: readonly EscortInfo[]): void {
    // Entries are added or overwritten; convoys that this list doesn't name stay in the map.
    for (const convoy of infos) {
      this.setEscoer(convoy.playeronlyid, convoy);
      // Has to be known before updataQualityItem below, which takes the robbers' share off the
      // goods.
      if (isOwn(convoy) && this.PlayerInfo) this.PlayerInfo.robcount = convoy.robbedcount;
    }
    // A departure that was accepted sets ownFirst, and the list that follows then leads to the own
    // convoy instead of a plain start.
    if (this.isOpen && this.tracks.ownFirst) this._showOwn();
    else if (this.isOpen) this.tracks.start();
    this.tracks.redraw();
    this.updataQualityItem();
    if (SysRef.escortMenu.isOpen) SysRef.escortMenu.refreshArr(this.escortSimple);
  }

  /** The convoy that has just set out is the next to be seen. */
  private _showOwn(): void {
    const { roleOnlyId: playeronlyid, guildID: clanid, guildName: clanname, name: playername } = MyLogicData;
    const { taskTime = 0 } = this._rowOf(this._quality) ?? {};
    // If the list doesn't name the own convoy yet, an entry is made up from the player's data,
    // with 0 for portrait and helper's score. Its end is estimated: a server time of 1000.4 and a
    // taskTime of 600 give 1600. The entry gives way as soon as a list names the convoy.
    if (!this.getEscoer(playeronlyid))
      this.setEscoer(playeronlyid, {
        playeronlyid,
        playername,
        clanid,
        clanname,
        quality: this._quality,
        robbedcount: 0,
        escortendtick: Math.round(MyLogicData.data.srvSysSec) + taskTime,
        assistname: this.assistant?.cretName ?? '',
        headid: 0,
        headframeid: 0,
        playerlev: MyLogicData.getLevel(),
        playerviplev: MyLogicData.VipLev,
        fightscore: MyLogicData.getCP(),
        assistfightscore: 0,
        mulnum: this.PlayerInfo?.curescortmul ?? 1,
        tried: false,
      });
    // Comes last, because the tracks show what is in the map.
    this.tracks.restart();
  }

  private _answered(answer: Reply<'31.119'>): void {
    const { errcode, fightresult, opttype, param1, targetonlyid } = answer;
    SendMsgTools.msgByOper(EscortCmd.RET_ESCORT, errcode);
    const convoy = this.getEscoer(targetonlyid);
    // A fight marks the convoy as tried whether it was won or lost. This stands before the check
    // of errcode, so that an answer with TRIED marks it too. The entry is replaced by a copy and
    // not changed in place.
    if (convoy && (errcode === TRIED || fightresult)) this.setEscoer(targetonlyid, { ...convoy, tried: true });
    if (errcode !== 0) return;
    if (opttype === EscortOpt.EOT_REFRESH) this._refreshed(param1);
    else if (opttype === EscortOpt.EOT_ESCORT) {
      // Read by _merge when the list asked for next arrives. The map is emptied meanwhile, so that
      // it then holds only convoys from that list and the own one.
      this.tracks.ownFirst = true;
      this.ask(EscortOpt.EOT_SIMPLEINFOS);
      this.escortSimple.clear();
      SysRef.escortHelp.closeMe();
    } else if (opttype === EscortOpt.EOT_ROB && fightresult) {
      if (fightresult.win) this._robbed(targetonlyid);
      // The loot comes from the row that EscortDetai has stored; a lost fight shows none.
      SysRef.escortField.playTold(fightresult, fightresult.win ? (this.tpl?.lootItem ?? []) : []);
    } else if (opttype === EscortOpt.EOT_QUICKDONE) {
      this._own.stopCount();
      this.updataLabSurPlus();
    }
  }

  private _refreshed(quality: number): void {
    // Has to be compared before QualityIndex is overwritten. The same quality means that nothing
    // was gained, and the player is told so instead of seeing the grades redrawn.
    const isOther = quality !== this.QualityIndex;
    this.QualityIndex = quality;
    if (isOther) this._renderQualities();
    else SendMsgTools.message('没有更好的，还是这批货');
    this.updataLabSurPlus();
    this.updataQualityItem();
  }

  private _robbed(ownerId: Int64): void {
    // Counts a win only if rob has raised the flag, which is lowered right after, so a further
    // answer can't count again.
    if (this.PlayerInfo && this._robs) this.PlayerInfo.dailyescortrobcount++;
    this._robs = false;
    const convoy = this.getEscoer(ownerId);
    if (!convoy) return;
    // Raised here without waiting for the next list of convoys, so that the redraw below already
    // finds the new count.
    this.setEscoer(ownerId, { ...convoy, robbedcount: convoy.robbedcount + 1 });
    this.tracks.redraw();
  }

  // --- What costs jade
  private _askToHurry(): void {
    const minutes = minutesOf(this._left);
    // At a price of 2 a minute, 15 minutes cost 30. The price is fixed when the question is put,
    // and the request itself doesn't carry it.
    const cost = GamePlayTpl.queryValueByID(Setting.MINUTE) * minutes;
    const { getLocalText } = StrTools;
    const text = [
      getLocalText(Words.COSTS),
      StrTools.formatHTML(`${cost}`, PRICE),
      getLocalText(Words.FINISH),
      StrTools.formatHTML(`${minutes}`, PRICE),
      getLocalText(Words.MINUTES),
    ].join('');
    askToPay(text, { id: WealthType.YB, count: cost }, () => this.ask(EscortOpt.EOT_QUICKDONE));
  }

  private _askForBest(): void {
    // Paid for each grade still missing: with 5 rows, a quality of 2 and a price of 10 it is 30.
    // At the best grade it would be 0, but btnLuck is disabled then.
    const cost = GamePlayTpl.queryValueByID(Setting.GRADE) * (this._rows.length - this.QualityIndex);
    const text = `${StrTools.getLocalText(Words.COSTS)}${StrTools.formatHTML(`${cost}`, PRICE)}，直接换到最好的货`;
    // A param2 of 1 sets this apart from the plain refresh of btnRefresh; both are answered with
    // the new quality and end in _refreshed.
    askToPay(text, { id: WealthType.YB, count: cost }, () => this.ask(EscortOpt.EOT_REFRESH, { param2: 1 }));
  }
}

/**
 * Stands below the class but is called only from its methods, after the module has been loaded. An
 * icon without an address gives an empty skin.
 */
const iconOf = (name: string): string => ResLoader.getFullResUrl('icon', `${name}.png`) ?? '';
