/*
 * Runs a window with two pages, the next first-purchase pack and the gifts of a login track, along
 * with its entrance button, its red dot and its opening by itself. Recharge data moves the offered
 * tier, while server news and claims change the tracks; both paths end in checkTip and a redraw,
 * or close the window when neither page has anything left. A purchase begun here is remembered in
 * buyIndex until the matching items arrive and its heroes are shown.
 */
import type { PointerInput } from '#engine';
import type { ItemEntry, OperResult } from '#game';
import {
  BtnID,
  EconomySrv,
  GamePlayTpl,
  ItemTpl,
  ManagerBase,
  ModelBox,
  MyLogicData,
  NetUtils,
  OfferQueue,
  RDBinder,
  ReChargeTpl,
  RmbTpl,
  SendMsgTools,
  StrTools,
  SysRef,
  Texts,
  TplTable,
  UIStage,
  UITools,
} from '#game';
import type { stBaseItemInfo, stLuxuryChargeInfos } from '#netData';
import { LoginInfo } from '#src/game/orv/login/business/LoginInfo';
import { EventBridge } from '#src/game/orv/render/sysTools/utils/EventBridge';
import { PfApi } from '#src/pf/PfApi';
import { shouchong2UI } from '#views';
import { ChargeTracks } from './ChargeTracks';
import { FChargeCmd } from './FChargeCmd';
import { LuxuryChargeTpl } from './LuxuryChargeTpl';
import { neighbours } from './neighbours';

interface Tier {
  readonly tpl: LuxuryChargeTpl;
  /** Its pack. */
  readonly chargeTpl: RmbTpl | null;
}

const PACKS = 156;
const LOGINS = 192;
const DOT = 23009;
const FIRST_EDITION = 1;
const FIRST_TRACK = 1;
/** Global parameter: the levels at which the window opens. */
const LEVELS = 1380; // 自动打开豪华首充的等级（在说明里）
/** Global parameter: up to which level it does so for those who never paid. */
const NEWCOMERS = 1390; // 不高于这一级的玩家登录时打开首充（0不打开）
/** Where the server keeps what a player has seen. */
const SEEN = 26;
/**
 * Indices of tabRewardType, which selectFunction uses to choose the page.
 */
const OFFER = 0;
const GIFTS = 1;
const LINES_HEIGHT = 100;
const STAR = { width: 40, height: 40, space: 2, isHero: true };

/** The first purchases, one after the other, each with a hero; and the gifts for logins that follow them. */
export class LuxFChargeManager extends ManagerBase<shouchong2UI> {
  readonly tracks = new ChargeTracks();
  /** The tier whose purchase began here, or -1. */
  buyIndex = -1;
  /**
   * Built on first use and then kept, since the rows come from static tables.
   */
  private _tiers: readonly Tier[] | null = null;
  /** The tier on offer; -1 when all are bought. */
  private _selectIndex: number | null = null;
  /** A level was reached that opens the window. */
  private _needOpen = false;
  /** It has opened by itself since the game started. */
  private _isFirst = false;

  constructor() {
    super(shouchong2UI);
  }

  protected override initManager(): void {
    SendMsgTools.addOperMsgHandler(FChargeCmd.REQ_LUX_RWD, (_cmd, code, result) => this._claimed(code, result));
    this.follow({
      [FChargeCmd.MSG_LUX_RWD]: this._told,
      '28.43': ({ infos }) => this.showHeroPanel(infos),
      rechargechanged: this.chargeDataInfo,
      funcConditionInited: this.chargeDataInfo,
      masterLevelChange: this.updateServiceState,
    });
    // Both pages depend on canPay(), so a change there goes through the same refresh as news of
    // the tracks.
    EventBridge.getMe().on('canPayChange', this, this._tracksChanged);
    const { funcopenManager } = SysRef;
    funcopenManager.registerFunOpenListener(PACKS, () => this.checkTip());
    for (const id of [LOGINS, PACKS]) funcopenManager.registerFunOpenListener(id, () => this.isOpen && this.showTab());
  }

  /** The server has told of the logins. */
  get RwdLoad(): boolean {
    return this.tracks.qishu > 0;
  }

