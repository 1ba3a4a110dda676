/*
 * Keeps what the server last told about the player's season and draws the ladder's main screen
 * from it. The message '31.72' goes to _synced, which stores it in sumInfo, redraws, renews the
 * dots and waits for the season's end; a claimed prize and a bought match take the same path with
 * a changed copy. The getters work out tier, rank and matches left from sumInfo, and they answer
 * while it is still null. Taps send requests through sendOper, which changes nothing here: the
 * screen moves on when the answer arrives. Pages of other features are hung in beside the ladder
 * as further tabs.
 */
import type { Sprite } from '#engine';
import { Ease, Tween, timer } from '#engine';
import type { LeftToday, Page, PageHost } from '#game';
import {
  fromBytes,
  GameAction,
  GamePlayTpl,
  IntroPanel,
  ItemGetPanel,
  ManagerBase,
  ModelBox,
  MyLogicData,
  modelOf,
  neighboursOf,
  PhaseEnd,
  RDBinder,
  RDType,
  reach,
  SendMsgTools,
  SexType,
  StrTools,
  SysRef,
  TabNav,
  Texts,
  TimerServer,
  TplTable,
  UIStage,
} from '#game';
import type { Int64, stCretChat, stDuanweiSeasonRecordShare, stReturnDuanweiMainUIData } from '#netData';
import { single } from '#src/kelto/framework/single';
import { chaofanduanweiUI } from '#views';
import { KingsRoadTipBuyManager } from './KingsRoadTipBuyManager';
import { KRBuyChlgTpl } from './KRBuyChlgTpl';
import { KRChlgRcdDetailPanel } from './KRChlgRcdDetailPanel';
import { KRChlgRcdPanel } from './KRChlgRcdPanel';
import { KRFindFoePanel } from './KRFindFoePanel';
import { KRLevRwdPanel } from './KRLevRwdPanel';
import { KRLevTpl } from './KRLevTpl';
import { KRSeasonRstPanel } from './KRSeasonRstPanel';
import { KRTopPlayerPanel } from './KRTopPlayerPanel';
import { emDuanweiRet, emUItype, FUNCTION, KR_TEAM, MATCHES } from './krRules';

const RULES = 1032; // 1. 每日可以匹配几位段位相近的对手。赢了强者多加分，输给强者少扣分。 2. 积…
const TIER_RULES = 1033; // 1. 首次达到每个段位，都可以领取一份晋升奖励。 2. 赛季奖励按赛季结束时的段…
const SHARED = 1036; // 我的赛季战绩出炉了，一起来看看吧。查看
const REACH = 1483; // 达到&0&可领取
const NO_BUY = 1478; // 今日购买次数已用完
const GROUPS = 1479; // 甲组|乙组|丙组|丁组
const TOP = 1481; // 已是最高段位
const SERIES = 1482; // 晋级赛：剩余&0&场，再胜&1&场即可晋级
/** The ladder's shelf in the shop. */
const SHELF = [1, 8] as const;
const DOT = 1000 * FUNCTION;
/** Dots of the hub, of its row, and of the entry. */
const DOTS = [371, 368, DOT];
/** The pass that the ladder fills. */
const PASS = 3;
/** Where pages of other features stand, by their tab. */
const boxes: Readonly<Record<number, 'boxKing' | 'boxBoss'>> = { 1: 'boxKing', 3: 'boxBoss' };
const FIND = '寻对手';
const TOLD = '战绩已分享';
const RESTS = '季末歇台';
const LEAVES = 1000;
const COMES = 300;
const RISE = -80;
const DAY_TEXT = '[mo]月[dd]日[hh]时';

const neighbours = neighboursOf<{
  readonly rewardManager?: { openMeByZhanLingType(kind: number): void };
  readonly chatManager?: { sendMsg(line: Partial<stCretChat> & Pick<stCretChat, 'btChatType' | 'szChatMsg'>): void };
  readonly titleManager?: { readonly usedTitle?: number };
}>();

