import type { Label, PointerInput } from '#engine';
import { timer } from '#engine';
import {
  GamePlayTpl,
  ManagerBase,
  MyLogicData,
  RDBinder,
  SendMsgTools,
  SteadyOrder,
  StrTools,
  SysRef,
  UIStage,
  WealthType,
} from '#game';
import type { Int64, stRelationGetListRet, stRelationInfo, stSyncGiftLog, stUpadateRelationState } from '#netData';
import { haoyouUI } from '#views';
import { FriendAddPanel } from './FriendAddPanel';
import { FriendEvent } from './FriendEvent';
import { RelationType } from './RelationType';

const { APPLICANT, BLOCKED, FRIEND, GIFT } = RelationType;
/** The list of each tab. */
const TYPES: readonly number[] = [FRIEND, APPLICANT, GIFT, BLOCKED];
/** Global parameters: how many of each there can be. */
const MAX_FRIENDS = 29;
const MAX_BLOCKED = 30;
const MAX_APPLICANTS = 31;
/** Global parameters: gifts a day. */
const MAX_GIVEN = 32; // 每日赠送道友礼物的次数
const MAX_TAKEN = 34; // 每日领取道友礼物的次数
const NOTHING_WAITS = 2052; // 没有可以领取的心意
const ALL_TAKEN = 2053; // 今日领取次数已用完
const ALL_GIVEN = 2054; // 今日赠送次数已用完
const ALL_HAVE = 2055; // 道友们都已收到你的心意
/** Red dot: applicants. */
const APPLICANTS_WAIT = 800000;
/** Red dot: gifts. */
const GIFTS_WAIT = 800001;
/** Red dot: either of them. */
const NEWS = 8;
const events: Readonly<Record<number, number>> = {
  [FriendEvent.ADD]: 2047, // &0&已成为你的道友
  [FriendEvent.LOST]: 2048, // 你与&0&已不再是道友
  [FriendEvent.BLOCKED]: 2049, // 已将&0&加入黑名单
  [FriendEvent.DIS_BLOCKED]: 2050, // 已将&0&移出黑名单
};

const IS_FRIEND = 66016004; // 已是道友
const HAS_ASKED = 66016005; // 已递名帖

/** Ms in which the server tells of all whom one tap concerns. */
const GATHERING = 100;

/** One tab of the panel. */
interface Shelf {
  readonly list: { array: readonly stRelationInfo[] };
  readonly count: Label;
  readonly text: number;
  /** 0 has no limit. */
  readonly most: number;
}

/** The player's friends and all who want to be one, the gifts among them, and those whom the player avoids. */
export class FriendManager extends ManagerBase<haoyouUI> {
  static override readonly FUN_ID = 5;
  private readonly _relationDic = new Map<number, readonly stRelationInfo[]>();
  /** Who is there stands first, then the highest level. */
  private readonly _orders = TYPES.map(
    () =>
      new SteadyOrder<stRelationInfo>(
        ({ dwOnlyId }) => dwOnlyId,
        (a, b) => Number(b.btState !== 0) - Number(a.btState !== 0) || b.dwLevel - a.dwLevel,
      ),
  );
  /** Names by what has just happened between them and the player. */
  private readonly _met = new Map<number, readonly string[]>();
  /** Today; they haven't said yes yet. */
  private readonly _asked = new Set<string>();
  private _lastAsked: readonly Int64[] = [];
  private _giftLog: stSyncGiftLog | null = null;
  private _delMode = false;

  constructor() {
    super(haoyouUI);
  }

