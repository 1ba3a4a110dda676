/*
 * Runs the wheel: the player first chooses its prizes in another panel, then draws once or ten
 * times. The server's state arrives in 28.119 and is kept even while the panel is closed, so that
 * the red dot is right. A draw is answered in 28.118; its result is held in `_won` while the light
 * runs around the plates, and shown when it stops or the panel closes. Until then the ring isn't
 * redrawn, and no further draw is sent.
 */
import type { PointerInput } from '#engine';
import { Tween } from '#engine';
import type { ActFrameManager, ActivitySubTpl, Chance } from '#game';
import {
  ActivityImpl,
  GamePlayTpl,
  HeldResult,
  IntroPanel,
  ItemTool,
  leadToMissing,
  ActivitySubTpl as Rows,
  SendMsgTools,
  showDrawn,
  sureWithin,
  Texts,
} from '#game';
import type { stBaseItemInfo, stSyncZixuanLottery, stZiXuanLottery } from '#netData';
import { huodongzi13UI } from '#views';
import { DRAW_ITEM, PLATES, ringOf, SURE_AFTER, tiersOf, tierWeights } from './discRing';
import type { DiscPrize } from './FestDiscCell';
import { FestDiscJLManager } from './FestDiscJLManager';
import { FestDiscMBManager } from './FestDiscMBManager';
import { FestDiscShop } from './FestDiscShop';

/** Entry that shows what is praised. */
const SHOWCASE = 86;
/** Entry of the packs. */
const GIFTS = 88;
const GIFTS_TITLE = 519;
const RULES = 1139; // 1. 先选好大奖、二等奖和普通奖，再开始抽奖。 2. 抽到一定次数，必得一份大奖…
const DRAW = 1;
const ONE = 0;
const TEN = 1;
/** Ms of a run. */
const RUN = 1500;
/** How often it goes around before it comes to its plate. */
const ROUNDS = 2;

/** A wheel with twelve prizes of the player's choice: a cord is thrown, and catches one. */
export class FestDiscManager extends ActivityImpl<huodongzi13UI> {
  /**
   * Empty until the server has spoken, hence the defaults wherever it is read.
   */
  private _state: Partial<stSyncZixuanLottery> = {};
  /**
   * Prizes in the order of the plates, as last drawn; `_drawn` uses it to find where the light
   * must stop.
   */
  private _ring: readonly (DiscPrize | undefined)[] = [];
  private readonly _shop: FestDiscShop;
  /** What the cord will catch, while it still flies. */
  private readonly _won = new HeldResult();
  /** The plate that the cord passes, counted on from the first; -1 is none. */
  private _position = -1;

  constructor(type: number, subType: number, master: ActFrameManager) {
    super(type, subType, master, huodongzi13UI);
    this._shop = new FestDiscShop(type, GIFTS, master, GIFTS_TITLE);
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({ '28.118': this._drawn, '28.119': this._told });
    this.followOpen({ itemCmdUpdateBagItem: this.renderPanel });
  }

  private _told(state: stSyncZixuanLottery): void {
    this._state = state;
    if (this.isOpen) this.renderPanel();
    this.checkTip();
  }

  // --- The panel
  protected override initPanel(): void {
    super.initPanel();
    const { btnFRJL, btnOdds } = this._ui;
    btnOdds.odds = () => ({
      chances: this._chances,
      sure: sureWithin('大奖', GamePlayTpl.queryValueByID(SURE_AFTER), this._state.times ?? 0),
    });
    btnFRJL.on('click', this, () => FestDiscJLManager.getMe().openMe());
  }

  /** What was won shows even so, also when the server has yet to say it. */
  protected override afterClose(): void {
    // The run ends with the panel, so the result is shown from here instead of from the end of the
    // tween.
    Tween.clearAll(this);
    FestDiscJLManager.getMe().closeMe();
    this._won.show();
  }