/** A season's climb from tier to tier, against whoever stands near. */
export class KingsRoadManager extends ManagerBase<chaofanduanweiUI> implements PageHost {
  static override readonly FUN_ID = FUNCTION;
  sumInfo: stReturnDuanweiMainUIData | null = null;
  private _noRank = '';
  /** Those of other features, by their tab. */
  private readonly _pages = new Map<number, { readonly page: Page; readonly manager: ManagerBase }>();
  /** The emblem of the last season hasn't been seen off yet. */
  private _isFirst = true;
  /**
   * True while the old emblem fades out. _renderEmblem then leaves the picture alone, so a redraw
   * cannot cut the fade short.
   */
  private _leaves = false;
  /**
   * The callback asks for the main state anew. Each _synced hands it the seconds left until
   * seasonEndTime.
   */
  private readonly _phase = new PhaseEnd(this, () => this.sendOper(emUItype.UI_MAIN));

  constructor() {
    super(chaofanduanweiUI);
  }

  protected override initManager(): void {
    // A claimed prize reports only its new firstPrize and the items, so the rest of the state is
    // carried over from sumInfo. Without a state the items are still shown, but nothing is stored.
    this.follow({
      '31.72': this._synced,
      '31.76': ({ firstPrize, prizes }) => {
        ItemGetPanel.showPanel(prizes);
        if (this.sumInfo) this._synced({ ...this.sumInfo, firstPrize });
      },
      '2.75': this._shared,
      '31.79': (detail) => KRChlgRcdDetailPanel.getMe().showRcdDetail(detail),
      masterLevelChange: this.checkTip,
    });
    // restYBChlgT depends on the VIP level, so a change of it has to redraw the number of matches
    // for sale.
    this.followOpen({ vipLevChange: this._render, '28.29': () => UIStage.getMe().closeWithFree(this) });
    SendMsgTools.addOperMsgHandler('31.72', (_, code, { nParam1 }) => {
      // nParam1 replaces nBuyVal and is not added to it. If 1 was bought before and the answer
      // says 2, restChlgT grows by one.
      if (code === emDuanweiRet.EC_BUY_SUCC && this.sumInfo)
        this._synced({ ...this.sumInfo, nBuyVal: Number(nParam1) });
    });
    KRFindFoePanel.getMe();
    // The id comes from the line that _shared puts into the chat. It opens that player's season
    // only if the ladder itself may be opened.
    GameAction.bind(GameAction.eActionID.sharedSeason, (id) => {
      if (SysRef.funcopenManager.panelCanOpen(FUNCTION)) KRSeasonRstPanel.getMe().showRstOfTar(id);
    });
    GameAction.bind(GameAction.eActionID.ladderTops, () => KRTopPlayerPanel.getMe().openMe());
  }

  // --- Pages of other features
  addPage(page: Page): void {
    const manager = single(page.manager) as ManagerBase;
    // Kept by tab for the labels and dots, and with its manager so that boxFor can find the way
    // back from manager to tab.
    this._pages.set(page.tab, { page, manager });
    TabNav.addCoInfo('tabWuShen', page.tab, manager, boxes[page.tab], manager.beforeOpen, this);
  }

  /**
   * Looks the tab up by its manager. A manager that was not added counts as tab 0, which has no
   * entry in boxes, so the answer is null.
   */
  protected override boxFor(slave: ManagerBase): Sprite | null {
    const [tab = 0] = [...this._pages].find(([, { manager }]) => manager === slave) ?? [];
    return this._ui[boxes[tab]] ?? null;
  }

  get View(): chaofanduanweiUI {
    return this._ui;
  }

  /** Without pages there is nothing to choose from. */
  private _renderTabs(): void {
    const { boxTabs, tabWuShen } = this._ui;
    const tabs = tabWuShen.items;
    for (const tab of tabs) {
      const { page } = this._pages.get(Number(tab.tag)) ?? {};
      // Tab 0, the ladder itself, is shown in any case. Another tab needs an added page and, if
      // that page names a funId, an available feature.
      tab.visible =
        Number(tab.tag) === 0 || (!!page && (!page.funId || SysRef.funcopenManager.sysAvailable(page.funId)));
      if (page) tab.label = page.label;
      const dot = page?.dot;
      if (typeof dot === 'number') RDBinder.bindRD(tab.nodes.dot, dot);
    }
    const shown = tabs.filter(({ visible }) => visible);
    // The shown tabs share the whole strip: three of them on a width of 600 get 200 each.
    for (const tab of shown) tab.width = tabWuShen.width / shown.length;
    tabWuShen.refreshLabel();
    boxTabs.visible = shown.length > 1;
  }

