/*
 * Keeps the lists of stored battles and runs the panel that shows them. Requests go out as "2.70";
 * lists come back in "2.71", battles to replay in "2.72", outcomes of the other requests in "2.73"
 * and today's likes in "2.74". Answers change `_lists` first, and renderPanel then builds the rows
 * anew from it. A replay takes two steps: replay notes where to return and asks, and getResult
 * later shows the battle or its statistics. Lists are also taken in while the panel is closed, so
 * _checkTip can tell of battles to like.
 */
import type { PointerInput } from '#engine';
import { timer } from '#engine';
import {
  CombatStatisticsPanel,
  GamePlayTpl,
  isWanted,
  ManagerBase,
  RDBinder,
  RDType,
  SendMsgTools,
  SysRef,
  TplTable,
} from '#game';
import type { Int64, pbFightRecordOptRet, pbGetFightBriefingCache } from '#netData';
import { vedioUI } from '#views';
import { FightType } from './FightType';
import { MyCollectPanel } from './MyCollectPanel';
import { OperType } from './OperType';
import type { Replay } from './RetReplayCus';
import { recordOf } from './recordOf';
import { bringsBack, returnTo, wayOf } from './returnTargets';
import { ShareOptions } from './ShareOptions';
import type { VideoEntry } from './VideoEntry';
import { VideoLists } from './VideoLists';
import { VideoOperType } from './VideoOperType';
import { VideoResult } from './VideoResult';
import { VideoTpl } from './VideoTpl';
import { fits } from './videoRules';

/** In "2.71", in place of a fight type. */
const COLLECTION = -2;
const COLLECTED = 1406; // 收藏成功
const CANCELLED = 1407; // 已取消收藏
const TOO_EARLY = 1409; // 分享太频繁了，请稍后再试
const SHARE_PAUSE = 608; // 分享录像的间隔秒数
const MAX_LIKES = 63044001; // 每日点赞次数
const MAX_COLLECTED = 63044002; // 录像收藏上限
/** The height of a condition. */
const ROW = 72;
/** Their ground is higher by its rim. */
const RIM = 15;

/** Battles that the server has stored: players watch, like, share and collect them. Other features replay theirs through it. */
export class VideoManager extends ManagerBase<vedioUI> {
  private readonly _lists = new VideoLists();
  private _likeCount = 0;
  /** Where the replay in hand leads back to, and whether it is still to come. */
  private _operType: number = OperType.STATUS;
  /**
   * Lets a reply through while this panel is closed, as when another feature has asked for the
   * replay.
   */
  private _waitRet = false;
  private _share: ShareOptions | null = null;
  /**
   * The time since then is infinite, so the first share is never held up.
   */
  private _lastShare = Number.NEGATIVE_INFINITY;
  /** From a replay: the list is as the player left it. */
  private _isBack = false;

  constructor() {
    super(vedioUI);
  }

  protected override initManager(): void {
    this.follow({
      '2.71': this.updateVideo,
      '2.72': this.getResult,
      '2.73': this.handleRet,
      '2.74': ({ recordindexs }) => this._setLikes(recordindexs),
      '28.29': this._newDay,
      masterVideoLikeChange: ({ finalValue }) => {
        this._likeCount = Number(finalValue);
        this._checkTip();
      },
      // Whether there is anything to like.
      '2.47': () => this._askList(FightType.HOT),
    });
    // The handlers for these messages in the list above change data without drawing, so an open
    // panel needs a redraw of its own.
    this.followOpen({ '2.74': this.renderPanel, '28.29': this.renderPanel, masterVideoLikeChange: this.renderPanel });
  }

  protected override initPanel(): void {
    const { _ui } = this;
    this._share = new ShareOptions(_ui);
    // Sorting works in place, so a copy is sorted and the table keeps its order.
    _ui.listTab.array = [...TplTable.getTbl(VideoTpl).getAll()].sort((a, b) => a.index - b.index);
    _ui.listTab.onRender(this, (tab, i) => tab.render(i === _ui.listTab.selectedIndex));
    _ui.listTab.on('select', this, this._openTab);
    _ui.listCon.on('select', this, this.renderPanel);
    _ui.boxCon.on('click', this, () => this._showConditions(false));
  }

  protected override afterOpen(): void {
    const { listTab } = this._ui;
    // At the first opening no tab is chosen yet; the change of index raises `select`, which runs
    // _openTab. Later openings keep the tab and must ask for its list themselves, except after a
    // replay, when the rows and the condition stay.
    if (listTab.selectedIndex < 0) listTab.selectedIndex = 0;
    else if (this._isBack) this.renderPanel();
    else this._openTab();
    this._isBack = false;
  }

  /**
   * The pause is checked before the click reaches ShareOptions, because a channel button sends its
   * request at once there.
   */
  protected override mouse_click({ target }: PointerInput): void {
    const record = recordOf(target);
    if (record && target.name === 'btnShare') this.showShare(record);
    else if (record) this.operate(target.name, record);
    else if (target === this._ui.btnChoose) this._showConditions(true);
    else if (target === this._ui.btnCollect) MyCollectPanel.getMe().showMe(this._collection);
    else if (target.name.startsWith('btnjob') && this._hasJustShared) SendMsgTools.messageLocalText(TOO_EARLY);
    else this._share?.click(target.name);
  }

