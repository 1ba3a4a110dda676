/*
 * Runs the box event from two pieces of server state: `_fengshenData` for the box and `_info` for
 * the star packs. The getters derive everything else from them at each read, so a handler only
 * replaces the state and then repaints, with `refreshPanel` for the box and `refreshStar` for the
 * packs. Taps send requests and change nothing themselves; the answer comes back through
 * `changeResponse`, which also starts the effects. Box and packs belong to two sub-events with ids
 * of their own, which must not be mixed up.
 */
import type { PointerInput } from '#engine';
import type { SkEffect } from '#game';
import {
  ActFrameManager,
  ActivitySubTpl,
  ActivityType,
  askToPay,
  BitTools,
  BtnID,
  HTMLColor,
  IntroPanel,
  MessageBox,
  MyLogicData,
  NewSerType,
  RDBinder,
  RDType,
  ResGetTools,
  SendMsgTools,
  StrTools,
  SysRef,
  Texts,
  UITools,
} from '#game';
import type { pbFengshenBoxRet, pbFengshenBoxSync, stLeftRedDot, stQueryDetailOAInfo_RET } from '#netData';
import { PfApi } from '#src/pf/PfApi';
import { fengshenbox1UI } from '#views';
import { FengshenBoxRwdPanel } from './FengshenBoxRwdPanel';
import { FengshenBoxTpl } from './FengshenBoxTpl';
import { FenShenBoxPreview } from './FenShenBoxPreview';
import type { StarPack } from './StarPackCell';

/**
 * The currency type under which the player's wealth counts the stars.
 */
const STARS = 72;
/** Results of what was asked. */
const Result = { RAISED: 5, TAKEN: 6, REDRAWN: 8, OPENED: 9 } as const;
/** Premium currency for a yuan. */
const RATE = 10;
const RULES = 1413; // 1. 每日可以免费开启宝匣，品质越高，奖励越好。 2. 消耗封神星可以提升宝匣品…
const HAD = 2028; // 礼包已领取
const TAKE_FIRST = 2029; // 请先领取当前的奖励
const TOO_FEW_STARS = 2030; // 封神星不足
const ASK_OPEN = 2021; // 宝匣还能提升品质，确定现在开启吗？
const ASK_AGAIN = 2023; // 是否花费&0&鸣玉重置本次奖励？
const ASK_RAISE = 2032; // 是否消耗&0&颗封神星提升宝匣品质？
const TAKE = 2025; // 领取奖励
const OPEN = 692; // 开启宝箱
const PER_DAY = 2026; // 每日可开启&0&次
const RAISE = 2027; // 提升品质
/**
 * The full length that `barOf` measures in; dividing by it gives the bar a value from 0 to 1.
 */
const BAR = 600;

/** The treasure box: stars make it better, it is opened for a set of gifts, and these can be drawn again. */
export class FengshenBoxManager extends ActFrameManager<fengshenbox1UI> {
  readonly MainID = [ActivityType.FEGNSHEN_BOX];
  readonly ButtonID = BtnID.FENGSHEN_BOX;
  /**
   * Null until the first sync; the getters then act as for quality 1 with nothing drawn or taken.
   */
  private _fengshenData: pbFengshenBoxSync | null = null;
  /**
   * Null until the packs' details arrive; until then no pack counts as taken, and today's payments
   * alone decide which can be claimed.
   */
  private _info: stQueryDetailOAInfo_RET | null = null;
  /**
   * The effect that `_stopEffect` has to end before another one takes its place.
   */
  private _eff: SkEffect | null = null;

  constructor() {
    super(fengshenbox1UI);
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({
      '28.22': this.updateInfo,
      '28.216': this.changeResponse,
      '28.219': this.updataFengShenData,
      updateChargeData: this._paid,
      updateBagWealth: ({ type }) => Number(type) === STARS && this.refreshPanel(),
    });
  }

  get RdType(): number {
    return RDType.FENGSHEN_BOX;
  }

  // --- How the box stands
  /** Known before the window is opened: its dot tells of a box that waits. */
  private get _boxTpls(): readonly FengshenBoxTpl[] {
    const event = this.getFindOpenActivityInfo(ActivityType.FEGNSHEN_BOX, NewSerType.FENGSHEN_BOX);
    return event ? FengshenBoxTpl.getArrByMainID(event.mainID) : [];
  }
  /**
   * A quality of 0 reads as 1, like a missing one. The result is null while the event isn't open,
   * as there are no rows to search.
   */
  private get _tpl(): FengshenBoxTpl | null {
    const quality = this._fengshenData?.quality || 1;
    return this._boxTpls.find((tpl) => tpl.quality === quality) ?? null;
  }
  private get _pending(): pbFengshenBoxSync['infos'] {
    return this._fengshenData?.infos ?? [];
  }
  private get _stars(): number {
    return MyLogicData.data.wealth.getNumByType(STARS);
  }
  /**
   * Drawn gifts block a raise until they are taken, and a `nextQua` of 0 ends it at the top.
   */
  private get _canRaise(): boolean {
    const { _tpl: tpl } = this;
    return !!tpl?.nextQua && !this._pending.length && this._stars >= tpl.star;
  }
  private get _hasBoxes(): boolean {
    return (this._fengshenData?.GetNums ?? 0) < (this._tpl?.count ?? 0);
  }