  // --- What the state says
  get levTpl(): KRLevTpl | null {
    return KRLevTpl.query(this.sumInfo?.dwIndex ?? 0);
  }
  get curSeason(): number {
    return this.sumInfo?.seasonIndex ?? 1;
  }
  /** The player's place this season; 0 is none. */
  get rank(): number {
    const { bHadplay = false, nMyRank = 0 } = this.sumInfo ?? {};
    // Before the first match nMyRank is ignored, and a negative one counts as 0 too.
    return bHadplay ? Math.max(0, nMyRank) : 0;
  }
  /** What is missing for the next tier, in words. */
  get aim(): string {
    const { levTpl, sumInfo } = this;
    const next = levTpl && KRLevTpl.query(levTpl.id + 1);
    if (!next || !sumInfo) return '';
    // With totalPoints 300 and dwVal 260 the text asks for 40 more points. At 300 nothing is
    // missing, and it turns to the wins still needed in the promotion series.
    const missing = levTpl.totalPoints - sumInfo.dwVal;
    if (missing > 0) return `再得${missing}分，打晋级赛`;
    return `晋级赛再胜${levTpl.upLevReq[0] - sumInfo.nGradeWins}场，到${next.name}`;
  }
  get restChlgT(): number {
    const { nBuyVal = 0, nMatchVal = 0 } = this.sumInfo ?? {};
    // The day's free matches plus those bought, less those played: 5 free, 1 bought and 5 played
    // leave 1. Without a state it is 0, so nothing offers a match too early.
    return this.sumInfo ? GamePlayTpl.queryValueByID(MATCHES) + nBuyVal - nMatchVal : 0;
  }
  get restYBChlgT(): number {
    const rows = TplTable.getTbl(KRBuyChlgTpl).getFlattenList();
    // The id of the last row whose VIP level is reached is the day's limit: id 3 with 1 bought
    // leaves 2. findLast goes by the order of the table, so the rows have to stand by rising
    // reqVIPLev. With no fitting row the limit is 0, and the result can fall below zero, which
    // _renderMatches cuts off.
    const most = rows.findLast(({ reqVIPLev }) => reqVIPLev <= MyLogicData.VipLev)?.id ?? 0;
    return most - (this.sumInfo?.nBuyVal ?? 0);
  }
  get leftToday(): LeftToday | null {
    return this.sumInfo && { left: this.restChlgT, all: GamePlayTpl.queryValueByID(MATCHES) };
  }

  /** Somebody has told all of their season: the line in the chat leads to it. */
  private _shared({ shareType: btChatType, szName, tarUllonlyId, ...look }: stDuanweiSeasonRecordShare): void {
    const { chatframeid, headframeid, headId, lev: nLev } = look;
    // Compared as text, because an Int64 need not be a plain number and two equal ids could differ
    // under ===.
    const isOwn = `${tarUllonlyId}` === `${MyLogicData.roleOnlyId}`;
    if (isOwn) SendMsgTools.message(TOLD);
    // The line goes out for other players' seasons too, but the title worn here is added only to
    // the player's own. The id inside szChatMsg is what the sharedSeason action later receives.
    neighbours.chatManager?.sendMsg({
      btChatType,
      szName: fromBytes(szName),
      dwSrcOnlyId: tarUllonlyId,
      nLev,
      headId,
      headframeid,
      chatframeid,
      titleid: (isOwn && neighbours.titleManager?.usedTitle) || 0,
      szChatMsg: StrTools.toStr(SHARED, ['', `${tarUllonlyId}`]),
    });
  }

  /**
   * The names stand in one text, divided by bars, so index 1 gives 乙组. An index outside the list
   * gives an empty text.
   */
  getGroupText(index: number): string {
    return StrTools.getLocalText(GROUPS).split('|')[index] ?? '';
  }

  /**
   * Sends and returns at once. What param and tarID mean depends on operType, and they go out as 0
   * where an operation has no use for them.
   */
  sendOper(operType: number, param = 0, tarID: Int64 = 0): void {
    this.sendRpcNotice('31.71', { eType: operType, parm: param, tarUllonlyId: tarID });
  }