  // --- What players do with a battle
  /** Follows a button of a cell, here and in the collection. */
  operate(button: string, record: VideoEntry): void {
    // Likes and collecting are checked here first, so a request that is bound to fail shows its
    // message without asking the server. Names not listed do nothing.
    const { fightindex, resulttype } = record;
    if (button === 'btnReplay') this.replay(resulttype, fightindex, OperType.VIDEO);
    else if (button === 'btnStatus') this.replay(resulttype, fightindex, OperType.STATUS);
    else if (button === 'btnLike') this._ask(VideoOperType.REQ_LIKE, record, this._likeFault(record));
    else if (button === 'btnCollect') this._ask(VideoOperType.REQ_COLLECT, record, this._collectFault(record));
    else if (button === 'btnCancel') this._ask(VideoOperType.REQ_CANCEL, record);
  }

  showShare(record: VideoEntry): void {
    this._share?.showShare(record);
  }

  /** Whether likes are left today. */
  canLike(): boolean {
    // With a limit of 10, a count of 9 still leaves a like and a count of 10 does not.
    return this._likeCount < GamePlayTpl.queryValueByID(MAX_LIKES);
  }

  private _setLikes(indexes: readonly Int64[]): void {
    this._lists.setLikes(indexes);
    this._checkTip();
  }

  /** There are likes again, and perhaps other battles to like. */
  private _newDay(): void {
    // The number of likes spent is not reset here; it follows masterVideoLikeChange.
    this._setLikes([]);
    this._askList(FightType.HOT);
  }

  private _checkTip(): void {
    // Depends on the like count, the liked battles and the hot list, so it has to run after a
    // change to one of them.
    RDBinder.invite(this, RDType.VIDEO, this.canLike() && this._lists.asksForLikes);
  }

  private get _hasJustShared(): boolean {
    // The pause is set in seconds and the timer runs in milliseconds: a pause of 30 holds for
    // 30000.
    return timer.now - this._lastShare < 1000 * GamePlayTpl.queryValueByID(SHARE_PAUSE);
  }

  private _likeFault({ hasLike }: VideoEntry): number {
    if (hasLike) return VideoResult.LIKED;
    return this.canLike() ? 0 : VideoResult.NO_LIKES;
  }

  private _collectFault({ fightindex }: VideoEntry): number {
    if (this._lists.isCollected(fightindex)) return VideoResult.COLLECTED;
    return this._lists.collected < GamePlayTpl.queryValueByID(MAX_COLLECTED) ? 0 : VideoResult.FULL;
  }

  /**
   * A `fault` of 0 means that nothing stands in the way. Another value is shown as if the server
   * had answered with it, and nothing is sent.
   */
  private _ask(opttype: number, { fightindex: recordindex, resulttype: fightresulttype }: VideoEntry, fault = 0): void {
    if (fault) SendMsgTools.msgByOper('2.73', fault);
    else this.sendRpcNotice('2.70', { opttype, fightresulttype, recordindex });
  }

  // --- Replays, also for other features
  /** `operType` says which screen comes back afterwards; 0 only shows the statistics. */
  replay(fightresulttype: number, recordindex: Int64, operType: number): void {
    // getResult reads this when the reply comes, so a second call before then decides where the
    // first reply leads as well.
    this._operType = operType;
    this._waitRet = true;
    this.sendRpcNotice('2.70', { opttype: VideoOperType.REQ_REPLAY, fightresulttype, recordindex });
  }

  getResult({ errcode, fightrecord, forcereplay, recordindex }: Replay): void {
    // With the panel closed, a battle that nobody waits for is dropped, unless the server forces
    // it.
    if (!this.isOpen && !this._waitRet && !forcereplay) return;
    // Cleared before the error is looked at, so a failed reply ends the wait too.
    this._waitRet = false;
    if (errcode || !fightrecord) return;
    const { _operType } = this;
    // A forced replay comes first: it ignores the noted `_operType` and is not counted.
    if (forcereplay) SysRef.combatChlgManager.handleChlgCombat(fightrecord, true);
    else if (_operType === OperType.STATUS) {
      const panel = CombatStatisticsPanel.getMe();
      if (isWanted('2.70', panel)) panel.showStatistics(fightrecord);
    } else if (isWanted('2.70')) {
      // The number of replays goes up just for those started from a cell, not for other features
      // or statistics.
      if (_operType === OperType.VIDEO) this._lists.count(recordindex, 'replaycount');
      SysRef.combatChlgManager.handleChlgCombat(fightrecord, ...wayOf(_operType));
    }
  }

  /** The battle is over: brings back the screen that it was opened from. */
  handleVideo(operType: number): void {
    returnTo(operType);
  }