  /** Yuan. */
  private get _paidToday(): number {
    // The day's total is counted in premium currency: 60 there is 6 yuan here, comparable with a
    // pack's `need`.
    return (SysRef.reChargeData.Data?.nDayMoney ?? 0) / RATE;
  }

  /**
   * Each pack has one bit in both masks, at `subID - 1`, so pack 3 looks at bit 2. The stars are
   * the second part of `rwd0`: "5_30" gives 30.
   */
  get packs(): readonly StarPack[] {
    const subid = this.getSubID(ActivityType.FEGNSHEN_BOX, NewSerType.FENGSHEN_BOXZI);
    const pf = PfApi.getMe();
    return ActivitySubTpl.queryByMainID(subid).map(({ param1: need, rwd0, subID }) => {
      const has = (bits = 0): boolean => BitTools.getBitBoolean(bits, subID - 1);
      const hasGet = has(this._info?.awardedBit);
      return {
        subID,
        need,
        hasGet,
        price: pf.changePriceUnit(pf.rmb2PFMoneyDesc(need, false), false),
        stars: Number(rwd0.split('_')[1]),
        // The payment may be known before the event counts it.
        canGet: !hasGet && (has(this._info?.canAwardBit) || this._paidToday >= need),
      };
    });
  }

  // --- News
  protected override updateSubActState(body: stLeftRedDot): void {
    super.updateSubActState(body);
    if (body.mainid === ActivityType.FEGNSHEN_BOX) this._ask();
    this.refreshPanel();
  }

  /**
   * Without an id above 0 there is no pack event to ask about.
   */
  private _ask(): void {
    const subid = this.getSubID(ActivityType.FEGNSHEN_BOX, NewSerType.FENGSHEN_BOXZI);
    if (subid > 0) this.sendRpcNotice('28.21', { mainid: ActivityType.FEGNSHEN_BOX, subid });
  }

  /**
   * Details of other events come by the same message, so both ids must match before `_info` is
   * replaced.
   */
  updateInfo(info: stQueryDetailOAInfo_RET): void {
    const { mainid, subid, thecode } = info;
    if (thecode !== 0 || mainid !== ActivityType.FEGNSHEN_BOX) return;
    if (subid !== this.getSubID(mainid, NewSerType.FENGSHEN_BOXZI)) return;
    this._info = info;
    this.refreshStar();
  }

  updataFengShenData(data: pbFengshenBoxSync): void {
    this._fengshenData = data;
    this.refreshPanel();
  }

  /**
   * The answer holds only what changed and is merged into the known state, so without that state
   * it is dropped. The order is state, panel, effect: the repaint calls `standEff`, which would
   * stop an effect started before it.
   */
  changeResponse({ ErrorCode, infos, quality }: pbFengshenBoxRet): void {
    const { _fengshenData: data } = this;
    if (!data) return;
    if (ErrorCode === Result.RAISED) this._fengshenData = { ...data, quality };
    else if (ErrorCode === Result.TAKEN) {
      // The server's new state may have come first.
      const GetNums = data.GetNums + Number(data.infos.length > 0);
      // Counts the box only if its gifts are still here: with 1 taken and gifts waiting it becomes
      // 2, but if a sync has already emptied `infos`, the count it brought stays.
      this._fengshenData = { ...data, infos: [], GetNums, quality: 1 };
    } else if (ErrorCode === Result.REDRAWN) this._fengshenData = { ...data, infos, resetNums: data.resetNums + 1 };
    else if (ErrorCode === Result.OPENED) this._fengshenData = { ...data, infos };
    else {
      // Any other code is a refusal: the player is told, and the state stays as it was.
      SendMsgTools.msgByOper('28.216', ErrorCode);
      return;
    }
    this.refreshPanel();
    if (ErrorCode === Result.RAISED) this.upLvEff();
    else if (ErrorCode !== Result.TAKEN) this.openEff();
  }

  private _paid(): void {
    this.refreshStar();
    if (this.isOpen) this._ask();
  }