  // --- What is on offer
  chargeDataInfo(): void {
    const { chargeData } = neighbours.activityMan ?? {};
    if (!chargeData) return;
    const tiers = this._allTiers;
    // The last tier with any recharge record decides, so earlier tiers without one are passed
    // over.
    const last = tiers.findLastIndex(({ tpl }) => chargeData[tpl.rechargeid]);
    // A tier stays on offer until its purchase limit is reached. With three tiers and the second
    // bought out, the index becomes 2; with the third bought out too, next is 3 and the index
    // turns to -1.
    const next = last >= 0 && this._isBought(tiers[last]) ? last + 1 : Math.max(0, last);
    const index = next < tiers.length ? next : -1;
    // The index starts as null, so the first data gets through even when the result is -1. Later
    // calls that change nothing stop here.
    if (index === this._selectIndex) return;
    this._selectIndex = index;
    this.checkTip();
    if (!this.isOpen) return;
    if (index < 0 && !this._hasTrack) this.closeMe();
    else this.renderPanel();
  }

  private get _allTiers(): readonly Tier[] {
    this._tiers ??= TplTable.getTbl(LuxuryChargeTpl)
      .getFlattenList()
      .map((tpl) => ({ tpl, chargeTpl: RmbTpl.queryByID(tpl.rechargeid) }));
    return this._tiers;
  }

  /**
   * Null when payment is unavailable as well as when all tiers are bought, so callers can't tell
   * the two apart.
   */
  private get _tier(): Tier | null {
    return PfApi.getMe().canPay() ? (this._allTiers[this._selectIndex ?? -1] ?? null) : null;
  }

  private _isBought({ chargeTpl, tpl }: Tier): boolean {
    const times = neighbours.activityMan?.chargeData[tpl.rechargeid]?.boughttimes ?? 0;
    // A tier without a pack row never counts as bought, for there is no limit to compare with.
    return !!chargeTpl && times >= chargeTpl.limitCnt;
  }

  /** Something of the login track is left. */
  isCanReward(): boolean {
    // An empty list means that the days aren't known yet, which counts as something left.
    const days = this.tracks.daysOf(FIRST_TRACK);
    return !days.length || days.some(({ hasGot, isReached }) => !hasGot || !isReached);
  }

  private get _hasTrack(): boolean {
    // Whoever has already paid for the track keeps access to it when payment is switched off;
    // others need payment to be possible.
    const isPaid = this.tracks.daysOf(FIRST_TRACK).some((day) => day.isPaid);
    return this.tracks.qishu === FIRST_EDITION && this.isCanReward() && (isPaid || PfApi.getMe().canPay());
  }

  // --- The panel
  override beforeOpen(): boolean {
    return !!this._tier || this._hasTrack;
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.tabRewardType.on('select', this, (index: number) => this.selectFunction(index));
  }

  protected override afterOpen(): void {
    this.renderPanel();
  }

  renderPanel(): void {
    if (!this.isOpen) return;
    // The tabs come first, because the dot shows only while the tab strip is visible. The gifts
    // are drawn before the tier is checked, since their page can stand without an offer.
    this.showTab();
    this._showDot();
    this.updatarRwdRender();
    const { _tier: tier, _ui } = this;
    if (!tier) return;
    const { desc1, desc2, desc3, desc3Img, modelId, pic } = tier.tpl;
    _ui.listRwds.array = [{ rwds: tier.chargeTpl?.rwd ?? [] }];
    const grounds = desc3Img.split('_');
    // Lines are split at a slash followed by an n, not at a line break. Grounds go by position, so
    // 'a_b' with three lines gives a, b and then '1'.
    const lines = desc3.split('/n').map((text, i) => ({ text, ground: grounds[i] || '1' }));
    const { cellHeight, spaceY } = _ui.listDesc;
    // The list grows with its lines up to LINES_HEIGHT; a gap is taken off because cellHeight is
    // multiplied once for each line.
    _ui.listDesc.height = Math.min(LINES_HEIGHT, cellHeight * lines.length - spaceY);
    _ui.listDesc.array = lines;
    const isBought = this._isBought(tier);
    _ui.btnCharge.disabled = isBought;
    _ui.btnCharge.label = isBought ? StrTools.getLocalText(Texts.BOUGHT) : desc2;
    _ui.imgRes.resID = `${pic}.png`;
    _ui.listStar.render(Number.parseInt(desc1, 10) || 0, STAR);
    UITools.showViewSwitcherByName(_ui.starBox, desc1);
    _ui.smallModel.getComponent(ModelBox)?.show(modelId);
  }

  /** Both pages have a tab while there is something on both. */
  showTab(): void {
    const { tabRewardType } = this._ui;
    const { _hasTrack: hasTrack, _tier: tier } = this;
    if (this.RwdLoad && !this.tracks.tpls.has(FIRST_TRACK)) this._reportTracks();
    const isOpen = SysRef.funcopenManager.sysAvailable(PACKS);
    tabRewardType.visible = hasTrack && !!tier && !!this.tracks.recordOf(FIRST_TRACK) && isOpen;
    // When the strip is hidden the player can't switch, so the page is forced to the one that has
    // something, the offer before the gifts.
    if (!tabRewardType.visible) tabRewardType.selectedIndex = tier ? OFFER : GIFTS;
    // Called directly so that the parts match the index even if it didn't change and no select
    // event came.
    this.selectFunction(tabRewardType.selectedIndex);
  }

