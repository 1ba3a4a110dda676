import type { PointerInput } from '#engine';
import type { SkEffect } from '#game';
import {
  afterTables,
  BitTools,
  BtnID,
  EndTimerType,
  ManagerBase,
  MyLogicData,
  OfferQueue,
  ReChargeTpl,
  ResGetTools,
  SysRef,
  TimerCountMode,
  TimerServer,
  TplTable,
  UIStage,
} from '#game';
import type { pbHitRwdInfo, pbHitRwdSync } from '#netData';
import { LoginInfo } from '#src/game/orv/login/business/LoginInfo';
import { qiangzhebaozangUI } from '#views';
import type { HitRwdTab } from './HitRwdTabCell';
import { HitRwdPlace, HitRwdTpl } from './HitRwdTpl';

interface Gift {
  readonly tpl: HitRwdTpl;
  readonly info: pbHitRwdInfo;
}

const SEEN = 0;
const BOUGHT = 1;
const CLOCK = '[hour]:[mm]:[ss]';
const SUPER_VALUE = '1196';
const NONE = -1;
/** Seconds after one that has opened by itself until the next may: the icon shows those between. */
const PAUSE = 3600;

/** Packs for those who have just come far, or need help: each for a short time. */
export class HitRwdManager extends ManagerBase<qiangzhebaozangUI> {
  /** By trigger, then by gift. */
  private readonly _uiData = new Map<number, Map<number, Gift>>();
  /** In the order of their tabs. */
  private _sortType: readonly Gift[] = [];
  /** Gifts that had a tab; kept for later visits. */
  private _opened: readonly number[] = [];
  /** Gifts that were looked at. */
  private readonly _tip = new Set<number>();
  /** The gift to begin with. */
  private _openId = NONE;
  /** Server seconds at which the last one opened by itself. */
  private _offeredAt = 0;
  private _eff: SkEffect | null = null;
  /** Of the gift in sight, and of the one that ends first. */
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, CLOCK);
  private readonly _timer2 = new TimerServer(TimerCountMode.COUNT_DOWN, true, CLOCK);

  constructor() {
    super(qiangzhebaozangUI);
    this._timer.timerListener = (_rest, clock) => {
      if (this.isOpen) this._ui.labTime.text = clock;
    };
    this._timer2.timerListener = (rest, clock) => this._loop2(rest, clock);
  }

  override get needsMoney(): boolean {
    return true;
  }

  protected override initManager(): void {
    this.follow({ '50.12': afterTables(this.updateInfo), '2.47': afterTables(this._restore) });
  }

  updateInfo({ infos }: pbHitRwdSync): void {
    const gifts: Gift[] = [];
    this._uiData.clear();
    for (const info of infos) {
      const tpl = TplTable.getTbl(HitRwdTpl).getFirstTplInfo({ rechargeID: info.nIndex });
      if (!tpl) continue;
      const gift = { tpl, info };
      this._uiData.set(tpl.type, (this._uiData.get(tpl.type) ?? new Map()).set(tpl.id, gift));
      gifts.push(gift);
    }
    const rankOf = ({ info }: Gift): number => Number(BitTools.getBitBoolean(info.bGot, SEEN));
    this._sortType = gifts.sort((a, b) => rankOf(a) - rankOf(b) || a.info.uEndtime - b.info.uEndtime);
    this._countDown();
    for (const { tpl } of gifts) this.autoCheck(tpl);
    if (this.isOpen) this._show();
  }

  // --- Opening by itself
  /** Offers a new gift, or those that still wait: each once. */
  autoCheck(row?: HitRwdTpl): void {
    const { HOME, AFTER_DRAW } = HitRwdPlace;
    const waiting = this._running.filter(({ info, tpl }) => !this._opened.includes(tpl.id) && !isBought(info));
    const next = row ? waiting.find(({ tpl }) => tpl === row) : waiting[0];
    if (!next) return;
    const { id, open = HOME } = next.tpl;
    OfferQueue.getMe().add(this, {
      over: open === AFTER_DRAW ? SysRef.summonManager : undefined,
      isDue: () => {
        const isLeft = this._running.some(({ info, tpl }) => tpl.id === id && !isBought(info));
        // Whoever looks at another one has got a new tab.
        if (this.isOpen || !isLeft || MyLogicData.data.srvSysSec < this._offeredAt + PAUSE) return false;
        this._openId = id;
        return true;
      },
      shown: () => {
        this._offeredAt = MyLogicData.data.srvSysSec;
      },
    });
  }

  private get _running(): readonly Gift[] {
    return this._sortType.filter(({ info }) => info.uEndtime > MyLogicData.data.srvSysSec);
  }

  // --- The panel
  override beforeOpen(): boolean {
    return this._running.length > 0;
  }

  protected override initPanel(): void {
    // Whoever was drawing goes on afterwards.
    UIStage.getMe().setFree(this);
    this._ui.listTab.on('select', this, (index: number) => this.onItemSelect(index));
  }

  protected override afterOpen(): void {
    this._show();
  }

  protected override afterClose(): void {
    this._timer.stopCount();
    this._stopEffect();
  }

  protected override mouse_click({ target: { name } }: PointerInput): void {
    const { listTab } = this._ui;
    this.tapped(name, {
      btnLast: () => {
        listTab.selectedIndex--;
      },
      btnNext: () => {
        listTab.selectedIndex++;
      },
    });
  }

  private _show(): void {
    const { listTab } = this._ui;
    const wanted = this._openId === NONE ? listTab.array[listTab.selectedIndex]?.tpl.id : this._openId;
    this._openId = NONE;
    this.renderTab();
    if (this.isOpen) this._select(listTab.array.findIndex(({ tpl }) => tpl.id === wanted));
  }

  private _select(index: number): void {
    const { listTab } = this._ui;
    // So that it shows anew.
    listTab.selectedIndex = NONE;
    listTab.selectedIndex = Math.max(0, index);
  }

  renderTab(): void {
    this._setTabs((tpl) => !this._tip.has(tpl.id));
    this._opened = [...new Set([...this._opened, ...this._running.map(({ tpl }) => tpl.id)])];
    this.setCache();
  }

  /** One has ended. */
  refreshTab(): void {
    if (!this._running.length) {
      SysRef.actEntranceManager.setBtnState(BtnID.HIT_RWD, false, this);
      this.closeMe();
      return;
    }
    this._countDown();
    if (!this.isOpen) return;
    const { listTab } = this._ui;
    const read = listTab.array[listTab.selectedIndex]?.tpl;
    this._setTabs(() => false);
    this._select(listTab.array.findIndex(({ tpl }) => tpl === read));
  }

  private _setTabs(isNew: (tpl: HitRwdTpl) => boolean): void {
    const tabs = this._running.map(
      ({ tpl }, i): HitRwdTab => ({ tpl, label: tpl.name, isNew: isNew(tpl), isSelected: false, index: i + 1 }),
    );
    this._ui.listTab.array = tabs;
    this._ui.listTab.visible = tabs.length > 1;
    if (!tabs.length) this.closeMe();
  }

  onItemSelect(index: number): void {
    const { listTab } = this._ui;
    const tab = listTab.array[index];
    if (!tab) return;
    this._tip.add(tab.tpl.id);
    listTab.array = listTab.array.map((each) => ({
      ...each,
      isNew: each.isNew && each !== tab,
      isSelected: each === tab,
    }));
    // With the one before it, which arrows lead back to.
    listTab.scrollTo(Math.max(0, index - 1));
    this.renderPanel(tab.tpl.type, tab.tpl.id);
  }

  renderPanel(type: number, id = 0): void {
    const gift = this._uiData.get(type)?.get(id);
    if (!gift) return;
    const { info, tpl } = gift;
    const { _ui } = this;
    _ui.labName.text = tpl.name;
    _ui.labDesc.text = tpl.desc;
    _ui.imgGift.resID = `${ReChargeTpl.queryByID(tpl.rechargeID)?.resID}.png`;
    _ui.boxPay.dataSource = { tpl, price: tpl.price, hasGet: isBought(info) };
    _ui.labPercent.text = `+${tpl.percent}%`;
    this._timer.startCount(restOf(gift));
    const { array, selectedIndex } = _ui.listTab;
    _ui.btnLast.visible = selectedIndex > 0;
    _ui.btnNext.visible = selectedIndex < array.length - 1;
    this._stopEffect();
    if (!tpl.showEff) return;
    _ui.boxEff2.visible = true;
    this._eff = ResGetTools.playSkEffect(_ui.boxEff2, SUPER_VALUE, 'texiao', false, 0, true, () => this._stopEffect());
  }

  private _stopEffect(): void {
    this._eff?.destroy();
    this._eff = null;
    this._ui.boxEff2.visible = false;
  }

  // --- Time
  private _countDown(): void {
    const [first] = this._running.toSorted((a, b) => a.info.uEndtime - b.info.uEndtime);
    SysRef.actEntranceManager.setBtnState(BtnID.HIT_RWD, !!first, this);
    if (first) this._timer2.startCount(restOf(first));
    else this._timer2.stopCount();
  }

  private _loop2(rest: number, clock: string): void {
    SysRef.actEntranceManager.setEndTime(EndTimerType.QI_YU_LI_BAO, rest ? clock : '');
    if (rest === 0) this.refreshTab();
  }

  // --- What the player has seen
  private get _cacheKey(): string {
    return `hitRwd.${MyLogicData.roleOnlyId}`;
  }

  /** Gifts that are over can come again. */
  setCache(): void {
    this._opened = this._opened.filter((id) => this._sortType.some(({ tpl }) => tpl.id === id));
    LoginInfo.setStorage(this._cacheKey, this._opened.join());
  }

  private _restore(): void {
    this._opened = LoginInfo.getStorage(this._cacheKey).split(',').filter(Boolean).map(Number);
    this.autoCheck();
  }
}

const isBought = ({ bGot }: pbHitRwdInfo): boolean => BitTools.getBitBoolean(bGot, BOUGHT);
const restOf = ({ info }: Gift): number => Math.max(0, 1000 * (info.uEndtime - MyLogicData.data.srvSysSec));
