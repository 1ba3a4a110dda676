/*
 * Draws a pass on two tabs, a track of rewards for login days and gifts for heroes met, and keeps
 * the red dots of both. The pass state comes with '13.39'; a subclass adds the kind of pass, when
 * it runs and its gifts. New state goes through initView, which redraws the window if it is open
 * and checks the dots in either case. Claims leave as messages, and nothing is marked as claimed
 * until the news comes back.
 */
import type { PointerInput } from '#engine';
import type { PassRow } from '#game';
import {
  claimPlace,
  FramedPanel,
  IntroPanel,
  isClaimable,
  MyLogicData,
  passRows,
  RDBinder,
  RewardBuy,
  RewardTpl,
  RewardType,
  SendMsgTools,
  SysRef,
  Texts,
  TimerCountMode,
  TimerServer,
} from '#game';
import type { pbWarHornfos, pbWarHornInfo } from '#netData';
import { huodongzi99UI } from '#views';
import type { HeroGift } from './HeroGiftCell';
import { isGiftOpen } from './HeroGiftCell';

/** The function of all passes. */
export const PASSES = 231;
/** The red dot of both windows. */
export const DOT = 435;
/**
 * Positions of the two tabs in tabBnt.
 */
const PASS = 0;
const HEROES = 1;
const RULES = 64668000; // 1. 每登录一天，战令前进一格。 2. 购买高级战令后，可以领取另一侧的奖励，结…
/** Room below the heroes for the way to the purchase. */
const BUY = 100;

/** A pass whose score are days of logins; who has bought it is also rewarded for meeting heroes. */
export abstract class HundredWindow extends FramedPanel<huodongzi99UI> {
  /** The kind of pass. */
  protected abstract readonly type: number;
  private _state: pbWarHornInfo | null = null;
  private readonly _ticker = new TimerServer(TimerCountMode.COUNT_DOWN, true, '');

  constructor() {
    super(huodongzi99UI);
    this._ticker.timerListener = (rest) => this.loop(rest);
  }

  /**
   * A subclass that overrides this must call it, or the pass state and the change of day would not
   * reach it.
   */
  protected override initManager(): void {
    this.follow({ '13.39': this._passTold, '28.29': this._newDay, masterLevelChange: this.checkTip });
    SysRef.funcopenManager.registerFunOpenListener(PASSES, () => this.checkTip());
  }

  /** Whether it runs now. */
  abstract isOpenTime(): boolean;
  /** What there is for heroes, in the order of the table. */
  protected abstract get gifts(): readonly HeroGift[];

  // --- How the player stands
  getIsActivition(): boolean {
    return this._state?.npay ?? false;
  }
  getBackInfoNowDay(): number {
    return this._state?.score ?? 0;
  }
  /** When the pass ends, in server seconds. */
  getnResetTime(): number {
    return this._state?.ntime ?? 0;
  }
  get hundredGrade(): number {
    // Also the key of the track's round in the table, so before any news the first round is shown.
    return this._state?.step ?? 1;
  }

  /** Once the other side is open, those to claim come first and those claimed last. */
  get rows(): readonly PassRow[] {
    const tpls = RewardTpl.roundsOf(this.type).get(this.hundredGrade) ?? [];
    const rows = passRows(tpls, this._state, this.getBackInfoNowDay(), this.getIsActivition());
    // A row is done only when both its free and its paid reward are taken; with one of them left
    // it does not count as claimed.
    const placeOf = ({ canGet, freeGot, rmbGot }: PassRow): number => claimPlace({ canGet, hasGet: freeGot && rmbGot });
    return this.getIsActivition() ? rows.toSorted((a, b) => placeOf(a) - placeOf(b)) : rows;
  }

  private get _rounds(): readonly number[] {
    // Distinct rounds in the order of the gifts; a tab's index points into this list and is not
    // the round's number.
    return [...new Set(this.gifts.map(({ round }) => round))];
  }

  // --- The panel
  protected override initPanel(): void {
    const { _ui } = this;
    _ui.tabBnt.on('select', this, () => this.initView());
    _ui.tabType.on('select', this, () => this.freshHeroBox());
  }

  protected override afterOpen(): void {
    // The round is chosen before drawing, so that the hero list opens on it.
    this._ui.tabType.selectedIndex = this.setSelectHeroIndex();
    this.initView();
  }

  protected override afterClose(): void {
    this._ticker.stopCount();
  }

  protected override mouse_click({ target: { name } }: PointerInput): void {
    this.tapped(name, {
      btnIntro: () => IntroPanel.getMe().showIntro(RULES),
      btnAct: () => this._buy(),
      btn01: () => {
        this._ui.tabBnt.selectedIndex = PASS;
      },
      btnTen: () => this.getAllKeyAward(),
    });
  }

