/*
 * Runs the daily box from its coming to its last gift. The server's news is kept in `_info`, from
 * which the dots, buttons and steps are worked out anew each time. Opening is played here first:
 * the box moves, the icons fly to their places, and only when the last has landed is the server
 * told. Taking for free or buying comes after that. `setOpen` ties it to the hours of the day: it
 * closes the panel outside them and books its own next call.
 */
import type { Button, PointerInput } from '#engine';
import { Tween, timer } from '#engine';
import type { GridEntry, SkEffect } from '#game';
import {
  EconomySrv,
  FramedPanel,
  GamePlayTpl,
  IconGrid,
  IntroPanel,
  ItemTool,
  RDBinder,
  RDType,
  ReChargeTpl,
  ResGetTools,
  SendMsgTools,
  StrTools,
  SysRef,
  Texts,
  Time,
  TimerCountMode,
  TimerServer,
  UITools,
} from '#game';
import type { pbSyncTongzi, stBaseItemInfo } from '#netData';
import { xianshizi8UI } from '#views';
import { LuckyBoxTpl } from './LuckyBoxTpl';
import type { Step } from './luckBoxRules';
import { BoxAsk, FROM, filledBar, ITEMS, PRICE, STEPS, stepsOf, UNTIL, untilNextCheck } from './luckBoxRules';

const ICON_DOT = 361;
const BOX = '1132';
const LIGHT = '1170';
const OPEN = 692; // 开启宝箱
const TOMORROW = 693; // 明天再来
const COUNT = 694; // 累计&0&次
const RULES = 1108; // 1. 童子每天上午十点来，晚上十点走，带来一只匣子。 2. 打开匣子不花钱。里面…
const WORDS = 1520; // 打开看看，喜欢就全部带走。
/** Global parameter: free boxes of a day beside the first. */
const MORE_FREE = 1338; // 幸运盒除首次外的免费领取次数
/** Side of an icon. */
const SIDE = 100;
/** Ms between two icons that fly. */
const PAUSE = 100;
/** Ms until the hidden ones show. */
const REVEAL = 2500;
/** Around the preview of a gift. */
const MARGIN = 16;
/** How far left of its button the preview stands. */
const ASIDE = 79;

