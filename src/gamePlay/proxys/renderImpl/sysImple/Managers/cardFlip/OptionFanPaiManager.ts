/*
 * Runs the table of twelve cards from two messages: 28.120 answers an act of the player, and
 * 28.121 brings the whole state, from which the getters work out the round's row, the great prize,
 * what is still hidden and whether another round can follow. A tap on a card passes the checks,
 * then perhaps a question about the cost, and ends in a request; the card turns only when the
 * answer comes. While it turns, a new state is kept but not drawn, and the panel catches up once
 * the card lies still.
 */
import type { PointerInput } from '#engine';
import type { ActFrameManager, Chance } from '#game';
import {
  ActivityImpl,
  ActivityType,
  CostMessageBox,
  chancesIn,
  HeldResult,
  IntroPanel,
  ItemGetPanel,
  MyLogicData,
  QueryTools,
  ResGetTools,
  SendMsgTools,
  StrTools,
  TplTable,
} from '#game';
import type { stBaseItemInfo, stSyncZixuanFanpai, stZixuanFanpai } from '#netData';
import { huodongzi14UI } from '#views';
import type { FlippedCard } from './FlipCard';
import { FlipOperation, FlipRet } from './FlipOperation';
import { flipRounds } from './flipRounds';
import { OptionFanPaiPanel } from './OptionFanPaiPanel';
import { OptionFanPaiTpl } from './OptionFanPaiTpl';

const SUB_TYPE = 89;
const CHOOSE_FIRST = 793; // 请先选择大奖
const ROUND = 954; // 第&0&轮大奖
const ASK = 67024000; // 花&0&&1&翻开这一张？
const DONE = 67024001; // 这一轮的大奖已经翻出
const NONE = 67024002; // 先选一样大奖
const GOLD = '1409';

/** Twelve cards lie face down, and the great prize that the player has chosen is among them. */
export class OptionFanPaiManager extends ActivityImpl<huodongzi14UI> {
  private _state: stSyncZixuanFanpai | null = null;
  /** A card turns. */
  private _turns = false;
  /** The great prize, while its card still shines. */
  private readonly _won = new HeldResult();

  constructor(master: ActFrameManager) {
    super(ActivityType.OPTION_FANPAI, SUB_TYPE, master, huodongzi14UI);
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({ '28.120': this._answered, '28.121': this._synced });
  }

  /**
   * Null until the first state has come, and also when the table has no such round; the cost is
   * then null too.
   */
  private get _row(): OptionFanPaiTpl | null {
    const rows = TplTable.getTbl(OptionFanPaiTpl).getFlattenList();
    return rows.find(({ loop }) => loop === this._state?.round) ?? null;
  }
  /**
   * An item id of 0 counts as no choice, the same as null.
   */
  private get _big(): stBaseItemInfo | null {
    const big = this._state?.bigprize;
    return big?.itemid ? big : null;
  }
  /** The great prize of this round is out. */
  private get _isWon(): boolean {
    return !!this._state?.prizepool.some(({ prize }) => isSame(prize, this._big));
  }
  /** Some round still has a great prize. */
  private get _hasNext(): boolean {
    return this._isWon && !!this._state?.existprize.some(({ index }) => index > 0);
  }
  /** What still lies face down: each card is as likely as the others. */
  private get _hidden(): readonly Chance[] {
    // Eleven ordinary prizes at most, as one of the twelve cards is the great one. Each open prize
    // then takes one equal entry away: with three ordinary cards open, 11 - 3 = 8 stay, and the
    // great prize makes 9 chances of weight 1.
    const rest = chancesIn(this._row?.normalRwds ?? '').slice(0, this._cards.length - 1);
    for (const { prize } of this._state?.prizepool ?? []) {
      const at = rest.findIndex(({ count, item }) => item === prize?.itemid && count === Number(prize.itemcount));
      // The great prize is passed over here, since it is not part of `rest` and an equal ordinary
      // prize would be lost with it.
      if (at >= 0 && !isSame(prize, this._big)) rest.splice(at, 1);
    }
    const big = this._isWon ? [] : chancesIn(this._big ? `${this._big.itemid}_${this._big.itemcount}` : '');
    return [...big, ...rest].map((chance) => ({ ...chance, weight: 1 }));
  }
  private get _cards() {
    const { _ui } = this;
    return [
      _ui.card0,
      _ui.card1,
      _ui.card2,
      _ui.card3,
      _ui.card4,
      _ui.card5,
      _ui.card6,
      _ui.card7,
      _ui.card8,
      _ui.card9,
      _ui.card10,
      _ui.card11,
    ];
  }

  // --- The panel
  protected override initPanel(): void {
    super.initPanel();
    for (const [i, card] of this._cards.entries()) card.on('click', this, () => this._tapCard(i));
    this._ui.btnOdds.odds = () => ({ chances: this._hidden });
    this._ui.boxBig.on('click', this, this._choose);
    this._ui.iconBig.mouseEnabled = false;
  }

  /** What was won shows even so. */
  protected override afterClose(): void {
    // A turn that closing cut short must not block taps when the panel opens next.
    this._turns = false;
    OptionFanPaiPanel.getMe().closeMe();
    this._won.show();
  }

  protected override mouse_click({ target }: PointerInput): void {
    const { _ui } = this;
    if (target === _ui.btnNext) this.sendRpcNotice('28.120', { optype: FlipOperation.OP_CONTINUE });
    else if (target === _ui.btnChoose) this._choose();
    else if (target === _ui.btnIntro && this._mainTpl) IntroPanel.getMe().showIntroByText(this._mainTpl.desc);
  }

