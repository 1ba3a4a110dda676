import type { View } from '#engine';
import { timer } from '#engine';
import type { OperResult, SkEffect } from '#game';
import {
  canClaim,
  GamePlayTpl,
  ItemGetPanel,
  ItemTpl,
  isNewResult,
  JADE,
  ManagerBase,
  MyLogicData,
  mayBuy,
  ResGetTools,
  SendMsgTools,
  StrTools,
  SysRef,
  Texts,
  WealthType,
} from '#game';
import type { stSyncGumuxunbaoData } from '#netData';
import type { gudongmojinUI } from '#views';
import { CurioRwdPanel } from './CurioRwdPanel';
import { CurioTreaScoreTpl } from './CurioTreaScoreTpl';
import { CurioTreaTpl } from './CurioTreaTpl';
import type { Hunt } from './digPrice';
import { DAILY_CAP } from './digPrice';

const TEN_AGAIN = 406; // 再抽十次
const DUG = 1831; // 累计次数
const ROUNDS = 1832; // 领完所有奖励后，从头累计
/** Of results: things were dug up. */
const FOUND = 9;
/** Ms after which the dig is asked for even if its effect never came, and after which nobody waits for an answer. */
const LATEST = 3000;
const ONE = 0;
const TEN = 1;
type Count = typeof ONE | typeof TEN;

/** The nodes that all hunts have. */
type HuntView = View &
  Pick<
    gudongmojinUI,
    | ('btn1' | 'btn10' | 'btnOdds' | 'boxCost' | 'boxCost1' | 'boxModel' | 'boxNext' | 'iconNext' | 'imgItem')
    | ('labCnt' | 'labNext' | 'labPro' | 'labTipFree' | 'labYbTime')
  >;

/** Texts and effects of a hunt. */
interface Look {
  /** Localized: asked again too early, and what is bought for jade. */
  readonly busy: number;
  readonly buy: number;
  /** Skeleton effect and its motions, while it rests and when it is asked. */
  readonly effect: string;
  readonly rests: string;
  readonly gives: string;
  /** What the draws for jade that are left today are called. */
  readonly left: (draws: number) => string;
  /** What is missing for the next milestone. */
  readonly missing: (draws: number, name: string) => string;
}

/** Draws treasures, the first one a day for free; many draws bring rewards. */
export abstract class TreasureHunt<V extends HuntView> extends ManagerBase<V> {
  private _data: Partial<stSyncGumuxunbaoData> = {};
  private _isDigging = false;
  /** The server knows of it. */
  private _isAsked = false;
  /** Asked for beside the tomb, from a result that was told again. */
  private _isAway = false;
  private _count: Count = ONE;
  private _effect: SkEffect | null = null;

  constructor(
    view: new () => V,
    protected readonly hunt: Hunt,
    private readonly _look: Look,
  ) {
    super(view);
    for (const cmd of ['3.180', '3.181'] as const)
      SendMsgTools.addOperMsgHandler(cmd, (_, code, result) => this._answered(code, result));
  }

  protected override initManager(): void {
    const later = (): void => timer.frameOnce(30, this, this.checkTip);
    this.follow({ '3.180': this._told, playerLevelChange: later, '2.47': later });
    this.followOpen({ itemCmdUpdateBagItem: this.refreshCost, updateBagWealth: this.refreshCost });
  }

  /** Of the current lap. */
  get lapCount(): number {
    const { nPrizeReset = 0, nVal = 0 } = this._data;
    return nVal - nPrizeReset * (this._rwdTpl.at(-1)?.cnt ?? 0);
  }

  /** The function that it waits for. */
  protected get gate(): number {
    return this.FUN_ID;
  }

  /** Of the free draw, and of milestones to claim. */
  protected abstract tell(free: boolean, reward: boolean): void;

  checkTip(): void {
    const isOpen = SysRef.funcopenManager.sysAvailable(this.gate);
    this.tell(isOpen && this._isFree, isOpen && this._rows().some(canClaim));
  }

  // --- The panel
  protected override initPanel(): void {
    const { _ui } = this;
    _ui.btnOdds.odds = () => ({ chances: CurioTreaTpl.chancesOf(this.hunt.kind) });
    _ui.btn1.on('click', this, () => this.reqSummon(ONE));
    _ui.btn10.on('click', this, () => this.reqSummon(TEN));
    // A tap leads to all goals, not to this one's tip.
    _ui.iconNext.mouseEnabled = false;
    _ui.imgItem.on('click', this, () => this.openRwd());
  }

  protected override afterOpen(): void {
    this._rest();
    this._render();
  }

  protected override afterClose(): void {
    timer.clear(this, this._send);
    // What was paid for isn't asked for again.
    if (!this._isAsked) this._isDigging = false;
    this._effect?.dispose();
    this._effect = null;
  }

  private _render(): void {
    if (!this.isOpen) return;
    this.refreshCost();
    this.refreshRwd();
  }

  refreshCost(): void {
    const { _ui } = this;
    const isFree = this._isFree;
    _ui.boxCost.visible = !isFree;
    _ui.labTipFree.visible = isFree;
    _ui.boxCost.setItem(this._priceOf(1));
    _ui.boxCost1.setItem(this._priceOf(10));
    _ui.labCnt.text = StrTools.getCurrencyStr(this._tokens);
    _ui.labYbTime.text = this._look.left(this._left);
    // A tap tells that nothing pays any more today.
    _ui.btn1.gray = !isFree && !this._tokens && !this.ybCanSum(1);
    _ui.btn10.gray = this._tokens < 10 && !this.ybCanSum(10);
  }

