/*
 * Runs a panel with two tabs: one for the daily share and its invitations, one for tasks whose
 * progress the host counts. What was shared and claimed comes with 2.203 into _backInfo; the
 * counts come from the host into _counts, once the privacy question and the permission are
 * settled. Both meet in _render, which also keeps the tip up to date. A visit to the host's pages
 * is remembered in _isFromHere, so that the return to the game can fetch the counts again. The
 * host answers through callbacks, and the player may have changed tabs by then.
 */
import { stage } from '#engine';
import { afterTables, EventBridge, ManagerBase, RDBinder, RDType, SendMsgTools, StrTools, SysRef, Texts } from '#game';
import type { pbWeiChatCircleSync } from '#netData';
import type { ShareCard } from '#src/pf/GameSide';
import { PfApi } from '#src/pf/PfApi';
import { youxiquanUI } from '#views';
import { ClubAsk } from './ClubAsk';
import { FenXiangTuPianTpl } from './FenXiangTuPianTpl';
import type { ClubTask } from './GameClubCell';
import { GameClubTpl } from './GameClubTpl';
import { invitationPerks } from './ShareRwdCell';

const FUNCTION = 213;
const Tab = { SHARE: 0, CLUB: 1 } as const;
const TO_SHARE = 2369; // 分享
const TO_CLUB = 2370; // 进入游戏圈
const OLD_HOST = 2367; // 平台版本过低，请更新后再试
const NOT_ALLOWED = 2371; // 需要授权后才能查看游戏圈任务

/** How often the host has seen the player do something. */
interface ClubCount {
  readonly dataType?: { readonly type?: number };
  readonly value?: number;
}

/** Rewards for sharing the game once a day, and for what players do in the host's pages about it. */
export class GameClubManager extends ManagerBase<youxiquanUI> {
  /** The player lets the game read what the host counts. */
  isGetGameClubDataPrivacy = false;
  /**
   * While true, the counts are fetched even if the setting doesn't say yes. The first answer to a
   * fetch or an explicit refusal makes it false; from then on a lacking permission leads to the
   * host's settings.
   */
  firstGetGameClubData = true;
  /**
   * Null until 2.203 or a new day fills it; until then nothing counts as shared or claimed.
   */
  private _backInfo: pbWeiChatCircleSync | null = null;
  private _counts: readonly ClubCount[] = [];
  /** The player has left the game through this panel. */
  private _isFromHere = false;

  constructor() {
    super(youxiquanUI);
  }

  protected override initManager(): void {
    SysRef.funcopenManager.registerFunOpenListener(FUNCTION, () => this._checkTip());
    EventBridge.getMe().on('sceneChange', this, this.onShowCall);
    this.follow({
      '2.203': (state) => {
        this._backInfo = state;
        SysRef.sendCall('perksChanged', null);
        if (this.isOffered) this._render();
      },
      '2.204': ({ ret }) => (ret ? SendMsgTools.msgByOper('2.204', ret) : this._render()),
      '28.29': this._newDay,
      '2.47': afterTables(this._offerInMenu),
    });
    this.followOpen({ perksChanged: this._render });
  }

  private _offerInMenu(): void {
    const card = this.shareCard();
    if (card) PfApi.tell((channel) => channel.offerInMenu(card));
  }

  /** Only some hosts have such pages. */
  get isOffered(): boolean {
    const { showGameClub, wxApp } = PfApi.getMe();
    return wxApp && showGameClub;
  }
  get dayshare(): boolean {
    return this._backInfo?.dayshare ?? false;
  }
  get dataTypes(): readonly object[] {
    return this.isOffered ? GameClubTpl.dateTypeList : [];
  }
  shareCard(): ShareCard | null {
    return FenXiangTuPianTpl.randomFenXiangTuPianTpl();
  }

  /** Calls others to a beast. */
  beastCard(beast: string, picture: number): ShareCard | null {
    const card = FenXiangTuPianTpl.bossCaveShare(picture);
    // The name goes into a new object, so the table's row keeps its [0] for the next beast. A
    // missing card is passed on as null.
    return card && { ...card, title: card.title.replace('[0]', beast) };
  }

  /** It has an entry of its own. */
  get sidebarTask(): GameClubTpl | null {
    return GameClubTpl.queryByTaskType(GameClubTpl.TASK_TYPE.SiderBar)[0] ?? null;
  }

  showMe(): void {
    this.openMe();
  }
  override beforeOpen(): boolean {
    return this.isOffered && SysRef.funcopenManager.panelCanOpen(FUNCTION, true);
  }

  /** Its reward was claimed in the present period. */
  dayshareIsComplete(taskId: number): boolean {
    return this._backInfo?.taskids.includes(taskId) ?? false;
  }