  protected override initManager(): void {
    this.follow({
      '2.47': this._askLists,
      '10.2': this.updateRelationList,
      '10.7': (log) => {
        this._giftLog = log;
        this.checkTipOper();
      },
      '10.8': ({ friendinfo }) => friendinfo && this._changed(friendinfo),
      '10.9': ({ btType, dwOnlyId }) =>
        this._set(
          btType,
          this.listOf(btType).filter((each) => !isSame(each.dwOnlyId, dwOnlyId)),
        ),
      '10.27': this.tipOnOffLine,
      funcConditionChange: this.checkTipOper,
      '28.29': () => this._asked.clear(),
    });
    SendMsgTools.addOperMsgHandler('10.3', (_, code) => {
      if (code) return;
      for (const id of this._lastAsked) if (!this.isRelation(id)) this._asked.add(`${id}`);
      FriendAddPanel.getMe().renderRecList();
    });
    this.followOpen({ '10.7': this.renderList });
  }

  // --- For others
  openByTab(index: number): void {
    if (this.openMe() && this.isOpen) this._ui.tabFriendFunc.selectedIndex = index;
  }

  addRelationReq(btType: number, szName: string, dwOnlyId: Int64): void {
    this._lastAsked = btType === FRIEND ? [dwOnlyId] : [];
    this.sendRpcNotice('10.3', { btType, szName, dwOnlyId });
  }

  delRelationReq(btType: number, szName: string, dwOnlyId: Int64): void {
    this.sendRpcNotice('10.23', { btType, szName, dwOnlyId });
  }

  addFriendFromRec(): void {
    this._lastAsked = FriendAddPanel.getMe().onlyRec?._infos.map(({ dwOnlyId }) => dwOnlyId) ?? [];
    this.sendRpcNotice('10.30');
  }

  listOf(type: number): readonly stRelationInfo[] {
    return this._relationDic.get(type) ?? [];
  }

  get friend(): readonly stRelationInfo[] {
    return this.listOf(FRIEND);
  }

  get blocked(): readonly stRelationInfo[] {
    return this.listOf(BLOCKED);
  }

  isRelation(playerId: Int64): boolean {
    return this.friend.some(({ dwOnlyId }) => isSame(dwOnlyId, playerId));
  }

  /** Why there is nothing to ask them; '' when they can be asked to be friends. */
  whyNotAsk(playerId: Int64): string {
    if (this.isRelation(playerId)) return StrTools.getLocalText(IS_FRIEND);
    return this._asked.has(`${playerId}`) ? StrTools.getLocalText(HAS_ASKED) : '';
  }

  isBlocked(playerId: Int64): boolean {
    return this.blocked.some(({ dwOnlyId }) => isSame(dwOnlyId, playerId));
  }

  giftSent(playerId: Int64): boolean {
    return this._giftLog?.onlyids.some((id) => isSame(id, playerId)) ?? false;
  }

  /** Whether a gift of theirs waits. */
  giftWaits(playerId: Int64): boolean {
    return this.listOf(GIFT).some(({ dwOnlyId }) => isSame(dwOnlyId, playerId));
  }

  /** Each friend can be let go. */
  get delMode(): boolean {
    return this._delMode;
  }