  protected override mouse_click({ target }: PointerInput): void {
    const { _ui } = this;
    if (target === _ui.btnGet1) this.reqGet(ONE);
    else if (target === _ui.btnGet10) this.reqGet(TEN);
    else if (target === _ui.btnGift) this._shop.openMe();
    else if (target === _ui.btnIntro) IntroPanel.getMe().showIntro(RULES);
    else if (target === _ui.btnLibao)
      FestDiscMBManager.getMe().openPanel(this._subTpls, this.MAIN_TYPE, this.SUB_TYPE, this.Master, this._total);
  }

  // --- Drawing
  /** Once (0) or ten times (1). */
  reqGet(cjtype: number): void {
    // A second draw during the run would replace the result that is still held.
    if (this._won.isHeld) {
      SendMsgTools.messageLocalText(Texts.WAIT);
      return;
    }
    // Ten draws need ten items even while a free one waits; a single draw needs its item just when
    // none is free.
    if (cjtype === TEN || !this._hasFree) leadToMissing([{ id: this._item, count: cjtype === TEN ? 10 : 1 }]);
    this.sendRpcNotice('28.118', { cjtype, optype: DRAW, items: [] });
  }

  private _drawn({ errcode, itemret }: stZiXuanLottery): void {
    // Each festival has a wheel of its own.
    if (!this.isOpen && !this.Master.getFindOpenActivityInfo(this.MAIN_TYPE, this.SUB_TYPE)) return;
    SendMsgTools.msgByOper('28.118', errcode);
    // The choice of prizes is answered in the same way.
    if (errcode || !itemret.length) return;
    // Of ten prizes, the light stops at the last.
    const last = itemret.at(-1)!;
    // Compares the number too, because one item can lie on two plates in different amounts.
    const at = this._ring.findIndex((prize) => prize?.id === last.itemid && prize.count === Number(last.itemcount));
    Tween.clearAll(this);
    // Held before the light starts, so that a state arriving during the run leaves the ring as it
    // is.
    this._won.hold(itemret, () => this._show(itemret));
    // Without a matching plate or an open panel there is nothing to run, so the result shows at
    // once.
    if (at < 0 || !this.isOpen) this._won.show();
    else {
      this.position = 0;
      // Two whole rounds and then the plate: for plate 5 the goal is 2 * 12 + 5 = 29, and 29 % 12
      // is 5 again.
      Tween.to(this as { position: number }, { position: ROUNDS * PLATES + at }, RUN, {
        complete: () => this._won.show(),
      });
    }
  }

  private _show(items: readonly stBaseItemInfo[]): void {
    const kind = items.length > 1 ? TEN : ONE;
    const draws = kind === TEN ? 10 : 1;
    // Drawing again repeats the same kind, and is offered while the panel is open and prizes are
    // known.
    const again = this.isOpen && this._pool.length ? () => this.reqGet(kind) : null;
    showDrawn(items, draws, { type: this._item, value: draws }, again);
    if (this.isOpen) this.renderPanel();
  }

  /**
   * The tween reads and writes this pair, so the light moves as a side effect of the number.
   */
  get position(): number {
    return this._position;
  }
  set position(value: number) {
    this._position = value;
    // Fractions come from the tween: 14.7 becomes 14 and lights plate 2. Below zero all plates go
    // dark.
    const lit = value < 0 ? -1 : Math.floor(value) % PLATES;
    for (const [i, plate] of this._plates.entries()) plate.isLit = i === lit;
  }

  // --- What it shows
  private get _plates() {
    const { box0, box1, box2, box3, box4, box5, box6, box7, box8, box9, box10, box11 } = this._ui;
    return [box0, box1, box2, box3, box4, box5, box6, box7, box8, box9, box10, box11];
  }
  private get _item(): number {
    return GamePlayTpl.queryValueByID(DRAW_ITEM);
  }
  private get _total(): number {
    return this._state.timestotal ?? 0;
  }
  private get _hasFree(): boolean {
    // Zero means that the free draw is unused; before the server has spoken the value is
    // undefined, and nothing counts as free.
    return this._state.freenum === 0;
  }
  private get _pool(): readonly DiscPrize[] {
    return (this._state.items ?? []).map(({ exist, itemcount, itemid, type }) => ({
      id: itemid,
      count: Number(itemcount),
      type,
      exist,
    }));
  }

