import {
  afterTables,
  GameAction,
  ManagerBase,
  MessageBox,
  MyLogicData,
  RDBinder,
  SendMsgTools,
  StrTools,
  SysRef,
  UIStage,
} from '#game';
import type { Int64, pbAssistanceData, stAssistanceJoinClanSync, stCretChat, stNoticeRecord } from '#netData';
import { talkUI } from '#views';
import { ChatAssist } from './ChatAssist';
import { ChatAssistance } from './ChatAssistance';
import { ChatBriefBox } from './ChatBriefBox';
import { ChatInput, rulesOf } from './ChatInput';
import type { ChatLine } from './ChatLine';
import { readLine } from './ChatLine';
import type { ChatPartner } from './ChatPartners';
import { ChatScroll } from './ChatScroll';
import type { Look } from './ChatStore';
import { ChatStore, isSameLook } from './ChatStore';
import { ChatType, isSystem } from './ChatType';
import { NoticeDef } from './NoticeDef';
import { neighbours } from './neighbours';
import { OwnRequest } from './OwnRequest';
import { PrivateTalks } from './PrivateTalks';
import { UnreadChannels } from './UnreadChannels';

declare module '#game' {
  interface LocalNotices {
    /** A line that the client writes by itself; its text is markup. */
    addNotice2Chat: { readonly notice: Partial<stCretChat> & Pick<stCretChat, 'btChatType' | 'szChatMsg'> };
    /** All whom the player has blocked. */
    friendBlockListUpdate: readonly { readonly dwOnlyId: Int64 }[];
  }
}

const { CITY, COUNTRY_WAR, CS, GUILD, PRIVATE, SYS_BOX, SYS_BOX_2, WORLD } = ChatType;
/** The channel of each tab. */
const TABS: readonly number[] = [SYS_BOX, WORLD, CITY, PRIVATE, GUILD, CS, COUNTRY_WAR];
/** Those whose tabs stand before the private one. */
const FIRST: readonly number[] = TABS.slice(0, TABS.indexOf(PRIVATE));
const CS_LEVEL = 1330; // 达到&0&级后才能在跨泽频道发言
const CS_VIP = 1331; // 达到VIP&0&后才能在跨泽频道发言
const NO_GUILD = 1505; // 你还没有加入宗门，是否前往看看？
const VIDEO_SHARED = 1494; // 录像已分享
const NEST_SHARED = 1496; // 妖兽巢信息已分享
/** Red dot: somebody speaks to the player. */
const NEWS = 9;
/** Red dot: a request for help is due. */
const ASSISTANCE = 1070000;
/** Where a replay leads back to. */
const FROM_CHAT = 2;
/** Height of the player's own request. */
const REQUEST = 108;

/** What is said on all channels, and the panel to read and answer it. */
export class ChatManager extends ManagerBase<talkUI> {
  /** Lines that are kept of a channel. */
  static readonly maxMsgNum = 100;
  private readonly _store = new ChatStore(ChatManager.maxMsgNum);
  private readonly _talks = new PrivateTalks(this._store, () => this._tellNews());
  private readonly _unread = new UnreadChannels();
  private readonly _assistance = new ChatAssistance();
  /** How players have looked last. */
  private readonly _looks = new Map<string, { readonly look: Look; readonly time: number }>();
  private _channel = -1;
  /** What the next opening shows; else whatever is most urgent. */
  private _next: number | null = null;
  /** The lines in the city. */
  private _brief: ChatBriefBox | null = null;
  /** These come with the panel. */
  private _input: ChatInput | null = null;
  private _lines: ChatScroll | null = null;
  private _request: OwnRequest | null = null;

  constructor() {
    super(talkUI);
  }