  override beforeOpen(): boolean {
    // The field is asked only if the feature may open at all. A true from openByCombating keeps
    // the ladder shut.
    return SysRef.funcopenManager.panelCanOpen(FUNCTION) && !SysRef.krField.openByCombating();
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFriend(this, SysRef.csManager);
    RDBinder.bindRD(_ui.artsSign, DOT);
    // Read before the first _render writes over the label. It is the text for players who have no
    // rank yet.
    this._noRank = _ui.labMyRank.text;
    _ui.tabWuShen.checkWithTag = true;
    const title = _ui.labTitle.text;
    // Pages of others are modes of their own.
    _ui.tabWuShen.on('select', this, (index: number) => {
      // The event gives the position in the strip, while pages are kept by tag, so it has to be
      // translated first. Tab 0 has no page and brings back the title read above.
      const tag = Number(_ui.tabWuShen.items[index]?.tag);
      _ui.labTitle.text = this._pages.get(tag)?.page.label ?? title;
    });
    _ui.boxModel.getComponent(ModelBox).show(modelOf({ look: SexType.myLook }));
    const taps = {
      btnIntro: () => IntroPanel.getMe().showIntro(RULES),
      btnLevIntro: () => IntroPanel.getMe().showIntro(TIER_RULES),
      boxKingReward: () => reach(neighbours.rewardManager)?.openMeByZhanLingType(PASS),
      btnFmt: () => SysRef.cardFormatManager.openID(KR_TEAM),
      btnShop: () => SysRef.shopManager.openByType(...SHELF),
      btnBuyChlgT: () => this.checkBuyChlgT(),
      btnGetLevRwd: () => this.sendOper(emUItype.UI_FIRST_PRIZE),
      btnSeasonRst: () => KRSeasonRstPanel.getMe().showRstOfTar(),
      btnSeasonTop: () => KRTopPlayerPanel.getMe().openMe(),
      // The record, reward and search panels stay shut until a state has come and its tier is
      // known.
      btnChlgRcd: () => this.levTpl && KRChlgRcdPanel.getMe().openMe(),
      btnRwdInfo: () => this.levTpl && KRLevRwdPanel.getMe().openMe(),
      btnFindTarget: () => this.levTpl && KRFindFoePanel.getMe().openMe(),
    };
    // The keys of taps double as names of nodes in the view, so a renamed node has to be renamed
    // there too.
    for (const [name, tap] of Object.entries(taps)) _ui[name as keyof typeof taps].on('click', this, tap);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    // The answer comes later, so the steps below draw what is already known, and _synced draws
    // again when it is there. The tabs are settled before tab 0 is chosen.
    this.sendOper(emUItype.UI_MAIN);
    this._renderTabs();
    this._ui.tabWuShen.selectByTag(0);
    this._render();
  }

  /** Offers one more match, or says that none is for sale. */
  checkBuyChlgT(tipMsg = true): void {
    // The row of the next purchase carries its price: with 1 bought, row 2 is read. A sale needs
    // both that row and room under the VIP limit. With tipMsg false a refusal stays silent.
    const next = TplTable.getTbl(KRBuyChlgTpl).getTplInfo((this.sumInfo?.nBuyVal ?? 0) + 1);
    if (next && this.restYBChlgT > 0) KingsRoadTipBuyManager.getMe().showPnael(next.cost[1]);
    else if (tipMsg) SendMsgTools.messageLocalText(NO_BUY);
  }

  private _synced(info: stReturnDuanweiMainUIData): void {
    // Stored first, because _render, checkTip and the getters all read it from here.
    this.sumInfo = info;
    // The server counts in seconds and setSeason is given milliseconds, while the wait below stays
    // in seconds.
    SysRef.upcomingManager.setSeason(this.FUN_ID, 1000 * info.seasonBeginTime, 1000 * info.seasonEndTime);
    this._render();
    this.checkTip();
    this._phase.await(info.seasonEndTime - MyLogicData.data.srvSysSec);
  }

  /** The last hours of a season are for rest. */
  private get _canFight(): boolean {
    return this.restChlgT > 0 && (this.sumInfo?.seasonEndTime ?? 0) > MyLogicData.data.srvSysSec;
  }