  /** Of what still lies on the plates. */
  private get _chances(): readonly Chance[] {
    // Drawn prizes drop out, so the odds shift towards the rest as the wheel empties.
    return this._pool.flatMap(({ count, exist, id: item, type }) =>
      exist ? [] : { item, count, weight: tierWeights[type] },
    );
  }

  protected override renderPanel(): void {
    // What has just been drawn isn't told before the cord has caught it.
    if (!this._won.isHeld) this._renderRing();
    this._renderGoal();
    this._ui.listZSItem.array = ItemTool.splitAsItems(this._showcase?.desc);
  }

  private _renderRing(): void {
    const { _item: type, _pool: pool, _ui } = this;
    const tiers = tiersOf(GamePlayTpl.queryValueByID);
    this._ring = ringOf(pool, tiers);
    this.position = -1;
    // A plate without a prize gets its tier alone, by which its cell knows that it is empty.
    for (const [i, plate] of this._plates.entries()) plate.dataSource = this._ring[i] ?? { type: tiers[i] };
    // Before the choice, `btnFRJL` stands in for the draw buttons. After it, a free draw shows
    // `labFree` in place of the cost of one.
    const isChosen = pool.length > 0;
    const isFree = this._hasFree;
    _ui.labStr.text = `${GamePlayTpl.queryValueByID(SURE_AFTER) - (this._state.times ?? 0)}`;
    _ui.btnGet1.visible = _ui.btnGet10.visible = _ui.boxCost10.visible = isChosen;
    _ui.boxSure.visible = isChosen;
    _ui.btnFRJL.visible = !isChosen;
    _ui.labFree.visible = isChosen && isFree;
    _ui.boxCost1.visible = isChosen && !isFree;
    _ui.imgTipFree.visible = _ui.imgTipFill.visible = isFree;
    _ui.boxCost1.setItem({ type, value: 1 });
    _ui.boxCost10.setItem({ type, value: 10 });
  }

  private _renderGoal(): void {
    const { _total: total, _ui } = this;
    const next = this._nextGoal;
    if (!next) return;
    _ui.labJinDu.text = `${total}/${next.param1}`;
    // The bar stops at full, while the text may go beyond: 120 throws for a goal of 100 read
    // 120/100.
    _ui.progBar.value = Math.min(1, total / next.param1);
    _ui.imgTipRwd.visible = this._waits(next);
  }

  /** The first that is still to be reached or claimed, else the last. */
  private get _nextGoal(): ActivitySubTpl | undefined {
    // With goals of 10, 20 and 30, 25 throws and the first claimed, this finds 20, which waits;
    // once that is claimed it finds 30. It relies on rows that ascend.
    const isNext = (row: ActivitySubTpl): boolean => row.param1 > this._total || this._waits(row);
    return this._subTpls.find(isNext) ?? this._subTpls.at(-1);
  }
  private _waits({ param1, subID }: ActivitySubTpl): boolean {
    return param1 <= this._total && !this.isGot(subID);
  }

  private get _showcase(): ActivitySubTpl | undefined {
    // The reward items to praise are written in the `desc` of this entry's first row; without a
    // row the list stays empty.
    return Rows.queryByMainID(this.Master.getSubID(this.MAIN_TYPE, SHOWCASE))[0];
  }

  protected override checkTip(): void {
    const next = this._nextGoal;
    // Lights the tab for a free draw or an unclaimed goal. `_told` calls this with the panel
    // closed too, so the dot doesn't wait for a visit.
    this.Master.updateSubActTip(this.MAIN_TYPE, this.SUB_TYPE, this._hasFree || (!!next && this._waits(next)));
  }
}