  // --- The panel
  protected override initPanel(): void {
    const { _ui } = this;
    // A tap on the shield skips the rest of the opening effect.
    _ui.imgShield.on('click', this, this.openEffCall);
    // Each gift of a box is as likely as the others.
    _ui.btnOdds.odds = () => ({
      chances: (this._tpl?.rwd ?? []).map(({ dwBaseId, dwCount }) => ({ item: dwBaseId, count: dwCount, weight: 1 })),
    });
    for (const i of [1, 2, 3] as const) _ui[`shop${i}`].on('click', this, () => this.getStars(i));
  }

  protected override afterOpen(): void {
    this.ask();
    this.refreshPanel();
    this.refreshStar();
  }

  protected override afterClose(): void {
    super.afterClose();
    this._stopEffect();
  }

  protected override mouse_click({ target: { name } }: PointerInput): void {
    this.tapped(name, {
      btnUp: () => this.upLv(),
      btnOne: () => {
        // One button does both: `showRwdPanel` returns false when no gifts wait, and only then is
        // a box opened.
        if (!this.showRwdPanel(false)) this.raffle();
      },
      btnIntro: () => IntroPanel.getMe().showIntro(RULES),
      btnGift: () =>
        FenShenBoxPreview.getMe().showPanel(this.getSubID(ActivityType.FEGNSHEN_BOX, NewSerType.FENGSHEN_BOX)),
    });
  }

  refreshPanel(): void {
    // Comes before the check for an open window, since the red dot must be right while it is
    // closed too.
    this.checkTip();
    const { _tpl: tpl } = this;
    if (!this.isOpen || !tpl) return;
    const { _hasBoxes: hasBoxes, _pending: pending, _ui } = this;
    const { getLocalText } = StrTools;
    _ui.btnOne.label = getLocalText(pending.length ? TAKE : OPEN);
    // Gifts that wait can still be taken after the day's last box was counted.
    _ui.btnOne.disabled = !hasBoxes && !pending.length;
    _ui.labTip.text = getLocalText(PER_DAY, [tpl.count]);
    _ui.labTip.visible = _ui.imgTipOne.visible = hasBoxes;
    _ui.btnUp.label = getLocalText(tpl.nextQua ? RAISE : Texts.TOP_LEVEL);
    _ui.btnUp.disabled = !tpl.nextQua;
    _ui.boxCost1.visible = tpl.nextQua > 0;
    _ui.labNeed.text = `${this._stars}/${tpl.star}`;
    _ui.labNeed.color = this._stars < tpl.star ? HTMLColor.NORMAL_RED : HTMLColor.NORMAL_WHITE;
    _ui.imgTipUp.visible = this._canRaise;
    _ui.labCnt.text = `${this._stars}`;
    // While it opens, nothing else moves.
    if (_ui.imgShield.visible) return;
    // The view is named by quality and state: "3_1" is quality 3 with gifts waiting, "3_0"
    // without.
    const gift = UITools.showViewSwitcherByName(_ui.Gift, `${tpl.quality}_${pending.length ? 1 : 0}`);
    _ui.nameGift.text = tpl.name;
    if (gift) _ui.Gift.visible = true;
    this.standEff(pending.length > 0);
  }

  /** The packs, and how far today's payments reach. */
  refreshStar(): void {
    this.checkTip();
    if (!this.isOpen) return;
    const { _ui, packs } = this;
    for (const pack of packs) {
      // The packs' sub ids must be 1 to 3, as they name the shop nodes.
      const i = pack.subID as 1 | 2 | 3;
      _ui[`shop${i}`].dataSource = pack;
      // While recharging is shut, a pack shows only if it can be claimed.
      _ui[`shop${i}`].visible = pack.canGet || !SysRef.rechargeManager.isShut;
    }
    _ui.boxPaid.visible = _ui.proStar.visible = !SysRef.rechargeManager.isShut;
    _ui.proStar.value =
      barOf(
        this._paidToday,
        packs.map(({ need }) => need),
      ) / BAR;
    // Milliseconds left, from a start in seconds and a length in days: two days into seven leave 5
    // × 86,400 × 1000 = 432,000,000.
    this.Time = this._info
      ? 1000 * (this._info.begintime + 86_400 * this._info.duretime - MyLogicData.data.srvSysSec)
      : 0;
  }

  getStars(index: number): void {
    const pack = this.packs.find(({ subID }) => subID === index);
    const mainid = this.getSubID(ActivityType.FEGNSHEN_BOX, NewSerType.FENGSHEN_BOXZI);
    if (!pack) return;
    if (pack.hasGet) SendMsgTools.messageLocalText(HAD);
    else if (pack.canGet) {
      this.sendRpcNotice('28.12', { mainid, subid: index });
      // `hasGet` comes from `_info` alone, so the details are asked for again after a claim.
      this._ask();
    } else SysRef.rechargeManager.openMe();
  }