  private _choose(): void {
    const state = this._state;
    if (!state) return;
    if (this._isWon) {
      SendMsgTools.messageLocalText(DONE);
      return;
    }
    const panel = OptionFanPaiPanel.getMe();
    // Old ticks go before the rows are drawn, so that the cells fall back on the prize known from
    // the state.
    panel.clearCheckState();
    panel.open(flipRounds(state), state.round);
  }

  // --- Flipping
  private _tapCard(index: number): void {
    const cost = this._cost;
    // Without a state there is no cost, and a tap does nothing. Nor does it while another card
    // turns or when this one is already open.
    if (!cost || this._turns || this._cards[index].isTurned) return;
    if (!this._big) {
      SendMsgTools.messageLocalText(CHOOSE_FIRST);
      this._choose();
      return;
    }
    if (MyLogicData.isNotEnough([{ id: cost.dwBaseId, count: cost.dwCount }], true)) return;
    const fun = (): void => this._turnCard(index);
    if (CostMessageBox.silencedToday('OptionFanPaiTips')) fun();
    else
      CostMessageBox.getMe().open({
        desc: StrTools.getLocalText(ASK, [cost.dwCount, cost.baseInfo.name]),
        num: cost.dwCount,
        icon: cost.baseInfo.icon,
        isTips: true,
        funDesc: 'OptionFanPai',
        fun,
      });
  }

  private get _cost() {
    const [cost] = StrTools.splitAsPair(this._row?.costItem ?? '');
    return cost ? QueryTools.readItemTemplate({ dwBaseId: Number(cost[0]), dwCount: Number(cost[1]) }) : null;
  }

  private _turnCard(index: number): void {
    this.sendRpcNotice('28.120', { optype: FlipOperation.OP_LOTTERY, index });
  }

  private _answered({ errcode, index, lotteryret, optype }: stZixuanFanpai): void {
    const isFlip = optype === FlipOperation.OP_LOTTERY;
    // Success is 0, so a confirmed choice or a new round passes silently here, and its effect
    // arrives with 28.121.
    if (errcode !== FlipRet.ER_SUCC || !isFlip || !lotteryret) {
      if (errcode) SendMsgTools.msgByOper('28.120', errcode);
      return;
    }
    const show = (): void => ItemGetPanel.showPanel([lotteryret]);
    if (!this.isOpen) {
      show();
      return;
    }
    const card = this._cardOf(lotteryret);
    const node = this._cards[index];
    // Held from here until the shine ends, so closing the panel in between still shows it through
    // `afterClose`.
    if (card.isBig) this._won.hold([lotteryret], show);
    // Set before the turn starts: a redraw now would give the card new data, and that clears its
    // tweens.
    this._turns = true;
    node.turn(card, () => {
      this._turns = false;
      if (!this.isOpen) return;
      this.renderPanel();
      if (card.isBig) ResGetTools.playSkEffect(node, GOLD, 'texiao', false, 0, true, () => this._won.show());
    });
  }

  private _cardOf(prize: stBaseItemInfo | null | undefined): FlippedCard {
    if (!prize) return { prize: null, isBig: false };
    const item = QueryTools.readItemTemplate({ dwBaseId: prize.itemid, dwCount: Number(prize.itemcount) });
    return { prize: item, isBig: isSame(prize, this._big) };
  }

  private _synced(state: stSyncZixuanFanpai): void {
    // Another round has other prizes.
    if (state.round !== this._state?.round) OptionFanPaiPanel.getMe().closeMe();
    // Stored before drawing, since the getters read it. The tip is brought up to date even when
    // the panel is closed.
    this._state = state;
    // The card that turns now shows the rest when it lies.
    if (this.isOpen && !this._turns) this.renderPanel();
    this.checkTip();
  }

  // --- What it shows
  protected override renderPanel(): void {
    const { _big: big, _cost: cost, _isWon, _state: state, _ui } = this;
    if (!state) return;
    // A place without an entry in the pool gets a null prize and lies face down.
    for (const [i, card] of this._cards.entries())
      card.dataSource = this._cardOf(state.prizepool.find(({ index }) => index === i)?.prize);
    _ui.labRound.text = StrTools.getLocalText(ROUND, [StrTools.toChineseNumber(state.round)]);
    _ui.iconBig.visible = !!big;
    _ui.imgAdd.visible = !big;
    const prize = this._cardOf(big).prize;
    if (prize) _ui.iconBig.dataSource = prize;
    _ui.labBig.text = prize?.baseInfo.name ?? StrTools.getLocalText(NONE);
    _ui.boxCost.visible = !!cost;
    if (cost) _ui.boxCost.setItem(cost);
    _ui.btnNext.visible = this._hasNext;
    _ui.btnChoose.visible = !_isWon;
    _ui.btnOdds.visible = this._hidden.length > 0;
  }

  /** The next round can begin. */
  protected override checkTip(): void {
    this.Master.updateSubActTip(this.MAIN_TYPE, this.SUB_TYPE, this._hasNext);
  }
}

/**
 * Counts are compared as numbers, whatever form they came in. A missing prize equals nothing, not
 * even another missing one, so no round counts as won before a great prize is chosen.
 */
const isSame = (a: stBaseItemInfo | null | undefined, b: stBaseItemInfo | null): boolean =>
  !!a && !!b && a.itemid === b.itemid && Number(a.itemcount) === Number(b.itemcount);