  selectFunction(index: number): void {
    const { _ui } = this;
    const isOffer = index === OFFER;
    const { bg, btnCharge, btnPreview, imgRes, listDesc, listRwds, listStar, smallModel, starBox } = _ui;
    const offer = [bg, btnCharge, btnPreview, imgRes, listDesc, listRwds, listStar, smallModel, starBox];
    for (const part of offer) part.visible = isOffer;
    for (const part of [_ui.secondBg, _ui.secondListRwds, _ui.itemBox, _ui.btnGet]) part.visible = !isOffer;
  }

  updatarRwdRender(): void {
    if (!this.tracks.tpls.has(FIRST_TRACK)) return;
    const days = this.tracks.daysOf(FIRST_TRACK);
    const last = days.at(-1);
    // The track exists in the tables but has no record from the server, so there is nothing to
    // draw; the data is reported instead.
    if (!last) {
      const { infos, tpls } = this.tracks;
      const lines = [`[_RewdInfos]${JSON.stringify(infos)}`, `[tpl]${JSON.stringify(tpls.get(FIRST_TRACK))}`];
      reportFault('LuxFChargeManager.updatarRwdRender', lines);
      return;
    }
    // The last day has its own box, so a track of seven days puts six in the list.
    this._ui.secondListRwds.array = days.slice(0, -1);
    this._ui.itemBox.dataSource = last;
    this._ui.btnGet.disabled = !this.tracks.hasGift(FIRST_TRACK);
  }

  protected override mouse_click({ target: { name } }: PointerInput): void {
    this.tapped(name, {
      btnCharge: () => this._buy(),
      btnGet: () => this._claimNext(),
      btnPreview: () => {
        if (this._tier) this.sendRpcNotice('7.37', { indexval: this._tier.tpl.previewID });
      },
    });
  }

  private _buy(): void {
    const { _tier: tier } = this;
    if (!tier) return;
    const { rechargeid } = tier.tpl;
    const goods = ReChargeTpl.queryByID(rechargeid);
    // Kept before payment starts, because showHeroPanel needs it when the items arrive, and by
    // then the offer may have moved to the next tier.
    this.buyIndex = this._selectIndex!;
    SysRef.heroShowPanel.prepare(this);
    if (goods) EconomySrv.gotoPrepay(goods);
    else {
      const lines = ['mydb_recharge_tbl 没有这一行', `[info.tpl.rechargeid]${rechargeid}`];
      reportFault('LuxFChargeManager.mouse_click', lines, false);
    }
  }

  private _claimNext(): void {
    const record = this.tracks.recordOf(FIRST_TRACK);
    if (!record) return;
    // Takes the first open day in track order, so each tap claims one gift.
    const next = this.tracks.daysOf(FIRST_TRACK).find(({ hasGot, isReached }) => isReached && !hasGot);
    this.sendReward(next?.days ?? 1, next?.type ?? FIRST_TRACK, record.needyb);
  }

  sendReward(logindays: number, type: number, needyb: number): void {
    this.sendRpcNotice(FChargeCmd.REQ_LUX_RWD, { logindays, type, needyb });
  }

  // --- News
  private _told(body: stLuxuryChargeInfos): void {
    this.tracks.take(body);
    this._tracksChanged();
  }

  private _claimed(code: number, { nParam1, nParam2 }: OperResult): void {
    if (code !== 1) return;
    // The second parameter is the track and the first its new claim bits, the reverse of the order
    // that claimed() takes.
    this.tracks.claimed(Number(nParam2), Number(nParam1));
    this._tracksChanged();
  }

  private _tracksChanged(): void {
    this.checkTip();
    if (this.isOpen && !this._tier && !this._hasTrack) this.closeMe();
    else this.renderPanel();
  }

  checkTip(): void {
    this._showDot();
    // Until recharge data has come the offer is unknown, so the entrance button is left as it is.
    if (this._selectIndex === null) return;
    const { actEntranceManager, funcopenManager } = SysRef;
    const canOpen = (id: number): boolean => funcopenManager.panelCanOpen(id, false);
    // Either page is enough to keep the entrance, each under its own function id.
    const shows = (!!this._tier && canOpen(PACKS)) || (canOpen(LOGINS) && this._hasTrack);
    actEntranceManager.setBtnState(BtnID.LUX_CHARGE, shows, this);
    RDBinder.sendTip(this, DOT, this._hasGift);
  }