  private _render(): void {
    // States arrive while the screen is shut as well. They are only stored then, and afterOpen
    // draws them.
    if (!this.isOpen) return;
    const { _ui, levTpl, sumInfo } = this;
    if (!sumInfo || !levTpl) return;
    const { bHadplay, dwTmpVal, dwVal, groupIndex, nMyRank, seasonBeginTime, seasonEndTime, seasonIndex } = sumInfo;
    const day = (second: number): string => TimerServer.formatByMiniSec(DAY_TEXT, second * 1000);
    const next = KRLevTpl.query(levTpl.id + 1);
    // dwVal runs on through all tiers, so the total of the tier below is taken off: 260 points
    // after a tier that ends at 200 show as 60. The lowest tier has none below it and takes off 0.
    const points = dwVal - (KRLevTpl.query(levTpl.id - 1)?.totalPoints ?? 0);
    _ui.labSeason.text = StrTools.getLocalText(Texts.SEASON, [seasonIndex]);
    _ui.labSeasonTime.text = `${day(seasonBeginTime)}至${day(seasonEndTime)}`;
    this._renderRest(seasonEndTime);
    _ui.imgGroupName.text = this.getGroupText(groupIndex);
    _ui.labMyRank.text = bHadplay ? `第${nMyRank}名` : this._noRank;
    _ui.labLev.text = levTpl.name;
    this._renderEmblem(sumInfo.nOldMaxId, levTpl);
    _ui.labNextLev.text = next?.name ?? StrTools.getLocalText(TOP);
    _ui.labAim.text = next ? `还差${Math.max(0, levTpl.totalPoints - dwVal)}分` : '';
    // Only the highest tier has no next one. Points beyond its total are then shown as a surplus
    // in place of the bar's goal.
    const isAbove = !next && dwVal > levTpl.totalPoints;
    _ui.boxAimLevInfo.visible = !isAbove;
    _ui.boxMaxLevInfo.visible = isAbove;
    _ui.labMaxLevPoints.text = `${dwVal - levTpl.totalPoints}`;
    _ui.labPoints.text = `${points}/${levTpl.reqPoints}`;
    // Points can go past what the tier asks for, as during a promotion series, so the bar stops at
    // full.
    _ui.prgUpLev.value = Math.min(1, points / levTpl.reqPoints);
    _ui.prgDowLev.value = Math.min(1, dwTmpVal / levTpl.downPoints);
    // A full tier does not rise by itself: with a next tier there, the series takes the place of
    // the bar.
    const isInSeries = next !== null && points >= levTpl.reqPoints;
    const [wins, fights] = levTpl.upLevReq;
    _ui.labUpLevDesc.visible = isInSeries;
    _ui.boxBuffer.visible = _ui.boxNextLev.visible = !isInSeries;
    // The text wants fights left first and wins second, the reverse of upLevReq. For [2, 3] after
    // one fight that was won, it gets 2 fights left and 1 win to go.
    _ui.labUpLevDesc.text = StrTools.getLocalText(SERIES, [fights - sumInfo.nGradePlayNum, wins - sumInfo.nGradeWins]);
    _ui.listSeasonRwd.array = levTpl.seasonRwd;
    this._renderFirst(sumInfo, levTpl);
    this._renderMatches();
  }

  private _renderRest(ends: number): void {
    const { btnBuyChlgT, btnFindTarget } = this._ui;
    const left = ends - MyLogicData.data.srvSysSec;
    btnFindTarget.disabled = btnBuyChlgT.disabled = left <= 0;
    btnFindTarget.label = left > 0 ? FIND : RESTS;
    // Each redraw comes through here, so the earlier timer goes first and at most one waits. It
    // fires when the season ends and draws again, which shuts both buttons without any word from
    // the server.
    timer.clear(this, this._beginRest);
    if (left > 0) timer.once(1000 * left, this, this._beginRest);
  }

  private _beginRest(): void {
    this._render();
    // _canFight turns false with the season's end, so the dots have to be told as well.
    this.checkTip();
  }