  protected override initManager(): void {
    this.follow({
      '2.9': this._received,
      '2.47': () => this._input?.cameBack(),
      mainLoadingOk: this._showLatest,
      '2.28': afterTables(this._announced),
      '2.76': ({ infos }) => {
        for (const line of infos) {
          if (isOwn(line)) this._input?.heard(line);
          this._addOnce(readLine(line));
        }
      },
      '2.146': ({ blockplayeronlyid }) => {
        this._store.ban(blockplayeronlyid);
        this._blocked();
      },
      '6.1': this._leftGuild,
      '6.152': ({ data }) => this._requested(data),
      '6.153': this._joined,
      '26.5': ({ szMsg }) => this._add(newsOf(SYS_BOX, StrTools.formatHTML(szMsg))),
      addNotice2Chat: ({ notice }) =>
        this._add({
          ...newsOf(notice.btChatType, ''),
          ...notice,
          szChatMsg: notice.szChatMsg.replace('#15d334', '#489e0b'),
        }),
      friendBlockListUpdate: (players) => {
        this._store.block(players.map(({ dwOnlyId }) => dwOnlyId));
        this._blocked();
      },
      masterLevelChange: () => this._input?.refreshInput(),
    });
    SendMsgTools.addOperMsgHandler('2.9', (_, code) => this.handleChat(code));
    const { guildTalk, sharedHeroes, sharedVideo } = GameAction.eActionID;
    GameAction.bind(guildTalk, () => {
      if (!this._mayRead(GUILD)) {
        this._refuse(GUILD);
        return;
      }
      this._next = GUILD;
      this.openMe();
    });
    GameAction.bind(sharedHeroes, (playerId) => SysRef.othersManager.reqTargetInfo(playerId));
    GameAction.bind(sharedVideo, (video) => {
      const [index, type] = video.split('_');
      neighbours.videoManager?.replay(Number(type), index, FROM_CHAT);
    });
  }

  // --- For others
  /** Somebody whom the player wants to talk to. */
  openWith(partner: Omit<ChatPartner, 'unread'>): void {
    this._talks.add(partner);
    this._talks.choose(partner.dwOnlyId);
    this._next = PRIVATE;
    this.openMe();
  }

  isBlocked(playerId: Int64): boolean {
    return this._store.isBlocked(playerId);
  }

  /** The portrait of whoever stands in a line or a list; 0 when it isn't known. */
  getHead({ dwOnlyId, dwSrcOnlyId }: { readonly dwOnlyId?: Int64; readonly dwSrcOnlyId?: Int64 }): number {
    const isOwn = [dwOnlyId, dwSrcOnlyId].some((id) => `${id}` === `${MyLogicData.roleOnlyId}`);
    return isOwn
      ? (MyLogicData.role.feature.head ?? 0)
      : (this._looks.get(`${dwOnlyId ?? dwSrcOnlyId}`)?.look.headId ?? 0);
  }

  get pmTargets(): readonly ChatPartner[] {
    return this._talks.partners;
  }

  checkAddPMTarget(partner: Omit<ChatPartner, 'unread'>): void {
    this._talks.add(partner);
  }

  checkDelPMTarget(playerId: Int64): void {
    this._talks.remove(playerId);
    this._tellNews();
  }

  /** A whole line that another feature has written. */
  sendMsg(line: Partial<stCretChat> & Pick<stCretChat, 'btChatType' | 'szChatMsg'>): void {
    this._add({ ...newsOf(line.btChatType, ''), ...line, szChatMsg: StrTools.formatHTML(line.szChatMsg) });
  }

  /** How often the player may still help others of the guild. */
  get _canAssistTimes(): number {
    return this._assistance.canAssistTimes;
  }