  bringsBack(operType: number): boolean {
    return bringsBack(operType);
  }

  /** Opens as the player has left it for a replay. */
  comeBack(): void {
    this._isBack = true;
    this.openMe();
  }

  // --- Lists
  updateVideo({ fightresulttype, infos }: pbGetFightBriefingCache): void {
    // The collection belongs to no tab, so it must not reach the check of the open tab below.
    if (fightresulttype === COLLECTION) {
      this._lists.setCollection(infos);
      return;
    }
    // The hot list is kept apart as well, since it decides about the tip whichever tab is open. It
    // then goes on like the other lists.
    if (fightresulttype === FightType.HOT) {
      this._lists.setHot(infos);
      this._checkTip();
    }
    // The player may have gone on to another tab.
    if ((this._tab?.type ?? fightresulttype) !== fightresulttype) return;
    // Before the first opening `_tab` is null, and the list's own type stands in for it, so the
    // list is accepted.
    this._lists.setVideo(fightresulttype, infos);
    if (!this.isOpen) return;
    const { listCon } = this._ui;
    // A new list starts at its first condition. If that one is chosen already, no `select` would
    // follow, so the panel is drawn directly; otherwise the change of index draws it.
    if (listCon.selectedIndex === 0) this.renderPanel();
    else listCon.selectedIndex = 0;
  }

  private handleRet({ errcode, opttype, recordindex }: pbFightRecordOptRet): void {
    if (errcode) {
      // Otherwise a later "2.72" that nobody asked for would still open over a closed panel.
      if (opttype === VideoOperType.REQ_REPLAY) this._waitRet = false;
      SendMsgTools.msgByOper('2.73', errcode);
      return;
    }
    if (opttype === VideoOperType.REQ_SHARE) {
      // The pause runs from the server's consent, not from the click, so a refused share costs no
      // waiting.
      this._lastShare = timer.now;
      this._lists.count(recordindex, 'sharecount');
    } else if (opttype === VideoOperType.REQ_LIKE) this._lists.count(recordindex, 'thumbupcount');
    else if (opttype === VideoOperType.REQ_COLLECT) {
      this._lists.collect(recordindex);
      SendMsgTools.messageLocalText(COLLECTED);
    } else if (opttype === VideoOperType.REQ_CANCEL) {
      this._lists.cancel(recordindex);
      SendMsgTools.messageLocalText(CANCELLED);
    }
    if (this.isOpen) this.renderPanel();
  }

  private get _collection(): VideoEntry[] {
    return this._lists.collectEntries(this.canLike());
  }

  // --- The panel
  private renderPanel(): void {
    const { imgNothing, labCon, listCon, listVideo } = this._ui;
    const condition = listCon.array[listCon.selectedIndex];
    labCon.text = condition?.desc ?? '';
    // Without a condition "0" is used, which stands for all.
    listVideo.array = this._lists.videoEntries(this.canLike()).filter((record) => fits(record, condition?.con ?? '0'));
    imgNothing.visible = !listVideo.array.length;
    // The collection is drawn along with this panel, as likes and cancelling change its rows too.
    if (MyCollectPanel.getMe().isOpen) MyCollectPanel.getMe().showMe(this._collection, true);
  }

  /** Null before the list was ever open. */
  private get _tab(): VideoTpl | null {
    const tabs = this.uiLoader?.view?.listTab;
    // While no tab is chosen the index is below 0 and finds nothing in the array, hence the
    // fallback.
    return tabs?.array[tabs.selectedIndex] ?? null;
  }

  private _openTab(): void {
    const { _tab: tab } = this;
    if (!tab) return;
    const { con, type } = tab;
    this._ui.listTab.refresh();
    this._share?.clear();
    // Takes the former tab's battles away until the answer comes, and sets the type by which
    // videoEntries decides on tips. Reopening the same tab keeps its rows meanwhile.
    if (type !== this._lists.type) this._lists.setVideo(type, []);
    this.setCon(type, con);
    this._askList(type);
  }

  private _askList(fightresulttype: number): void {
    this.sendRpcNotice('2.70', { opttype: VideoOperType.REQ_INFO, fightresulttype });
  }

  /** The conditions of a tab; the first one holds. */
  private setCon(type: number, con: string): void {
    const { imgCon, listCon } = this._ui;
    // "0|10_20|50" gives three conditions: the list becomes 3 * 72 = 216 high and its ground 231.
    // An empty text gives the single condition "0".
    const conditions = (con || '0').split('|');
    const last = conditions.length - 1;
    listCon.array = conditions.map((con, i) => ({
      con,
      desc: VideoOperType.getDesc(type, con, true),
      isLast: i === last,
    }));
    listCon.height = conditions.length * ROW;
    imgCon.height = listCon.height + RIM;
    listCon.selectedIndex = 0;
    this._showConditions(false);
    // The index may have been 0 before, and then no `select` draws the panel.
    this.renderPanel();
  }

  private _showConditions(visible: boolean): void {
    this._ui.boxCon.visible = visible;
  }
}