  // --- What the player does with the box
  raffle(): void {
    const { _fengshenData: data, _boxTpls: tpls } = this;
    // An empty list must stop here, or `Math.max` below would yield -Infinity.
    if (!data || !tpls.length) return;
    const open = (): void => this.sendRpcNotice('28.213');
    // Opening below the best quality gives up further raises, so it asks first; at the best
    // quality it opens at once.
    if ((data.quality || 1) < Math.max(...tpls.map(({ quality }) => quality)))
      MessageBox.showMsg(StrTools.getLocalText(ASK_OPEN), open);
    else open();
  }

  upLv(): void {
    const { _tpl: tpl } = this;
    if (!tpl) return;
    if (this._pending.length) SendMsgTools.messageLocalText(TAKE_FIRST);
    else if (this._stars < tpl.star) SendMsgTools.messageLocalText(TOO_FEW_STARS);
    else MessageBox.showMsg(StrTools.getLocalText(ASK_RAISE, [tpl.star]), () => this.sendRpcNotice('28.217'));
  }

  /** Draws the gifts again. */
  getReset(): boolean {
    const { _fengshenData: data, _tpl: tpl } = this;
    // With a `resetCount` of 2, drawing again is possible at 0 and 1 redraws, not at 2. True means
    // that the question was put, not that the gifts were redrawn.
    if (!data || !tpl || !this._pending.length || !this._hasBoxes || data.resetNums >= tpl.resetCount) return false;
    const [id, count] = tpl.costStr.split('_').map(Number);
    askToPay(StrTools.getLocalText(ASK_AGAIN, [count]), { id, count }, () => this.sendRpcNotice('28.214'));
    return true;
  }

  showRwdPanel(showAni = true): boolean {
    const { _fengshenData: data, _pending: pending, _tpl: tpl } = this;
    if (!pending.length || !tpl || !data) return false;
    const [type, value] = tpl.costStr.split('_').map(Number);
    const mayDraw = data.resetNums < tpl.resetCount;
    FengshenBoxRwdPanel.getMe().showPanel(pending, this._hasBoxes, mayDraw, { type, value }, showAni);
    return true;
  }

  // --- Effects
  standEff(isPending: boolean): void {
    // Runs even when nothing waits, so calling this with false just clears the effect.
    this._stopEffect();
    const id = isPending ? this._tpl?.standEffId : '';
    if (id) this._eff = ResGetTools.playSkEffect(this._ui.imgEff, id, 'texiao', true);
  }

  openEff(): void {
    if (!this.isOpen) return;
    this._stopEffect();
    const id = this._tpl?.openEffId;
    const done = (): void => this.openEffCall();
    this._eff = id ? ResGetTools.playSkEffect(this._ui.imgEff, id, 'texiao', false, 0, true, done) : null;
    // Must be set before `openEffCall`, which does nothing without the shield; with no effect to
    // wait for, that call follows at once.
    this._ui.imgShield.visible = true;
    if (!this._eff) this.openEffCall();
  }

  /** The box is open. */
  openEffCall(): void {
    // Both the effect's end and a tap lead here. Whichever comes first hides the shield, so the
    // other does nothing and the gifts are shown once.
    if (!this.isOpen || !this._ui.imgShield.visible) return;
    this._ui.imgShield.visible = false;
    this.standEff(true);
    this.showRwdPanel();
  }

  upLvEff(): void {
    // Not kept in `_eff`, so `_stopEffect` doesn't end it.
    if (this.isOpen && this._tpl) ResGetTools.playSkEffect(this._ui.imgEff, this._tpl.standEffId);
  }

  private _stopEffect(): void {
    const { _eff: effect } = this;
    // Cleared before the effect is destroyed, so a call made during that finds nothing left to
    // destroy.
    this._eff = null;
    effect?.destroy();
  }

  // --- Red dots
  override checkTip(): void {
    super.checkTip();
    // Before the first sync the dot is left as it is.
    if (!this._fengshenData) return;
    const isOn = this.actIsOpen && (this._hasBoxes || this._canRaise || this.packs.some(({ canGet }) => canGet));
    RDBinder.sendTip(this, this.RdType, isOn);
  }
}

/** The width of the bar: each pack stands at the end of a third. */
export function barOf(paid: number, needs: readonly number[]): number {
  // `needs` must rise, as each third is shared out over the distance from the need before. With
  // needs of 6, 30 and 68, a payment of 18 passes the first third of 200 and goes 12 of 24 into
  // the second: 200 + 100 = 300.
  const third = BAR / needs.length;
  let width = 0;
  let before = 0;
  for (const need of needs) {
    if (paid <= need) return width + Math.floor((third * (paid - before)) / (need - before));
    width += third;
    before = need;
  }
  // Reached when the payment exceeds the last need, which gives the full bar, or with no needs at
  // all, which gives 0.
  return width;
}