  // --- The panel
  protected override initPanel(): void {
    const { _ui } = this;
    _ui.tabType.on('select', this, () => this._tabChanged());
    _ui.btnOper.on('click', this, this._act);
  }

  protected override afterOpen(): void {
    this._tabChanged();
  }
  protected override afterClose(): void {
    // The host's button doesn't belong to the panel and wouldn't vanish with it.
    PfApi.getMe().destroyGameClubButton();
  }

  private get _tab(): number {
    return this._ui.tabType.selectedIndex;
  }
  /** Hosts may take long to answer: who has gone elsewhere meanwhile is asked nothing. */
  private get _showsClub(): boolean {
    return this.isOpen && this._tab === Tab.CLUB;
  }
  private _showTab(tab: number): void {
    if (!this.isOpen) return;
    this._ui.tabType.selectedIndex = tab;
    this._tabChanged();
  }

  private _tabChanged(): void {
    const { boxClub, boxShare } = this._ui;
    boxShare.visible = this._tab === Tab.SHARE;
    boxClub.visible = !boxShare.visible;
    if (this._tab === Tab.CLUB && !PfApi.getMe().isEnoughLowestSDKVersion) {
      SendMsgTools.messageLocalText(OLD_HOST);
      this._showTab(Tab.SHARE);
      // _showTab has already run this method for the share tab, so the pass for the club tab must
      // end here, before it asks the host for anything.
      return;
    }
    if (this._tab === Tab.CLUB) this._complete(false);
    this._render();
  }

  private _render(): void {
    // The tip comes before the check for an open panel, because it must also follow the server's
    // messages while the panel is closed.
    this._checkTip();
    if (!this.isOpen) return;
    const { btnOper, listInvite, listRwd, listTask, shareTip } = this._ui;
    const { getLocalText } = StrTools;
    const [share] = GameClubTpl.queryByTaskType(GameClubTpl.TASK_TYPE.Share);
    const isGot = !!share && this.dayshareIsComplete(share.id);
    if (this._tab === Tab.SHARE) {
      // On this tab the host's button would catch the taps meant for sharing or claiming.
      PfApi.getMe().destroyGameClubButton();
      listRwd.array = share?.awardArr ?? [];
      listInvite.array = invitationPerks();
      // The label runs through three states: to share, to claim once the day's share is known, and
      // claimed. The last one also disables the button below.
      btnOper.label = getLocalText(isGot ? Texts.CLAIMED : this.dayshare ? Texts.CLAIM : TO_SHARE);
    } else {
      this._createGameClubButton();
      listTask.array = this._tasks;
      btnOper.label = getLocalText(TO_CLUB);
    }
    btnOper.disabled = this._tab === Tab.SHARE && isGot;
    shareTip.visible = this._tab === Tab.SHARE && this.dayshare && !isGot;
  }

  private get _tasks(): ClubTask[] {
    return GameClubTpl.queryByTaskType(GameClubTpl.TASK_TYPE.isFromWx).map((tpl) => {
      const taskNum = this.getTaskNum(tpl);
      // A count of 3 for a condition of 3 can be claimed. After the claim both flags are true, and
      // the row looks at rwdGot first.
      return { tpl, taskNum, rwdCanGet: taskNum >= tpl.condition, rwdGot: this.dayshareIsComplete(tpl.id) };
    });
  }

  getTaskNum({ apiType, condition, id, taskType }: GameClubTpl): number {
    // A claimed task shows as full, such as 3 of 3, even when the host's counts haven't been
    // fetched or the permission is gone.
    if (this.dayshareIsComplete(id)) return condition;
    if (taskType === GameClubTpl.TASK_TYPE.Share) return this.dayshare ? 1 : 0;
    // Without the permission the counts fetched earlier are ignored and the task stands at 0, as
    // does one whose apiType is 0.
    if (!this.isGetGameClubDataPrivacy || !apiType) return 0;
    return this._counts.find(({ dataType }) => dataType?.type === apiType)?.value ?? 0;
  }

  /** The host's button lies over ours: only a tap on that leads there. */
  private _createGameClubButton(): void {
    const pf = PfApi.getMe();
    // Each drawing of the club tab comes through here, so a button that already exists is kept.
    if (pf.gameClubButton || !this.isOffered) return;
    const { btnOper } = this._ui;
    const { x, y } = btnOper.localToGlobal(0, 0);
    // The host measures in units of the page, not of the stage: at a clientScale of 2, a button
    // 200 wide and 60 high is passed as 100 by 30.
    const onPage = (units: number): number => units / stage.clientScale;
    const [left, top, width, height] = [x, y, btnOper.width, btnOper.height].map(onPage);
    pf.initGameClubButton({ left, top, width, height });
  }

  /** Where the way to the tasks is. */
  pointOut(): void {
    SendMsgTools.message(`点「${StrTools.getLocalText(TO_CLUB)}」去做任务`);
  }

