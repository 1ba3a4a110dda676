/*
 * Draws a presale in two tabs: a preview of the days with a login, and the packs for sale. Message
 * '28.94' brings the days and purchases, which are kept in _state; the selected tab decides which
 * rows apply, and a render turns both into the data of the boxes. A render must therefore come
 * before a pack is chosen, as the choice reads that data. Buying hands over to the payment
 * service, and a pack is marked as bought when a later state says so.
 */
import type { PointerInput } from '#engine';
import type { ActFrameManager, ActivitySubTpl } from '#game';
import {
  ActivityImpl,
  EconomySrv,
  ItemTool,
  NetUtils,
  ReChargeTpl,
  StrTools,
  Texts,
  TimerCountMode,
  TimerServer,
} from '#game';
import type { stHeroPreSellsync } from '#netData';
import { PfApi } from '#src/pf/PfApi';
import { xinjiangyushouUI } from '#views';
import type { PreCardDay, PreCardRwdBox } from './PreCardRwdBox';
import { PreCardTips } from './PreCardTips';
import { dayToShow, isBought } from './preCardDays';

const SALE = 1;
const PRICE = 673; // &0&元购买
const SALE_LEFT = 710; // 预售剩余：&0&
const LOGIN_IN = 1145; // &0&后开启
/** The selection around a box. */
const FRAME = { x: -4, y: 1, width: 92, height: 92 };
/** The larger one around the last day. */
const LAST_FRAME = { x: -4, y: -1, width: 146, height: 146 };