  refreshRwd(): void {
    const { _ui, lapCount } = this;
    const next = this._rows().find(({ hasGet }) => !hasGet);
    _ui.boxNext.visible = !!next;
    if (!next) return;
    _ui.iconNext.dataSource = { dwBaseId: next.dwBaseId, dwCount: next.dwCount };
    _ui.labPro.text = `${lapCount}/${next.count}`;
    const name = ItemTpl.queryByID(next.dwBaseId)?.name ?? '';
    _ui.labNext.text = next.canGet ? `可以领取${name}` : this._look.missing(next.count - lapCount, name);
  }

  openRwd(refresh = false): void {
    const [dug, rounds] = [DUG, ROUNDS].map((id) => StrTools.getLocalText(id));
    CurioRwdPanel.getMe().showPanel(this._rows(), this._data.nVal ?? 0, dug, rounds, refresh, this.lapCount);
  }

  // --- Digging
  reqSummon(count: Count): void {
    if (this._isDigging) {
      SendMsgTools.messageLocalText(this._look.busy);
      return;
    }
    const cnt = count === TEN ? 10 : 1;
    const price = this.hunt.price * cnt;
    this._count = count;
    if ((count === ONE && this._isFree) || this._tokens >= cnt) this._dig();
    else if (
      mayBuy(!this.ybCanSum(cnt) && StrTools.getLocalText(Texts.NO_BUYS_LEFT), [{ id: WealthType.YB, count: price }])
    )
      SysRef.summonManager.tipCost({ price, cnt, fun: () => this._dig() }, StrTools.getLocalText(this._look.buy));
  }

  /** Whether so many more can be paid in jade today. */
  ybCanSum(digs: number): boolean {
    return digs <= this._left;
  }

  private get _left(): number {
    return Math.max(0, GamePlayTpl.queryValueByID(DAILY_CAP) - (this._data.nDailyBought ?? 0));
  }

  private get _isFree(): boolean {
    return !this._data.nDailyFree;
  }

  private _dig(): void {
    if (this._isDigging) return;
    this._isDigging = true;
    this._isAway = !this.isOpen;
    if (this._isAway) {
      this._send();
      return;
    }
    this._effect?.dispose();
    this._effect = ResGetTools.playSkEffect(
      this._ui.boxModel,
      this._look.effect,
      this._look.gives,
      false,
      0,
      true,
      () => this._send(),
    );
    timer.once(LATEST, this, this._send);
  }

  private _send(): void {
    timer.clear(this, this._send);
    if (!this._isDigging || this._isAsked) return;
    this._isAsked = true;
    this.sendRpcNotice('3.181', { type: this.hunt.kind, times: this._count === TEN ? 10 : 1 });
    timer.once(LATEST, this, this._ready);
    if (this.isOpen) timer.callLater(this, this._rest);
  }

  private _ready(): void {
    timer.clear(this, this._ready);
    this._isDigging = this._isAsked = false;
  }

  /** The tomb glitters. */
  private _rest(): void {
    if (!this.isOpen || (this._isDigging && !this._isAsked)) return;
    this._effect?.dispose();
    this._effect = ResGetTools.playSkEffect(this._ui.boxModel, this._look.effect, this._look.rests, true);
  }

  private _answered(code: number, result: OperResult): void {
    if (code === FOUND) this._found(result);
    // Refused: the player may try again at once.
    else if (code !== 0 && this._isAsked) this._ready();
  }

  private _found({ items, nParam1, nParam4, nParam5 }: OperResult): void {
    if (Number(nParam1) !== this.hunt.kind) return;
    this._ready();
    // Told again after a lost connection, it shows wherever the player is.
    if (!isNewResult(Number(nParam5), `dig${this.hunt.kind}`)) return;
    if (!this.isOpen && !this._isAway && !Number(nParam4)) return;
    const count = items.length > 1 ? TEN : ONE;
    const cnt = count === TEN ? 10 : 1;
    const price =
      this._tokens >= cnt ? { id: this.hunt.token, amount: cnt } : { id: JADE, amount: this.hunt.price * cnt };
    const again = StrTools.getLocalText(count === TEN ? TEN_AGAIN : Texts.DRAW_AGAIN);
    ItemGetPanel.getMe().showPanel(items, { callBack: () => this.reqSummon(count), btnDesc: again, price });
  }

  // --- Milestones
  private get _rwdTpl(): readonly CurioTreaScoreTpl[] {
    return CurioTreaScoreTpl.of(this.hunt.kind);
  }

  private _rows() {
    const { nPrizeBit = 0 } = this._data;
    const { lapCount } = this;
    return this._rwdTpl.map(({ cnt: count, item, order, type }) => ({
      ...item,
      type,
      order,
      count,
      hasGet: ((nPrizeBit >> order) & 1) === 1,
      canGet: lapCount >= count,
    }));
  }

  private _told(data: stSyncGumuxunbaoData): void {
    if (data.type !== this.hunt.kind) return;
    this._data = data;
    this.checkTip();
    this._render();
    // Both hunts tell at midnight and after a lost connection, and share the panel.
    if (this.isOpen && CurioRwdPanel.getMe().isOpen) this.openRwd(true);
  }

  private get _tokens(): number {
    return MyLogicData.data.bag.getItemCountByBaseId(this.hunt.token);
  }

  private _priceOf(draws: number) {
    const { price, token } = this.hunt;
    return this._tokens >= draws ? { type: token, value: draws } : { type: WealthType.YB, value: price * draws };
  }
}