  initView(): void {
    if (this.isOpen) {
      const { boxLadder, heroBox, tabBnt } = this._ui;
      boxLadder.visible = tabBnt.selectedIndex === PASS;
      heroBox.visible = tabBnt.selectedIndex === HEROES;
      this.freshHundredBox();
      this.freshHeroBox();
      // Both times are in seconds and the ticker gets milliseconds: 90 s left give 90,000. A pass
      // that has ended, or is not known yet, starts no countdown.
      const rest = 1000 * (this.getnResetTime() - MyLogicData.data.srvSysSec);
      if (rest > 0) this._ticker.startCount(rest);
    }
    // Outside the check for an open window, because the dot must also change while the window is
    // closed.
    this.checkTip();
  }

  private loop(rest: number): void {
    if (!this.isOpen) return;
    this._ui.labTime.text = TimerServer.getDownStrBySec2(rest);
    this._ui.labTimeStr.visible = rest > 0;
  }

  freshHundredBox(): void {
    const { _ui, rows } = this;
    // The track needs its own order again, since rows may have been sorted by what can be claimed.
    _ui.boxPass.dataSource = rows.toSorted((a, b) => a.tpl.order - b.tpl.order);
    _ui.listRwds.array = rows;
    RewardType.setBuyBtn(_ui.btnAct, this.type, null, rows.find(({ tpl }) => tpl.rechargeid)?.tpl.rechargeid);
  }

  freshHeroBox(): void {
    const { _ui } = this;
    // With rounds 1 and 2 the second tab has index 1 and shows round 2; an index without a round
    // falls back to round 1.
    const round = this._rounds[_ui.tabType.selectedIndex] ?? 1;
    const placeOf = (gift: HeroGift): number => claimPlace({ canGet: isGiftOpen(gift), hasGet: gift.hasGot });
    _ui.list1.array = this.gifts.filter((gift) => gift.round === round).sort((a, b) => placeOf(a) - placeOf(b));
    _ui.buy1.visible = !this.getIsActivition();
    // The list ends 100 higher while the way to the purchase is shown, and reaches the bottom once
    // the pass is paid.
    _ui.list1.bottom = _ui.buy1.visible ? BUY : 0;
    for (const [i, item] of _ui.tabType.items.entries()) {
      item.visible = i < this._rounds.length;
      // A tab beyond the last round gets undefined here, which matches no gift, so its dot stays
      // off.
      item.nodes.tip.visible = this._hasGift(this._rounds[i]);
    }
  }

  /** The first round with something to claim, the last one when all is claimed. */
  setSelectHeroIndex(): number {
    // An empty list also counts as all claimed, and the lower limit of 0 then keeps the index
    // valid. If gifts are left but none can be claimed, findIndex gives -1, which becomes the
    // first tab.
    if (this.gifts.every(({ hasGot }) => hasGot)) return Math.max(0, this._rounds.length - 1);
    return Math.max(
      0,
      this._rounds.findIndex((round) => this._hasGift(round)),
    );
  }

  private _hasGift(round: number): boolean {
    return this.gifts.some((gift) => gift.round === round && isGiftOpen(gift));
  }

  private _buy(): void {
    const [first] = RewardTpl.roundsOf(this.type).get(this.hundredGrade) ?? [];
    // The first row of the current round stands for the whole pass in the offer. Nothing opens
    // once the pass is paid or when the round has no rows.
    if (first && !this.getIsActivition()) RewardBuy.getMe().showMe(first);
  }

  getAllKeyAward(): void {
    // All claimable steps go out in a single message, named by their order in the track.
    const order = this.rows.filter(isClaimable).map(({ tpl }) => tpl.order);
    if (order.length) this.sendRpcNotice('13.62', { type: this.type, order });
    else SendMsgTools.messageLocalText(Texts.NOTHING_TO_CLAIM);
  }

  // --- News
  private _passTold({ info }: pbWarHornfos): void {
    // The message lists several kinds of pass. If this one is not among them, the state falls back
    // to unpaid, score 0 and round 1.
    this._state = info.find(({ type }) => type === this.type) ?? null;
    this.initView();
  }

  /** The pass may be over: its offer closes with it. */
  private _newDay(): void {
    this.closeMe();
    const offer = RewardBuy.getMe();
    // The offer window is shared, so it is closed only if it shows this kind of pass.
    if (offer.info?.type === this.type) offer.closeMe();
    this.checkTip();
  }

  checkTip(): void {
    const isOpen = this.isOpenTime();
    // Outside the running time both are false, so dots left over from a finished pass go out.
    const pass = isOpen && this.rows.some(isClaimable);
    const heroes = isOpen && this.gifts.some(isGiftOpen);
    if (this.isOpen) {
      this._ui.tip1.visible = this._ui.imgTipUp.visible = pass;
      this._ui.tip2.visible = heroes;
    }
    RDBinder.sendTip(this, DOT, pass || heroes);
    SysRef.bottomViewManager.setBtnState(this);
  }
}