  private _act(): void {
    this._isFromHere = true;
    if (this._tab === Tab.CLUB) return;
    const [share] = GameClubTpl.queryByTaskType(GameClubTpl.TASK_TYPE.Share);
    if (!share) return;
    if (this.dayshare && !this.dayshareIsComplete(share.id))
      this.sendRpcNotice('2.204', { operate: ClubAsk.CLAIM, taskid: share.id });
    else {
      // Sharing also leaves the game, but the return from it shall not count as one from the
      // club's pages.
      this._isFromHere = false;
      // The day's first share goes through earned, together with the request that reports it. Once
      // dayshare is set there is nothing left to report, and the host shares alone.
      if (this.dayshare) PfApi.getMe().shareGame(this.shareCard());
      else SysRef.earned.share(this.shareCard(), '2.204', { operate: ClubAsk.SHARED });
    }
  }

  /** The player is back in the game. */
  onShowCall(): void {
    if (!this._isFromHere || !this.isOffered) return;
    // Cleared before asking, so one visit leads to one fetch; the permission check may set it
    // again for the next return.
    this._isFromHere = false;
    if (this._showsClub) this._complete(true);
  }

  private _newDay(): void {
    if (this.isOffered) {
      // The order of the parts matters: the empty taskids is a default that known ones replace,
      // while dayshare comes last and is false in any case. Claimed ids stay until the next 2.203
      // replaces them.
      this._backInfo = { taskids: [], ...this._backInfo, dayshare: false };
      this.isGetGameClubDataPrivacy = false;
    }
    this.closeMe();
  }

  // --- What the host counts: it asks the player first whether the game may know.
  private _complete(isBack: boolean): void {
    const pf = PfApi.getMe();
    const refused = (): void => {
      if (!this._showsClub) return;
      SendMsgTools.messageLocalText(NOT_ALLOWED);
      this._showTab(Tab.SHARE);
    };
    const go = () =>
      this._checkPermission((has) =>
        has || this.firstGetGameClubData ? this._fetch(isBack) : this._openPermission(isBack),
      );
    // A code other than 0 is taken as a refusal. If no authorization is needed, the permission is
    // checked at once; otherwise the question is put to the player, provided the club tab still
    // shows.
    pf.getPrivacySetting(({ code, data }) => {
      if (code) refused();
      else if (!data?.needAuthorization) go();
      else if (this._showsClub) pf.requirePrivacyAuthorize((answer) => (answer.code ? refused() : go()));
    });
  }

  private _checkPermission(answer: (has: boolean) => void): void {
    PfApi.getMe().getSetting(({ data }) => {
      // The host's button doesn't tell when it leads away, so the next return counts as one from here.
      if (data?.successInfo) this._isFromHere = true;
      const allowed = data?.successInfo?.authSetting?.['scope.gameClubData'];
      // A scope that was never decided is undefined, not false, and so leaves the first fetch
      // open.
      if (allowed === false) this.firstGetGameClubData = false;
      this.isGetGameClubDataPrivacy = allowed === true;
      answer(this.isGetGameClubDataPrivacy);
    });
  }

  private _fetch(isBack: boolean): void {
    const pf = PfApi.getMe();
    pf.getGameClubData(({ code, data }) => {
      // Read before the flag is cleared, since the failure branch below still needs to know
      // whether this was the first try.
      const isFirst = this.firstGetGameClubData;
      this.firstGetGameClubData = false;
      if (code === 0 && data) {
        this._counts = (data as { dataList?: readonly ClubCount[] }).dataList ?? [];
        pf.gameClubActiveSend(data);
        this._render();
        return;
      }
      // A first failure goes back to the share tab without a word; a later one goes on to the
      // settings, unless the player has just come back.
      if (isFirst) this._showTab(Tab.SHARE);
      else this._openPermission(isBack);
    });
  }

  private _openPermission(isBack: boolean): void {
    if (!this._showsClub) return;
    // Without this stop, a player who returns without granting it would be sent to the settings
    // again and again.
    if (isBack) {
      this._showTab(Tab.SHARE);
      return;
    }
    PfApi.getMe().navigateToSetting('打开游戏圈数据权限', ({ code }) => {
      // Back from there, it is asked again.
      this._isFromHere = code === 0 && this._showsClub;
      if (code) this._showTab(Tab.SHARE);
    });
  }

  private _checkTip(): void {
    const [share] = GameClubTpl.queryByTaskType(GameClubTpl.TASK_TYPE.Share);
    // It lights up between the day's share and the claim of its reward, and goes out with either a
    // new day or the claim.
    const waits = !!share && this.isOffered && this.dayshare && !this.dayshareIsComplete(share.id);
    RDBinder.sendTip(this, RDType.GAME_CLUB, waits && SysRef.funcopenManager.sysAvailable(FUNCTION));
  }
}