  /** The first time, that of the last season goes before the present one comes. */
  private _renderEmblem(oldId: number, now: KRLevTpl): void {
    const { boxLevEff } = this._ui;
    const old = this._isFirst ? KRLevTpl.query(oldId) : null;
    // Dropped on the first drawing, even if oldId names no tier, so the farewell cannot come again
    // on a later opening.
    this._isFirst = false;
    // The present one follows by itself.
    if (this._leaves) return;
    this._showEmblem(old ?? now);
    // Undoes whatever an earlier tween left on the box.
    Object.assign(boxLevEff, { scaleX: 1, scaleY: 1, alpha: 1, pivotY: 0 });
    if (!old) return;
    this._leaves = true;
    Tween.to(boxLevEff, { pivotY: RISE, alpha: 0 }, LEAVES, {
      complete: () => {
        this._leaves = false;
        // The tier is read anew, since a state may have come during the fade. The one from its
        // start serves only if there is none.
        this._showEmblem(this.levTpl ?? now);
        Object.assign(boxLevEff, { scaleX: 0, scaleY: 0, alpha: 1, pivotY: 0 });
        Tween.to(boxLevEff, { scaleX: 1, scaleY: 1 }, COMES, { ease: Ease.backOut });
      },
    });
  }

  private _showEmblem({ icon, name }: KRLevTpl): void {
    this._ui.imgPointIcon.resID = icon;
    this._ui.labPlace.text = name;
  }

  /** The next tier that gives something once. */
  private _renderFirst({ bHadplay, firstPrize }: stReturnDuanweiMainUIData, { id }: KRLevTpl): void {
    const { btnGetLevRwd, imgTipLevRwd, labLevRwdDesc, listLevRwd } = this._ui;
    const tiers = TplTable.getTbl(KRLevTpl).getFlattenList();
    // The first tier above firstPrize that has a reward: after prize 3, with nothing on tier 4,
    // tier 5 is shown. Once no such tier is left, the last claimed one stays, and only then is
    // isGot true.
    const shown = tiers.find((tier) => tier.id > firstPrize && tier.levRwd.length) ?? KRLevTpl.query(firstPrize);
    // Reaching the tier is not enough, the player must also have played this season.
    const isOpen = bHadplay && shown !== null && id >= shown.id;
    const isGot = shown !== null && firstPrize >= shown.id;
    listLevRwd.array = shown?.levRwd ?? [];
    labLevRwdDesc.innerHTML = StrTools.formatHTML(StrTools.getLocalText(REACH, [shown?.name ?? '']));
    btnGetLevRwd.disabled = !isOpen || isGot;
    // The line above says what is missing.
    btnGetLevRwd.visible = isOpen;
    // Not reached, claimed or ready to claim, asked in this order.
    btnGetLevRwd.label = StrTools.getLocalText(!isOpen ? Texts.NOT_REACHED : isGot ? Texts.CLAIMED : Texts.CLAIM);
    imgTipLevRwd.visible = isOpen && !isGot;
  }

  private _renderMatches(): void {
    const { imgTipMatch, labChlgT, labChlgTByYB } = this._ui;
    // Bought matches raise the second number too: 5 free and 1 bought after five fights read 1/6.
    labChlgT.text = `${this.restChlgT}/${GamePlayTpl.queryValueByID(MATCHES) + (this.sumInfo?.nBuyVal ?? 0)}`;
    labChlgTByYB.text = `今日还可购买${Math.max(0, this.restYBChlgT)}次`;
    imgTipMatch.visible = this._canFight;
  }

  checkTip(): void {
    // With no state the tier is 0, so no reward lies between firstPrize and dwIndex and the gift
    // is false.
    const { bHadplay = false, dwIndex = 0, firstPrize = 0 } = this.sumInfo ?? {};
    const gift = TplTable.getTbl(KRLevTpl)
      .getFlattenList()
      .some(({ id, levRwd }) => id > firstPrize && id <= dwIndex && levRwd.length);
    const isOpen = SysRef.funcopenManager.sysAvailable(FUNCTION);
    // Gift and free match are reported apart for every dot, and on each call, false as well as
    // true.
    for (const dot of [...DOTS, RDType.CS_ENTER]) {
      RDBinder.sendTip(this, dot, isOpen && bHadplay && gift);
      RDBinder.invite(this, dot, isOpen && this._canFight);
    }
  }
}