  // --- The panel
  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    _ui.tabFriendFunc.on('select', this, this._turnTo);
    for (const label of [_ui.labFriendPoint, _ui.labFriendPoint1])
      SysRef.othersManager.bindWealth(WealthType.FRIEND_POINT, label);
    RDBinder.bindRD(_ui.imgTipApp, APPLICANTS_WAIT, _ui.labAppNum1);
    RDBinder.bindRD(_ui.imgTipGift, GIFTS_WAIT, _ui.labGiftNum1);
    // Hears of recommended players from now on.
    FriendAddPanel.getMe();
  }

  protected override afterOpen(): void {
    this._delMode = false;
    this._turnTo();
    // They grow, come and go, and take other names.
    this.keepAsking(this._askLists);
  }

  protected override mouse_click({ target }: PointerInput): void {
    const { _ui } = this;
    if (target === _ui.btnDelFriend) {
      this._delMode = !this._delMode;
      this.renderList();
    } else if (target === _ui.btnSendAllGift) this.checkSendAllGift();
    else if (target === _ui.btnGetAllGift) this.checkGetAllGift();
    else if (target === _ui.btnAddFriend || target === _ui.btnMeet) FriendAddPanel.getMe().showMe(this.friend);
    // Cells have buttons of the same names.
    else if (target === _ui.btnAgree) this.sendRpcNotice('10.32', { nType: 1 });
    else if (target === _ui.btnRefuse) this.sendRpcNotice('10.32', { nType: 2 });
  }

  private _turnTo(): void {
    this._orders[this._ui.tabFriendFunc.selectedIndex].begin();
    this.renderList();
  }

  renderList(): void {
    if (!this.isOpen) return;
    const { _ui } = this;
    const index = _ui.tabFriendFunc.selectedIndex;
    const type = TYPES[index];
    const sorted = this._orders[index].sort(this.listOf(type));
    this._relationDic.set(type, sorted);
    for (const [i, page] of [_ui.boxFriends, _ui.boxApplicants, _ui.boxGiftList, _ui.boxBlocked].entries())
      page.visible = i === index;
    const { count, list, most, text } = this._shelves[index];
    count.text = `${StrTools.getLocalText(text)} ${sorted.length}${most ? `/${GamePlayTpl.queryValueByID(most)}` : ''}`;
    list.array = sorted;
    if (type === FRIEND) this._renderCranes();
    if (type === GIFT) _ui.btnGetAllGift.gray = !this.canTake || !sorted.length;
    if (type === APPLICANT) _ui.btnAgree.disabled = _ui.btnRefuse.disabled = !sorted.length;
  }

  private get _shelves(): readonly Shelf[] {
    const { labAppNum, labBlockNum, labFriendNum, labGiftNum, listApp, listBlocked, listFriends, listGifts } = this._ui;
    return [
      { list: listFriends, count: labFriendNum, text: 2042, most: MAX_FRIENDS },
      { list: listApp, count: labAppNum, text: 2056, most: MAX_APPLICANTS },
      { list: listGifts, count: labGiftNum, text: 2058, most: 0 },
      { list: listBlocked, count: labBlockNum, text: 2057, most: MAX_BLOCKED },
    ];
  }

  /** One for each gift that can still fly today. */
  private _renderCranes(): void {
    const { boxCranes, boxSend, btnDelFriend, btnSendAllGift, labCranes } = this._ui;
    const { length } = this._receivers;
    boxCranes.children.forEach((crane, i) => {
      crane.visible = i < length;
    });
    boxSend.visible = this.friend.length > 0;
    labCranes.text = StrTools.getLocalText(length ? CRANES : NO_CRANES, [length]);
    btnSendAllGift.gray = length === 0;
    btnDelFriend.label = this._delMode ? StrTools.getLocalText(TIDIED) : `${btnDelFriend.ui.label}`;
  }

  // --- Gifts
  private get _receivers(): readonly Int64[] {
    const waiting = this.friend.filter(({ dwOnlyId }) => !this.giftSent(dwOnlyId));
    return waiting.slice(0, Math.max(0, this._givesLeft)).map(({ dwOnlyId }) => dwOnlyId);
  }

  /** Gifts can still be sent today. */
  get canGive(): boolean {
    return this._givesLeft > 0;
  }
  private get _givesLeft(): number {
    return GamePlayTpl.queryValueByID(MAX_GIVEN) - (this._giftLog?.onlyids.length ?? 0);
  }

  /** Gifts can still be taken today. */
  get canTake(): boolean {
    return this._takesLeft > 0;
  }
  private get _takesLeft(): number {
    return GamePlayTpl.queryValueByID(MAX_TAKEN) - (this._giftLog?.Recieve ?? 0);
  }

  checkSendAllGift(): void {
    const onlyids = this._receivers;
    if (onlyids.length) this.sendRpcNotice('10.4', { onlyids });
    else SendMsgTools.messageLocalText(this.canGive ? ALL_HAVE : ALL_GIVEN);
  }

  checkGetAllGift(): void {
    const left = this._takesLeft;
    const onlyids = this.listOf(GIFT)
      .slice(0, Math.max(0, left))
      .map(({ dwOnlyId }) => dwOnlyId);
    if (onlyids.length) this.sendRpcNotice('10.5', { onlyids });
    else SendMsgTools.messageLocalText(left > 0 ? NOTHING_WAITS : ALL_TAKEN);
  }

  // --- News
  updateRelationList({ btType, friendlist }: stRelationGetListRet): void {
    this._set(btType, friendlist);
  }

  tipOnOffLine({ dwOnlyId, onlineState, szName }: stUpadateRelationState): void {
    const { OFFLINE, ONLINE } = FriendEvent;
    if (onlineState === ONLINE || onlineState === OFFLINE)
      this.updateFriendOnlineState(dwOnlyId, onlineState === ONLINE ? 1 : 0);
    else if (events[onlineState]) {
      this._met.set(onlineState, [...(this._met.get(onlineState) ?? []), szName]);
      timer.once(GATHERING, this, this._tellOfMet);
    }
  }

  /** One line for all to whom the same has happened, as when many applicants are let in at once. */
  private _tellOfMet(): void {
    for (const [event, names] of this._met) {
      const who = names.length > 1 ? `${names[0]}等${names.length}人` : names[0];
      // Put in by hand: a name may look like markup.
      const text = StrTools.findLocalText(events[event]) ?? '';
      SendMsgTools.message(text.replace('&0&', () => who));
    }
    this._met.clear();
  }

  updateFriendOnlineState(playerId: Int64, btState: number): void {
    const now = { btState, dwLastOnlineTime: MyLogicData.data.srvSysSec };
    const changed = this.friend.map((each) => (isSame(each.dwOnlyId, playerId) ? { ...each, ...now } : each));
    this._set(FRIEND, changed);
  }

  checkTipOper(): void {
    const isOpen = SysRef.funcopenManager.sysAvailable(FriendManager.FUN_ID);
    const gifts = this.listOf(GIFT).length;
    const applicants = this.listOf(APPLICANT).length;
    const hasGifts = isOpen && gifts > 0 && this._giftLog !== null && this.canTake;
    const hasApplicants = isOpen && applicants > 0;
    // Somebody waits for an answer: that is as good as a gift.
    RDBinder.sendTip(this, APPLICANTS_WAIT, hasApplicants, applicants);
    RDBinder.sendTip(this, GIFTS_WAIT, hasGifts, gifts);
    RDBinder.sendTip(this, NEWS, hasGifts || hasApplicants);
  }

  private _askLists(): void {
    for (const btType of TYPES) this.sendRpcNotice('10.1', { btType });
  }

  private _changed(person: stRelationInfo): void {
    const list = this.listOf(person.btType);
    const place = list.findIndex(({ dwOnlyId }) => isSame(dwOnlyId, person.dwOnlyId));
    this._set(person.btType, place < 0 ? [...list, person] : list.with(place, person));
  }

  private _set(type: number, list: readonly stRelationInfo[]): void {
    this._relationDic.set(type, list);
    if (type === FRIEND) for (const { dwOnlyId } of list) this._asked.delete(`${dwOnlyId}`);
    // A friend's row also tells of the gifts.
    this.renderList();
    if (type === APPLICANT || type === GIFT) this.checkTipOper();
    if (type === FRIEND && FriendAddPanel.getMe().isOpen) FriendAddPanel.getMe().showMe(list, true);
    if (type === BLOCKED) SysRef.sendCall('friendBlockListUpdate', list);
  }
}

/** Gifts that can fly. */
const CRANES = 66016000; // &0&只纸鹤，各带一份情谊
/** There are none that can. */
const NO_CRANES = 66016001; // 今天的纸鹤都飞走了
/** The end of tidying up. */
const TIDIED = 66016002; // 整理好了
const isSame = (a: Int64, b: Int64): boolean => `${a}` === `${b}`;