/** A box a day: whoever opens it sees what it holds, and takes all of it for free or for a small price. */
export class LuckBoxManager extends FramedPanel<xianshizi8UI> {
  static override readonly FUN_ID: number = 67018000;
  private _info: pbSyncTongzi | null = null;
  /**
   * Whether the box is open. The server sets it, but so does the last icon that lands, ahead of
   * the server's answer.
   */
  private _isdraw = false;
  /** The box opens before the player's eyes. */
  private _waitRet = false;
  private _box: SkEffect | null = null;
  /**
   * Kept so that closing the panel can stop and destroy icons that are still on their way.
   */
  private _flying: IconGrid[] = [];
  private readonly _time = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hour]:[mm]:[ss]');

  constructor() {
    super(xianshizi8UI);
    this._time.timerListener = (_rest, text) => {
      this._ui.labTime.text = text;
    };
  }

  protected override initManager(): void {
    SysRef.bottomViewManager.registerBottomView(this, this.bindToBottomView, [RDType.LUCK_BOX_ZI, ICON_DOT]);
    SysRef.funcopenManager.registerFunOpenListener(this.FUN_ID, () => this.setOpen());
    this.follow({ '2.84': this._told, '28.29': this._nextDay, masterLevelChange: this.setOpen });
    this.followOpen({
      '2.86': this._mayBuy,
      '2.164': ({ errcode }) => SendMsgTools.msgByOper('2.164', errcode),
    });
  }

  // --- When it is there
  /** Between two hours of each day. */
  get getIsOpen(): boolean {
    // The first hour belongs to it and the last does not: with 10 and 22, it is there at 21:59 and
    // gone at 22:00.
    const { hour } = Time.now;
    const [from, until] = [FROM, UNTIL].map(GamePlayTpl.queryValueByID);
    return SysRef.funcopenManager.sysAvailable(this.FUN_ID) && hour >= from && hour < until;
  }
  override nonActivityOpen(): boolean {
    return this.getIsOpen;
  }

  /**
   * Each call books the next one, so the box comes and goes at its hours without any news from the
   * server.
   */
  setOpen(): void {
    for (const info of this.bottomViewInfo.values()) this.checkBottomViewOpen(info);
    if (!this.getIsOpen) this.closeMe();
    this.checkTip();
    const { now } = Time;
    const [from, until] = [FROM, UNTIL].map(GamePlayTpl.queryValueByID);
    timer.once(untilNextCheck(now.ms - now.startOfDay().ms, from, until), this, this.setOpen);
  }

  private _nextDay(): void {
    this.closeMe();
    this.setOpen();
  }

  // --- What the server tells
  private _told(info: pbSyncTongzi): void {
    this._info = info;
    this._isdraw = info.isdraw;
    // Comes before the refresh because it may close the panel, which then needs none.
    this.setOpen();
    if (this.isOpen) this.refreshPanel(true);
  }

  private get _isFree(): boolean {
    return !!this._info?.freebuycount;
  }
  private get _isTaken(): boolean {
    return !!this._info?.buyedcount;
  }
  /**
   * Before the first news, it reckons with no days and no gifts taken.
   */
  private get _steps(): readonly Step[] {
    const { accday = 0, hasGet = 0 } = this._info ?? {};
    return stepsOf(STEPS.map(GamePlayTpl.queryValueByID), accday, hasGet);
  }
  /** It waits to be opened or taken. */
  private get _waits(): boolean {
    // An unopened box waits even if it will cost something. Once it is open, only a free one does:
    // a price alone keeps no dot lit.
    return !!this._info && !this._isTaken && (this._isFree || !this._isdraw);
  }

  checkTip(): void {
    const isOn = this.getIsOpen && (this._waits || this._steps.some(({ isDue }) => isDue));
    RDBinder.sendTip(this, ICON_DOT, isOn);
    RDBinder.sendTip(this, RDType.LUCK_BOX_ZI, isOn);
  }

  // --- The panel
  protected override initPanel(): void {
    const { _ui } = this;
    _ui.htmllabel.innerHTML = StrTools.formatHTMLById(WORDS);
    // The press comes before the click, so a tap on another icon hides the old preview and then
    // shows its own.
    _ui.on('mousedown', this, () => this._showPreview(false));
    // It opens by a tap on itself, too.
    _ui.boxChest.on('click', this, () => this._isdraw || this._openOrTake());
    for (const [i, icon] of this._icons.entries()) icon.on('click', this, () => this.showBoxRwd(i));
  }

  protected override afterOpen(): void {
    this._playBox('idle');
    this.refreshPanel(true);
    const { now } = Time;
    // Counts down from now to the closing hour of today.
    this._time.startCount(now.at(GamePlayTpl.queryValueByID(UNTIL)).ms - now.ms);
  }

  protected override afterClose(): void {
    this._time.stopCount();
    // Must come before the box is disposed of: if that ends the motion, `_playBox`'s callback
    // finds false here and lets no icons fly. A box closed halfway was not reported as opened, so
    // it can be opened again.
    this._waitRet = false;
    this._box?.dispose();
    this._box = null;
    for (const icon of this._flying) {
      // The flight is stopped first, so that it neither moves a destroyed icon nor lands it.
      Tween.clearAll(icon);
      icon.destroy();
    }
    this._flying = [];
    timer.clear(this, this._reveal);
    this._ui.imgMask.visible = false;
  }

  protected override mouse_click({ target }: PointerInput): void {
    const { _ui } = this;
    // -1 for whatever is not one of the three gift buttons. The request for a gift does not say
    // which one is meant.
    const step = this._buttons.indexOf(target as Button);
    if (target === _ui.btnGet) this._openOrTake();
    else if (target === _ui.btnBuy) this.sendRpcNotice('2.85');
    else if (target === _ui.btnTip) IntroPanel.getMe().showIntro(RULES);
    else if (step >= 0 && this._steps[step].isDue) this.sendRpcNotice('2.150');
  }

  private get _buttons(): readonly Button[] {
    const { btnRwd0, btnRwd1, btnRwd2 } = this._ui;
    return [btnRwd0, btnRwd1, btnRwd2];
  }
  private get _icons(): readonly IconGrid[] {
    const { itemIcon0, itemIcon1, itemIcon2 } = this._ui;
    return [itemIcon0, itemIcon1, itemIcon2];
  }

  // --- Opening
  private _openOrTake(): void {
    // An unopened box starts its motion, and a second tap meanwhile only gets the words to wait.
    // An open one is taken here if it is free; otherwise buying is left to `btnBuy`.
    if (!this._info || this._isTaken) return;
    if (this._isdraw) {
      if (!this._waitRet && this._isFree) this.sendRpcNotice('2.164', { operate: BoxAsk.TAKE });
    } else if (this._waitRet) SendMsgTools.messageLocalText(Texts.WAIT);
    else {
      this._waitRet = true;
      // It also ends with the panel.
      this._playBox('open', () => this._waitRet && this._flyOut());
    }
  }

  private _playBox(motion: string, ended?: () => void): void {
    // Only one motion stands in the place of the box, so the old one goes first.
    this._box?.dispose();
    this._box = ResGetTools.playSkEffect(this._ui.manghePos, BOX, motion, !ended, 0, true, ended);
  }

  /** One after another they leave the box for their places. */
  private _flyOut(): void {
    const { _ui } = this;
    this._playBox('idle');
    // The icons are children of the panel, so their start has to be reckoned in its coordinates
    // and not in those of the box.
    const { x, y } = _ui.manghePos.localToLocal(-30, -20, _ui);
    this._flying = this._items.map((item, i) => {
      const icon = _ui.addChild(new IconGrid(item, SIDE, SIDE));
      Object.assign(icon, { x, y });
      // The first leaves at once, the third after 200 ms.
      const delay = PAUSE * i;
      const onCompleted = () => this._land(i);
      const end = { endOffsetX: 10, endOffsetY: 10 };
      const place = _ui.itemArray.getCell(i) ?? _ui.itemArray;
      UITools.flyUI(icon, place, { delay, ...end, delOnCompleted: true, onCompleted });
      return icon;
    });
  }

  private _land(index: number): void {
    // Fills the places up to this icon: the one with index 1 leaves two filled and the others
    // empty.
    this._ui.itemArray.array = this._inPlace(index + 1);
    if (index < this._items.length - 1) return;
    // Both are set before the panel is refreshed, as buttons and dots depend on them.
    this._isdraw = true;
    this._waitRet = false;
    if (this._hidden.length) this._showLight();
    else this.refreshPanel();
    this.sendRpcNotice('2.164', { operate: BoxAsk.OPENED });
  }

  /** Something more lies at the bottom. */
  private _showLight(): void {
    const { boxEff, imgMask } = this._ui;
    // While the mask is visible, `refreshPanel` keeps the hidden gifts out of sight, even if news
    // from the server comes before the light is over.
    imgMask.visible = true;
    imgMask.alpha = 0;
    Tween.to(imgMask, { alpha: 1 }, 500);
    ResGetTools.playSkEffect(boxEff, LIGHT, 'texiao', false);
    timer.once(REVEAL, this, this._reveal);
  }

  private _reveal(): void {
    // Goes before the refresh, which would otherwise still hold the hidden gifts back.
    this._ui.imgMask.visible = false;
    this.refreshPanel();
  }

  private _mayBuy({ thecode }: { readonly thecode: number }): void {
    // Any code but 0 is a refusal and is told as such; payment starts only after a 0.
    if (thecode) SendMsgTools.msgByOper('2.86', thecode);
    else EconomySrv.rechargeGoods(GamePlayTpl.queryValueByID(PRICE));
  }

  // --- What it shows
  private get _items(): readonly GridEntry[] {
    return (this._info?.items ?? []).map(entryOf);
  }
  private get _hidden(): readonly GridEntry[] {
    return (this._info?.hideitems ?? []).map(entryOf);
  }

  /** The first ones, and empty places for the rest. */
  private _inPlace(count: number): GridEntry[] {
    const { _isTaken: got, _items } = this;
    // Places beyond `count`, or beyond what the box holds, get `NOTHING`, so the list always has
    // `ITEMS` entries.
    return Array.from({ length: ITEMS }, (_, i) => (i < count && _items[i] ? { ..._items[i], got } : NOTHING));
  }

  refreshPanel(needReList = false): void {
    const { _info: info, _isFree, _isTaken, _isdraw, _ui } = this;
    if (!info) return;
    // While the box opens, the list belongs to `_land`: news in between must not fill it early or
    // empty it.
    if (needReList && !this._waitRet) _ui.itemArray.array = this._inPlace(_isdraw ? ITEMS : 0);
    _ui.listPrevRwd.array = this._hidden.map((item) => ({ ...item, got: _isTaken }));
    _ui.boxPrevRwdDB.visible = _isdraw && !_ui.imgMask.visible && this._hidden.length > 0;
    _ui.btnGet.label = this._nextStep;
    // Before the opening this button can always be pressed; afterwards only for a free box that
    // was not taken.
    _ui.btnGet.disabled = _isdraw && (_isTaken || !_isFree);
    const isOver = _isFree || _isTaken;
    const price = ReChargeTpl.queryByID(GamePlayTpl.queryValueByID(PRICE))?.name ?? '';
    _ui.btnBuy.label = _isTaken ? StrTools.getLocalText(Texts.CLAIMED) : price;
    // Buying needs an open box that is neither free nor taken.
    _ui.btnBuy.disabled = isOver || !_isdraw;
    // Grows as the free boxes are used: with a parameter of 2 and one left, 2 + 1 - 1 gives 2. It
    // is 0 when the box has to be bought.
    _ui.labTimes.text = `${isOver ? GamePlayTpl.queryValueByID(MORE_FREE) + 1 - info.freebuycount : 0}`;
    _ui.imgTip.visible = this._waits;
    this.reReachRwds();
  }

  /** What the button does now. */
  private get _nextStep(): string {
    const { getLocalText } = StrTools;
    if (!this._isdraw) return getLocalText(OPEN);
    if (this._isTaken) return getLocalText(Texts.CLAIMED);
    return getLocalText(this._isFree ? Texts.CLAIM : TOMORROW);
  }

  /** Gifts for many boxes. */
  reReachRwds(): void {
    const { _buttons, _steps, _ui } = this;
    for (const [i, { isDue, isGot, need }] of _steps.entries()) {
      // The button and its mark show only while the gift is due; the icon stays and turns grey
      // once it is taken.
      _buttons[i].visible = [_ui.imgTip0, _ui.imgTip1, _ui.imgTip2][i].visible = isDue;
      [_ui.labTimes0, _ui.labTimes1, _ui.labTimes2][i].text = StrTools.getLocalText(COUNT, [need]);
      const icon = this._icons[i];
      // The icon stands for the whole gift with its first item; `showBoxRwd` shows all of them.
      const [first] = ItemTool.splitAsItems(LuckyBoxTpl.getRwdArr(i));
      if (first) icon.dataSource = first as GridEntry;
      icon.gray = isGot;
    }
    const { width, x } = _ui.proRwd;
    const needs = _steps.map(({ need }) => need);
    // Measured from the left end of the bar, so that its filling can be matched to the buttons
    // above the days they need.
    const places = _buttons.map((button) => button.x - x);
    _ui.proRwd.value = filledBar(needs, this._info?.accday ?? 0, places, width);
  }

  /** All of a gift, beside its button. */
  showBoxRwd(index: number): void {
    const { imgPreviewBG, listPrivew } = this._ui;
    const items = ItemTool.splitAsItems(LuckyBoxTpl.getRwdArr(index));
    listPrivew.array = items;
    listPrivew.width = items.length * SIDE;
    imgPreviewBG.width = listPrivew.width + 2 * MARGIN;
    // Three items make a list of 300 and a ground of 332. If that would run past the right edge,
    // it is moved left until it ends there.
    imgPreviewBG.x = Math.min(this._buttons[index].x - ASIDE, this._ui.width - imgPreviewBG.width);
    this._showPreview(true);
  }

  private _showPreview(on: boolean): void {
    this._ui.imgPreviewBG.visible = on;
  }
}

/**
 * One entry shared by all empty places, so nobody may change it; `_inPlace` copies only real
 * items.
 */
const NOTHING = { dwBaseId: 0 } as GridEntry;
/**
 * The count passes through `Number`, so the cells get a plain number in whatever form the message
 * carries it.
 */
const entryOf = ({ itemcount, itemid }: stBaseItemInfo): GridEntry =>
  ({ dwBaseId: itemid, dwCount: Number(itemcount) }) as GridEntry;