  // --- The panel
  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    this._input = new ChatInput(_ui, () => this._talks.partner);
    this._lines = new ChatScroll(_ui.boxMsg, _ui.imgGo2Latest);
    this._talks.bind(_ui);
    this._request = new OwnRequest(_ui, this._assistance);
    RDBinder.bindRD(_ui.imgTipAssist, ASSISTANCE);
    _ui.tabType.on('select', this, this._selectTab);
    _ui.btnShare.on('click', this, () => this._input?.shareHeroes());
    _ui.btnFriend.on('click', this, () => neighbours.friendManager?.openByTab(0));
  }

  protected override afterOpen(): void {
    this._switchTo(this._next !== null && this._mayRead(this._next) ? this._next : this._mostUrgent);
    this._next = null;
  }

  protected override afterClose(): void {
    this._unread.see(this._channel);
    // What is said from now on isn't seen, wherever the panel opens next.
    this._channel = -1;
    this._talks.hide();
  }

  private get _mostUrgent(): number {
    const marked = this._hasHelp ? GUILD : this._unread.first((channel) => this._mayRead(channel));
    const goesFirst = marked !== null && FIRST.includes(marked);
    return this._talks.unread && !goesFirst ? PRIVATE : (marked ?? WORLD);
  }

  private _selectTab(index: number): void {
    const channel = TABS[index];
    if (channel === undefined || channel === this._channel) return;
    const mayRead = this._mayRead(channel);
    if (!mayRead) this._refuse(channel);
    this._switchTo(mayRead ? channel : WORLD);
  }

  private _mayRead(channel: number): boolean {
    if (channel === GUILD) return !!neighbours.myClanData?.ClanName;
    const { reqLev = 0, reqVip = 0 } = (channel === CS && rulesOf(CS)) || {};
    return MyLogicData.getLevel() >= reqLev && MyLogicData.VipLev >= reqVip;
  }

  /** Tells what keeps the player out. */
  private _refuse(channel: number): void {
    const { reqLev = 0, reqVip = 0 } = rulesOf(channel) ?? {};
    if (channel === GUILD) MessageBox.showMsg(StrTools.getLocalText(NO_GUILD), () => GameAction.open(1));
    else if (MyLogicData.getLevel() < reqLev) SendMsgTools.messageLocalText(CS_LEVEL, [reqLev]);
    else SendMsgTools.messageLocalText(CS_VIP, [reqVip]);
  }

  private _switchTo(channel: number): void {
    const { _ui } = this;
    this._unread.see(this._channel);
    this._channel = channel;
    this._unread.see(channel);
    _ui.tabType.selectedIndex = TABS.indexOf(channel);
    this._input?.refreshInput(channel);
    const hasRequest = channel === GUILD && this.noShield;
    _ui.box_assist.visible = hasRequest;
    _ui.pMsg.top = hasRequest ? REQUEST : 0;
    _ui.pMsg.visible = channel !== PRIVATE;
    if (hasRequest) this._request?.render();
    if (channel === PRIVATE) this._talks.show();
    else {
      this._talks.hide();
      this._lines?.show(this._shownLines);
    }
    this._tellNews();
  }

  private get _shownLines(): readonly ChatLine[] {
    const lines = this._store.getMsgOfType(this._channel, this._assistance.assistNum);
    return this._channel === SYS_BOX ? [...lines, ...this._store.getMsgOfType(SYS_BOX_2)] : lines;
  }

  // --- Lines that come
  /** The city stands, and has room for the latest lines. */
  private _showLatest(): void {
    const view = SysRef.actEntranceManager.uiLoader?.view;
    if (!view) return;
    this._brief = new ChatBriefBox(view.labChat);
    this._brief.checkShowBrief(...this._store.latest);
  }

  private _received(said: stCretChat): void {
    if (isOwn(said)) {
      this._input?.heard(said);
      if (said.chatspecialtype === 1) SendMsgTools.messageLocalText(VIDEO_SHARED);
      if (said.chatspecialtype === 4) SendMsgTools.messageLocalText(NEST_SHARED);
    }
    // What was said as the player came may have been told among the latest lines.
    const line = readLine(said);
    if (isOwn(said) || !this._store.has(shelfOf(line.btChatType), line)) this._add(line);
  }

  private _announced(record: stNoticeRecord): void {
    const text = NoticeDef.getFmtedMsg(record);
    this._addOnce({ ...newsOf(ChatType.NOTICE, text), dwSendTime: record.dwSendTime });
  }

  /** After a lost connection the server tells the latest lines again. */
  private _addOnce(line: ChatLine): void {
    if (!this._store.has(shelfOf(line.btChatType), line)) this._add(line, true);
  }

  private _add(line: ChatLine, isRetold = false): void {
    if (!line.szChatMsg && !line.assistInfo) return;
    const { btChatType, dwSendTime, dwSrcOnlyId } = line;
    if (this.isBlocked(dwSrcOnlyId)) return;
    const channel = shelfOf(btChatType);
    this._store.saveMsg(channel, line);
    if (line.szName && line.headId) this._updateLook(line);
    this._brief?.checkShowBrief(line);
    if (channel === PRIVATE) this._talks.said(line, isRetold);
    else if (this._isShown(channel)) this._lines?.changed(() => this._shownLines);
    else this._unread.mark(channel, dwSendTime);
    this._tellNews();
  }

  private _isShown(channel: number): boolean {
    return this.isOpen && (channel === SYS_BOX_2 ? SYS_BOX : channel) === this._channel;
  }

  /** After a login, lines come channel by channel: an older one tells nothing new. */
  private _updateLook({ dwSendTime, dwSrcOnlyId, headframeid, headId, szName }: ChatLine): void {
    const known = this._looks.get(`${dwSrcOnlyId}`);
    const told = { headId, headframeid, szName };
    const look = known && dwSendTime < known.time ? known.look : told;
    this._looks.set(`${dwSrcOnlyId}`, { look, time: Math.max(dwSendTime, known?.time ?? 0) });
    if (!known || !isSameLook(told, known.look)) this._store.updateLook(dwSrcOnlyId, look);
  }

  private _blocked(): void {
    this._brief?.updateBlocked();
    this._unread.check((channel) => this._store.getMsgOfType(channel));
    this._talks.hush((id) => this.isBlocked(id));
    this._tellNews();
    if (this.isOpen && this._channel !== PRIVATE) this._lines?.show(this._shownLines);
  }

  /** Its lines are for members, and so is its tab. */
  private _leftGuild(): void {
    this._store.forget(GUILD);
    this._unread.forget(GUILD);
    if (this._isShown(GUILD)) this._switchTo(WORLD);
  }

  /** A refused line goes back to where it was written. */
  handleChat(code: number): void {
    if (code) this._input?.giveBack();
  }

  private _tellNews(): void {
    const { unread } = this._talks;
    const { _hasHelp: hasHelp } = this;
    const hasCome = hasHelp && this._assistance.canClaim;
    RDBinder.sendTip(this, ASSISTANCE, hasCome);
    RDBinder.sendTip(this, NEWS, unread > 0 || hasCome, unread || '');
    for (const dot of [ASSISTANCE, NEWS]) RDBinder.invite(this, dot, hasHelp && !hasCome);
    if (!this.isOpen) return;
    const { tip0, tip1, tip2, tip3, tip4, tip5, tip6 } = this._ui;
    for (const [i, tip] of [tip0, tip1, tip2, tip3, tip4, tip5, tip6].entries())
      tip.visible = this._unread.has(TABS[i]) && this._mayRead(TABS[i]);
    tip3.visible = unread > 0;
    tip4.visible ||= hasHelp;
  }

  // --- Help within the guild
  /** Without its rules, nobody can ask. */
  get noShield(): boolean {
    return Number.isFinite(this._assistance.assistNum);
  }

  /** The player can ask for help today, or has got it: the guild's tab calls. */
  private get _hasHelp(): boolean {
    return this.noShield && this._assistance.isDue && this._mayRead(GUILD);
  }

  private _requested(requests: readonly pbAssistanceData[]): void {
    if (!this.noShield) return;
    const lines = this._assistance.sync(requests);
    this._store.keepRequests(lines);
    if (!requests.length) this._brief?.clearRequests();
    // Others may get help while the player still chooses.
    if (this._assistance.own) ChatAssist.getMe().closeMe();
    // One that somebody has helped with meanwhile isn't news.
    for (const line of lines)
      if (this._store.has(GUILD, line)) this._store.saveMsg(GUILD, line);
      else this._add(line);
    this._showRequests();
  }

  private _joined(news: stAssistanceJoinClanSync): void {
    this._assistance.joined(news);
    this._showRequests();
  }

  private _showRequests(): void {
    if (this._isShown(GUILD)) {
      this._request?.render();
      this._lines?.changed(() => this._shownLines);
    }
    this._tellNews();
  }
}

const isOwn = ({ dwSrcOnlyId }: stCretChat): boolean => `${dwSrcOnlyId}` === `${MyLogicData.roleOnlyId}`;

/** All that the server says stands together. */
const shelfOf = (channel: number): number => (isSystem(channel) ? SYS_BOX : channel);

/** Something that nobody said. */
const newsOf = (btChatType: number, szChatMsg: string): ChatLine => ({
  btChatType,
  szChatMsg,
  szName: '',
  dwSrcOnlyId: 0,
  dwSendTime: MyLogicData.data.srvSysSec,
  nLev: 0,
  headId: 0,
  headframeid: 0,
  chatframeid: 0,
  titleid: 0,
  dwDestOnlyId: 0,
  szTargetName: '',
  forceself: 0,
  chatspecialtype: 0,
  i64parm1: 0,
  i32parm1: 0,
  platformid: 0,
  zoneid: 0,
});
