/*
 * Shows and claims rewards for the stars of heroes: three sub-tabs for heroes the player locks,
 * and a fourth for packs of certain ones. Notice "13.46" replaces `_packs` and "28.72" replaces
 * `_cusInfo`; `_changed` then redraws the panel and sets the red dots. A pick waits in
 * `_selectCusCard` until the server reports the lock, and `_signOf` settles which of the two
 * counts. While an activity runs, its end is asked for separately and restarts the countdown.
 */
import type { AnyCard } from '#game';
import {
  ActivityMainTpl,
  CardTool,
  FramedPanel,
  getSubKey,
  MessageBox,
  MyLogicData,
  RDBinder,
  RDType,
  ReChargeTpl,
  restTimeOf,
  SendMsgTools,
  StrTools,
  SysRef,
  TimerCountMode,
  TimerServer,
  TplTable,
  UITools,
  YYBling,
} from '#game';
import type { stDzczGiftInfo, stHeroPacksInfo, stQueryDetailOAInfo_RET, stSyncDzczData } from '#netData';
import { dingzhichengzhangUI } from '#views';
import { CusGrowSelector } from './CusGrowSelector';
import type { HeroPack } from './GrowthGiftItemCell';
import { GrowthGiftOper } from './GrowthGiftOper';
import { GrowthGiftTpl } from './GrowthGiftTpl';
import type { GrowthTier } from './GrowthTierCell';
import { hasTiers, heroesOf, starOf, tiersOf } from './growthTiers';

const TAB_DOT = 325;
const ICON_DOT = 319;
/**
 * Sub-tabs count from 1, but the server's lists and the tab bar count from 0; hence the - 1 and +
 * 1 below.
 */
const SUB_TABS = [1, 2, 3] as const;
/** Behind them stand the packs of certain heroes. */
const PACKS = 4;
/** The function of its activity, for servers where it comes and goes. */
const ACTIVITY = 426;
const CHOOSE_FIRST = 2161; // 请先选择一位英雄
const ASK_LOCK = 2162; // 锁定后无法更换英雄，确定锁定吗？

/** Red dots of the sub-tabs. */
const GrowthGiftTagType = {
  getRedTypeByZiYeQian: (subTab: number): number => RDType.genType(GrowthGiftManager.FUN_ID, subTab, 1),
};

/** Packs with something free come first, then those that can be bought, those that nobody knows of yet, and those that are had. */
function rankOf({ cost, free }: HeroPack): number {
  // The order of the tests matters: a free gift wins even if the pack is bought. Free 1 with cost
  // 0 gives 1, both at -1 give 2, both at 1 give 3.
  if (free === 0) return 0;
  if (cost === 0) return 1;
  return free < 0 ? 2 : 3;
}