/** A new hero is on the way: what their seven days will bring, and a pack for each day until then. */
export class PreCardAct extends ActivityImpl<xinjiangyushouUI> {
  private _state: Pick<stHeroPreSellsync, 'buylog' | 'logindays'> = { logindays: 0, buylog: 0 };
  /** The chosen box, from 0 on. */
  private _selectIndex = 0;
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '');

  constructor(type: number, subType: number, master: ActFrameManager) {
    super(type, subType, master, xinjiangyushouUI);
    this._timer.timerListener = (rest) => this.loop(rest, TimerServer.getDownStrBySec2(rest));
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({ '28.94': this.updatePreInfo, masterLevelChange: this.checkTip, funcConditionInited: this.checkTip });
  }

  updatePreInfo(state: stHeroPreSellsync): void {
    // Kept even while the panel is closed, because opening it renders from here.
    this._state = state;
    if (!this.isOpen) return;
    this.renderPanel();
    if (this._isSale) this._choose(this.getAutoSelect());
  }

  private get _isSale(): boolean {
    return this._ui.tabAddLogin.selectedIndex === SALE;
  }
  /** What each day sells, or brings once the hero is there: as many as there are boxes. */
  private get _rows(): readonly ActivitySubTpl[] {
    // Rows with a param2 are packs, whose param2 is the recharge id; those without one are the
    // preview. The tab thus swaps the whole list.
    return this._subTpls.filter(({ param2 }) => !!param2 === this._isSale).slice(0, this._allBoxes.length);
  }
  private get _allBoxes(): readonly PreCardRwdBox[] {
    const { box1, box2, box3, box4, box5, box6, box7 } = this._ui;
    return [box1, box2, box3, box4, box5, box6, box7];
  }
  /** One a day: the last one is large. */
  private get _boxes(): readonly PreCardRwdBox[] {
    const small = this._allBoxes.slice(0, -1);
    // The last row goes into box7 however many there are: five rows use box1 to box4 and box7. The
    // max keeps the end of the slice from turning negative when there are no rows.
    return [...small.slice(0, Math.max(0, this._rows.length - 1)), this._ui.box7];
  }

  // --- The panel
  protected override initPanel(): void {
    super.initPanel();
    const { _ui } = this;
    _ui.tabAddLogin.on('select', this, this.onSelect);
    // The place is looked up at the tap, since box7 may be fifth in one list and seventh in
    // another.
    for (const box of this._allBoxes) box.on('click', this, () => this.onBoxClick(this._boxes.indexOf(box)));
    // Taken off the panel here; refreshBoxSelect puts it into the chosen box.
    _ui.imgSelect.removeSelf();
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._ui.tabAddLogin.items[SALE].visible = PfApi.getMe().canPay();
    this._ui.tabAddLogin.selectedIndex = 0;
    // Called directly so that the first tab is drawn whether or not the assignment above fires
    // 'select'.
    this.onSelect(0);
  }

  protected override afterClose(): void {
    this._timer.stopCount();
  }

  protected override mouse_click({ target }: PointerInput): void {
    if (target === this._ui.btnGet) this._buy(this._boxes[this._selectIndex].dataSource);
  }

  /** The preview of the days with a login (0), or the packs (1). */
  onSelect(index: number): void {
    this.renderPanel();
    if (index === SALE) this._choose(this.getAutoSelect());
  }

  protected override renderPanel(): void {
    const { _ui } = this;
    if (this._isSale) this.renderPreSale();
    else this.renderLogin();
    this.checkTab();
    if (this.restTime > 0) this._timer.startCount(this.restTime);
  }

  renderLogin(): void {
    this._fill((tpl, day) => ({
      tpl,
      day,
      item: ItemTool.splitAsItem(tpl.desc),
      hasGet: false,
      isCard: day === this._rows.length,
    }));
    this._showSale(false);
  }

  renderPreSale(): void {
    const { buylog, logindays } = this._state;
    this._fill((tpl, day) => {
      const hasGet = isBought(buylog, day);
      // With logindays 2 and only day 1 bought, day 1 shows as bought, day 2 can be had, and day 3
      // has neither mark.
      const tip = !hasGet && logindays >= day;
      return { tpl, day, item: ItemTool.splitAsItem(tpl.rwd0), hasGet, tip, canSelect: true, isPre: true };
    });
    this._showSale(true);
    this.refreshBoxSelect();
  }

  private _fill(make: (tpl: ActivitySubTpl, day: number) => PreCardDay): void {
    const { _boxes: boxes, _rows: rows } = this;
    for (const box of this._allBoxes) box.visible = boxes.includes(box);
    // Days count from 1 and boxes from 0; the same shift returns in _choose and checkTab.
    for (const [i, box] of boxes.entries()) if (rows[i]) box.dataSource = make(rows[i], i + 1);
  }

  private _showSale(on: boolean): void {
    const { btnGet, imgSelect } = this._ui;
    btnGet.visible = imgSelect.visible = on;
  }

  // --- Choosing a pack
  /** The day that the player wants to see, from 1 on. */
  getAutoSelect(): number {
    return dayToShow(this._state.logindays, this._state.buylog, this._rows.length);
  }

  private _choose(day: number): void {
    // Preview boxes have no canSelect, and a day past the last box has no data, so both leave the
    // choice as it was.
    if (!this._boxes[day - 1]?.dataSource?.canSelect) return;
    this._selectIndex = day - 1;
    this.refreshBoxSelect();
  }

  refreshBoxSelect(): void {
    const { btnGet, imgSelect } = this._ui;
    const box = this._boxes[this._selectIndex];
    // The last presale may have had more days.
    const pack = box?.dataSource;
    if (!pack) return;
    // Puts out the light of the box being looked at. It has to happen before checkTab below, which
    // counts the boxes that still call.
    box.calm();
    // On the card and behind the item, whose count it would cover.
    box.addChildAt(imgSelect, 1);
    // The day equal to the number of rows sits in the large box and needs the larger frame.
    Object.assign(imgSelect, pack.day === this._rows.length ? LAST_FRAME : FRAME);
    btnGet.priceLabel = pack.hasGet ? StrTools.getLocalText(Texts.BOUGHT) : priceOf(pack);
    btnGet.disabled = !pack.tip;
    this.checkTab();
  }

  onBoxClick(i: number): void {
    const box = this._boxes[i];
    const pack = box.dataSource;
    if (!pack?.canSelect) return;
    // Chosen before the offer opens, so the panel behind it shows the same pack and price.
    if (i !== this._selectIndex) this._choose(pack.day);
    const title = StrTools.getLocalText(PRICE, [yuanOf(pack)]);
    const cancel = StrTools.getLocalText(Texts.CANCEL);
    const offer = { item: pack.item, price: priceOf(pack), buy: () => this._buy(pack) };
    // A pack that is bought or not yet open, or a channel without payment, gets the description of
    // the item instead.
    if (pack.tip && PfApi.getMe().canPay()) PreCardTips.getMe().showTips(offer, title, cancel);
    else box.explain();
  }

  private _buy(pack: PreCardDay | null): void {
    if (!pack) return;
    const { param2 } = pack.tpl;
    const goods = ReChargeTpl.queryByID(param2);
    if (goods) EconomySrv.gotoPrepay(goods);
    else
      NetUtils.submitErrorInfo(
        ['PreCardAct.mouse_click 错误日志:', 'mydb_recharge_tbl 缺少数据', `[tpl.param2]${param2}`].join('\n'),
      );
  }

  // --- Time and red dots
  loop(ms: number, text: string): void {
    const { _ui } = this;
    // At zero the text is emptied. The tab is read on each tick, so the wording follows a switch
    // of tabs without a restart.
    const words = ms > 0 ? StrTools.getLocalText(this._isSale ? SALE_LEFT : LOGIN_IN, [text]) : '';
    _ui.htmlTime.innerHTML = StrTools.formatHTML(words);
  }

  /** The dot of the packs is on while one calls that the player hasn't looked at. */
  checkTab(): void {
    const { buylog, logindays } = this._state;
    // Reads the state and not the tip of the boxes, because preview data carries no tip and the
    // dot should show from that tab too. logindays > i is the same as logindays >= day, as day is
    // i + 1.
    const calls = this._boxes.some((box, i) => box.isCalling && logindays > i && !isBought(buylog, i + 1));
    this._ui.imgTip.visible = calls && PfApi.getMe().canPay();
    this.checkTip();
  }

  protected override checkTip(): void {
    // Until the view exists there is no imgTip to read, and the packs count as calling. Afterwards
    // checkTab sets imgTip first and then comes here.
    const sells = this.uiLoader?.view?.imgTip.visible ?? true;
    this.Master.updateSubActTip(this.MAIN_TYPE, this.SUB_TYPE, false, sells);
  }
}

/**
 * Goods missing from the recharge table count as 0, so a price can still be drawn.
 */
const yuanOf = ({ tpl }: PreCardDay): number => ReChargeTpl.queryByID(tpl.param2)?.needMoney ?? 0;

/** As the channel shows money. */
const priceOf = (pack: PreCardDay): string => PfApi.getMe().rmb2PFMoneyDesc(yuanOf(pack));