  private get _hasGift(): boolean {
    return this.tracks.qishu === FIRST_EDITION && this.tracks.hasGift(FIRST_TRACK);
  }

  /** On the tab of the gifts. */
  private _showDot(): void {
    if (this.isOpen) this._ui.rwdTip.visible = this._hasGift && this._ui.tabRewardType.visible;
  }

  // --- Opening by itself
  /** The player is back in the city. */
  needOpenLuxFirstCharge(): void {
    if (!this.RwdLoad || !this._isDue()) return;
    OfferQueue.getMe().add(this, {
      // Checked again when the turn in the queue comes, since the player may have paid or the
      // offer may have ended in the meantime.
      isDue: () => this._isDue() && this.beforeOpen(),
      shown: () => {
        this._needOpen = false;
        // Set only once the window has really been shown, so an offer that was dropped from the
        // queue doesn't use up the chance.
        this._isFirst = true;
      },
    });
  }

  private _isDue(): boolean {
    // A level that was just reached outranks the conditions for newcomers below, so players who
    // have paid get the window too.
    if (this._needOpen) return true;
    const hasPaid = Object.keys(neighbours.activityMan?.chargeData ?? {}).length > 0;
    const isNew = MyLogicData.getLevel() <= GamePlayTpl.queryValueByID(NEWCOMERS);
    return !hasPaid && isNew && !this._isFirst && SysRef.funcopenManager.sysAvailable(PACKS);
  }

  /** Some levels open the window, once for each player. */
  updateServiceState(): void {
    const { funcopenManager } = SysRef;
    if (!funcopenManager.sysAvailable(PACKS)) return;
    if (!this._tier && !(funcopenManager.panelCanOpen(LOGINS, false) && this._hasTrack)) return;
    const levels = GamePlayTpl.queryDescByID(LEVELS).split('|').map(Number);
    const reached = levels.findLastIndex((level) => MyLogicData.getLevel() >= level);
    const seen = LoginInfo.getData(SEEN) as Readonly<Record<number, number>> | null;
    // Seen holds the index plus one, so 0 means none. With levels 10|20|30 at level 25, reached is
    // 1: a stored 1 lets it pass and becomes 2, and a stored 2 stops it.
    if (reached < 0 || (seen?.[PACKS] ?? 0) > reached) return;
    // The other entries are copied along because the whole record is written back. It is stored
    // before the window opens, so the same level doesn't trigger it twice.
    LoginInfo.changeData([{ type: SEEN, data: { ...seen, [PACKS]: reached + 1 } }], false);
    this._needOpen = true;
    this.needOpenLuxFirstCharge();
  }

  /** The heroes of a pack that was bought here step out. */
  showHeroPanel(items: readonly stBaseItemInfo[]): void {
    // A buyIndex of -1 finds no tier, so items that arrive without a purchase from here end at the
    // check below.
    const pack = this._allTiers[this.buyIndex]?.chargeTpl;
    if (!pack) {
      this.buyIndex = -1;
      return;
    }
    // Items are compared one by one and in order, so a hero with a count of 3 is spread into three
    // entries of 1, while other gifts keep their count.
    const gifts = pack.rwd.flatMap((gift) => (isHero(gift) ? Array(gift.dwCount).fill({ ...gift, dwCount: 1 }) : gift));
    const isSame = ({ dwBaseId, dwCount }: ItemEntry, i: number): boolean =>
      items[i]?.itemid === dwBaseId && Number(items[i].itemcount) === dwCount;
    // Other items may arrive first. buyIndex stays set here, so that a later message can still
    // match the pack.
    if (!gifts.every(isSame)) return;
    SysRef.heroShowPanel.showPanel(pack.rwd.filter(isHero));
    this.buyIndex = -1;
  }

  private _reportTracks(): void {
    const { qishu } = this.tracks;
    reportFault('LuxFChargeManager.showTab', [`没有累充类型 ${FIRST_TRACK}`, `[_qishu]${qishu}`]);
  }
}

/**
 * A hero is an item with a card that isn't a patch; an unknown id counts as none.
 */
const isHero = ({ dwBaseId }: ItemEntry): boolean => {
  const item = ItemTpl.queryByID(dwBaseId);
  return !!item?.cardID && !item.isPatch;
};

/**
 * Sends the lines as one text, and by default a picture under the same place name.
 */
function reportFault(place: string, lines: readonly string[], hasPicture = true): void {
  NetUtils.submitErrorInfo([`${place} 错误日志:`, ...lines].join('\n'));
  if (hasPicture) NetUtils.submitErrorImage(place);
}