/** Rewards the stars of heroes: of one that the player chooses in each sub-tab, and of certain ones. */
export class GrowthGiftManager extends FramedPanel<dingzhichengzhangUI> {
  static override readonly FUN_ID: number = 1062;
  private _cusInfo: stSyncDzczData | null = null;
  private _packs: readonly stHeroPacksInfo[] = [];
  /** Picked, but not locked yet. */
  private readonly _selectCusCard = new Map<number, AnyCard>();
  /** The activity that was asked for, and whether its end is known. */
  private _activity = 0;
  private _hasEnd = false;
  private readonly _cusTimer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '');

  constructor() {
    super(dingzhichengzhangUI);
    // The countdown can outlast the panel, so the label is written only while it is open.
    this._cusTimer.timerListener = (rest) => {
      if (this.isOpen) this._ui.labCusCD.text = TimerServer.getDownStrBySec2(rest);
    };
  }

  protected override initManager(): void {
    SysRef.bottomViewManager.registerBottomView(this, this.bindToBottomView, [TAB_DOT, ICON_DOT, '1']);
    this.follow({
      '13.46': ({ infos }) => {
        this._packs = infos;
        this._changed();
      },
      '28.72': this.handleCusInfoUpdate,
      '28.74': ({ retCode }) => retCode && SendMsgTools.msgByOper('28.74', retCode),
      '28.22': this._detailed,
      '28.29': this.checkTips,
      funcConditionInited: this.checkTips,
    });
    this.followOpen({ bagRefresh: this._render });
  }

  // --- The chosen heroes
  getHerobaseid(subTab: number): number {
    // 0 stands for a sub-tab without a locked hero, and for the time before the first notice.
    return this._cusInfo?.herobaseid[subTab - 1] ?? 0;
  }
  getSelectCusCard(subTab: number): AnyCard | null {
    return this._selectCusCard.get(subTab) ?? null;
  }
  getCardsByCamp(subTab: number, camp: number): readonly AnyCard[] {
    return heroesOf(subTab, camp);
  }

  /** Choosing one locks it. */
  setSelectCusCard(subTab: number, card: AnyCard | null): void {
    if (card) this._selectCusCard.set(subTab, card);
    else this._selectCusCard.delete(subTab);
    // The pick shows at once; the locked look follows only when "28.72" names the hero.
    this._render();
    if (card) this._operate(GrowthGiftOper.LOCK, card.Sign, subTab);
  }

  private _signOf(subTab: number): number {
    // A locked hero outranks a pick, and 0 means that there is neither.
    return this.getHerobaseid(subTab) || (this.getSelectCusCard(subTab)?.Sign ?? 0);
  }

  getBackInfos(subTab: number): readonly stDzczGiftInfo[] {
    return this._cusInfo?.stDzczGiftInfo[subTab - 1]?.infos ?? [];
  }

  getLockedCardMaxStar(subTab: number): number {
    // In these records `cardid` holds a star, as the comparison with `starOf` below shows. Records
    // for 5, 6 and 7 give 7; no records or no hero give 0.
    return this._signOf(subTab) ? Math.max(0, ...this.getBackInfos(subTab).map(({ cardid }) => cardid)) : 0;
  }

  getListCusGoods(subTab: number): readonly GrowthTier[] {
    const sign = this._signOf(subTab);
    const reached = this.getLockedCardMaxStar(subTab);
    const tiers = tiersOf(subTab, sign);
    // Unclaimed gifts of the whole sub-tab, the same number on each tier: three records with one
    // claimed give 2.
    const gifts = sign ? this.getBackInfos(subTab).filter(({ freeget }) => !freeget).length : 0;
    return tiers.map((tpl, i) => {
      const star = starOf(tpl, i);
      // A star without a record counts as unclaimed and never bought. With a limit of 3 and one
      // purchase on record, `lastNum` is 2.
      const record = sign ? this.getBackInfos(subTab).find(({ cardid }) => cardid === star) : undefined;
      return {
        tpl,
        preTpl: tiers[i - 1] ?? null,
        nextTpl: tiers[i + 1] ?? null,
        canGet: reached >= star,
        freeGot: record?.freeget ?? false,
        lastNum: tpl.limitNum - (record?.giftbuytime ?? 0),
        recharge: ReChargeTpl.queryByID(tpl.nrechargeid),
        isLocked: this.getHerobaseid(subTab) > 0,
        // Names the hero and the sub-tab but no star, so the request is the same from each tier.
        claim: () => this._operate(GrowthGiftOper.GETFREE, sign, subTab),
        gifts,
      };
    });
  }

  /** Of certain heroes, those that can be had first. */
  private get _heroPacks(): readonly HeroPack[] {
    const { list } = TplTable.getTbl(GrowthGiftTpl).getTplInfo(0, { isCus: GrowthGiftTpl.PUTONG });
    const packs = list.map((info): HeroPack => {
      const state = this._packs.find(({ heroid }) => heroid === info.heroId);
      // The server has said nothing of this hero, so -1 keeps both of its buttons disabled.
      if (!state) return { info, free: -1, cost: -1, lTime: 0 };
      // `free` is a flag that is set once the gift is taken, while `cost` counts purchases: with a
      // limit of 2, one purchase is still 0 and two are 1.
      return { info, free: state.free ? 1 : 0, cost: state.cost >= info.limitNum ? 1 : 0, lTime: state.lTime };
    });
    // Sorting is stable, so packs of equal rank keep the order of the table.
    return packs.toSorted((a, b) => rankOf(a) - rankOf(b));
  }

  // --- The panel
  private get _subTab(): number {
    return this._ui.tabDingZhiChengZhang.selectedIndex + 1;
  }

  protected override initPanel(): void {
    const { btnLockBox, imgSelectedHero, imgTipSelectCus, tabDingZhiChengZhang: bar } = this._ui;
    YYBling.register(imgTipSelectCus);
    imgSelectedHero.on('click', this, () => CusGrowSelector.getMe().showPanel(this._subTab));
    btnLockBox.on('click', this, () => this._lock(this._subTab));
    bar.selectedLabelBold = true;
    bar.on('select', this, this._render);
    // Goes over all items of the bar, so the tab of the packs gets its dot as well.
    for (const [i, item] of bar.items.entries()) {
      item.tag = i + 1;
      RDBinder.bindRD(item.nodes.tip, GrowthGiftTagType.getRedTypeByZiYeQian(i + 1));
    }
    this.refreshTabReward();
  }

  refreshTabReward(): void {
    const { items } = this._ui.tabDingZhiChengZhang;
    // Hides sub-tabs without rewards; the tab of the packs isn't touched.
    for (const subTab of SUB_TABS) items[subTab - 1].visible = hasTiers(subTab);
  }

  protected override afterOpen(): void {
    this._render();
  }

  protected override afterClose(): void {
    // The selector serves this panel alone, so it doesn't stay behind.
    CusGrowSelector.getMe().closeMe();
  }

  private _lock(subTab: number): void {
    const card = this.getSelectCusCard(subTab);
    // Once a hero is locked the tap is ignored, before the pick is looked at.
    if (this.getHerobaseid(subTab)) return;
    if (!card) {
      SendMsgTools.messageLocalText(CHOOSE_FIRST);
      CusGrowSelector.getMe().showPanel(subTab);
    } else
      MessageBox.showMsg(StrTools.getLocalText(ASK_LOCK), () => this._operate(GrowthGiftOper.LOCK, card.Sign, subTab));
  }

  /**
   * `cardonlyid` carries the hero's Sign in each call here, not the id of a single card. A running
   * activity takes the same fields under another message.
   */
  private _operate(operate: number, cardonlyid: number, type: number): void {
    SysRef.sendRpcNotice(this._cusInfo?.isAct ? '28.191' : '28.73', { operate, cardonlyid, type });
  }

  private _render(): void {
    // Notices also arrive while the panel is closed; they are stored then, and `afterOpen` draws
    // them.
    if (!this.isOpen) return;
    const { _subTab: subTab, _ui } = this;
    const isChoice = subTab !== PACKS;
    _ui.boxCus.visible = _ui.listCusGoods.visible = isChoice;
    _ui.boxPacks.visible = _ui.listOpt.visible = !isChoice;
    if (!isChoice) {
      _ui.listOpt.array = [...this._heroPacks];
      return;
    }
    _ui.listCusGoods.array = [...this.getListCusGoods(subTab)];
    this.renderLockedCus(subTab);
  }

  renderLockedCus(subTab: number): void {
    const { _ui } = this;
    const sign = this._signOf(subTab);
    const state = this.getHerobaseid(subTab) ? 'selectLock' : sign ? 'selectNoLock' : 'noSelect';
    UITools.showViewSwitcherByName(_ui.btnLockBox, state);
    _ui.imgSelectedHero.visible = _ui.imgTipSelectCus.visible = !sign;
    _ui.boxSelectedCus.visible = sign > 0;
    if (!sign) return;
    // The player's copy with the most stars stands for the hero. Without one, a card is made from
    // the first tier, and without tiers the picture and name stay empty.
    const own = CardTool.getCardsBySign(sign).toSorted((a, b) => b.Star - a.Star)[0];
    const [first] = tiersOf(subTab, sign);
    const card: AnyCard | null = own ?? (first ? CardTool.genCard(first.heroId) : null);
    _ui.imgHero.resID = card ? `card_${sign}.png` : '';
    _ui.labHero.text = card?.Name ?? '';
  }

  // --- News
  handleCusInfoUpdate(info: stSyncDzczData): void {
    this._cusInfo = info;
    // A sign of 0 means that nothing is locked there, so the pick goes too: [0, 501, 0] clears
    // sub-tabs 1 and 3.
    for (const [i, sign] of info.herobaseid.entries()) if (!sign) this._selectCusCard.delete(i + 1);
    // The notice counts in seconds, the timer in milliseconds.
    if (info.timesec > 0) this._cusTimer.startCount(1000 * info.timesec);
    else this._cusTimer.stopCount();
    this._changed();
    // Reads the `_cusInfo` stored above, so it can't come earlier.
    this._askForActivity();
    SysRef.bottomViewManager.setBtnState(this);
  }

  private _askForActivity(): void {
    const { isAct = false, timesec = 0 } = this._cusInfo ?? {};
    // When the activity stops, its known end is forgotten, so that the next run is asked for
    // again.
    if (!isAct || timesec <= 0) this._hasEnd = false;
    // Once an end is known, further notices cause no new request.
    if (!isAct || timesec <= 0 || this._hasEnd) return;
    const row = TplTable.getTbl(ActivityMainTpl)
      .getFlattenList()
      .find(
        ({ funId, subType }) =>
          funId === ACTIVITY && SysRef.bottomViewManager.isOpeningBySubKey(getSubKey(funId, subType)),
      );
    if (!row) return;
    // Kept so that `_detailed` can tell the answer to this request from those about other
    // activities.
    this._activity = row.mainID;
    this.sendRpcNotice('28.21', { mainid: row.type, subid: row.mainID });
  }

  private _detailed(info: stQueryDetailOAInfo_RET): void {
    if (info.thecode !== 0 || !this._activity || info.subid !== this._activity) return;
    const rest = restTimeOf(info, MyLogicData.data.srvSysSec);
    // An end that has passed doesn't count as known, so the next "28.72" asks again.
    this._hasEnd = rest > 0;
    if (this._hasEnd) this._cusTimer.startCount(rest);
  }

  private _changed(): void {
    this._render();
    this.checkTips();
  }

  /**
   * Works from the stored data without touching `_ui`, so the dots can be set before the panel is
   * first opened.
   */
  checkTips(): void {
    const isLit = (subTab: number): boolean =>
      this.getListCusGoods(subTab).some(({ canGet, freeGot, isLocked, lastNum, recharge }) => {
        // Without a locked hero no tier lights up, even if its star is reached by the one picked.
        if (!canGet || !isLocked) return false;
        // A tier lights up for its unclaimed gift, or for a purchase that costs nothing and isn't
        // used up. A price above 0 or an unknown recharge doesn't light it.
        return !freeGot || (recharge?.needMoney === 0 && lastNum > 0);
      });
    const lit = SUB_TABS.filter(isLit);
    // Unlit sub-tabs are sent too, or a dot from before would stay on.
    for (const subTab of SUB_TABS)
      RDBinder.sendTip(this, GrowthGiftTagType.getRedTypeByZiYeQian(subTab), lit.includes(subTab));
    const packs = this._heroPacks.some(({ free }) => free === 0);
    RDBinder.sendTip(this, GrowthGiftTagType.getRedTypeByZiYeQian(PACKS), packs);
    // Both entry dots sum up the panel: one lit sub-tab or one free pack is enough.
    for (const dot of [TAB_DOT, ICON_DOT]) RDBinder.sendTip(this, dot, packs || lit.length > 0);
  }
}
