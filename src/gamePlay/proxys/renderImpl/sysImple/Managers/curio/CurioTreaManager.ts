import { timer } from '#engine';
import type { OperResult, SkEffect } from '#game';
import {
  CoinType,
  GamePlayTpl,
  IntroPanel,
  ItemGetPanel,
  ItemTpl,
  isNewResult,
  ManagerBase,
  MyLogicData,
  RDBinder,
  RDType,
  ResGetTools,
  reach,
  SendMsgTools,
  StrTools,
  SysRef,
} from '#game';
import type { stSyncGumuxunbaoData } from '#netData';
import { gudongmojinUI } from '#views';
import { CurioBagPanel } from './CurioBagPanel';
import { CurioLibPanel } from './CurioLibPanel';
import { CurioRwdPanel } from './CurioRwdPanel';
import { CurioTreaScoreTpl } from './CurioTreaScoreTpl';
import { DAILY_CAP, DIG_PRICE, DIG_TOKEN, TOMB } from './digPrice';
import { neighbours } from './neighbours';

const JADE = 2;
const JADE_ITEM = 701002;
const [BUSY, BUY, CAPPED, SHORT] = [1829, 1830, 1121, 940];
const [TEN_AGAIN, ONE_AGAIN] = [406, 407];
const [DUG, ROUNDS] = [1831, 1832];
const RULES = 1147;
const EFFECT = '1143';
/** Of results: things were dug up. */
const FOUND = 9;
/** Ms after which the dig is asked for even if its effect never came, and after which nobody waits for an answer. */
const LATEST = 3000;
const [ONE, TEN] = [0, 1] as const;
type Count = typeof ONE | typeof TEN;

/** Digs for curios in the old tomb. */
export class CurioTreaManager extends ManagerBase<gudongmojinUI> {
  static override readonly FUN_ID = 89;
  private _data: Partial<stSyncGumuxunbaoData> = {};
  private _isDigging = false;
  /** The server knows of it. */
  private _isAsked = false;
  /** Asked for beside the tomb, from a result that was told again. */
  private _isAway = false;
  private _count: Count = ONE;
  private _effect: SkEffect | null = null;

  constructor() {
    super(gudongmojinUI);
    SendMsgTools.addOperMsgHandler('3.180', (_, code, result) => this._found(code, result));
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

  checkTip(): void {
    const isOpen = SysRef.funcopenManager.sysAvailable(CurioTreaManager.FUN_ID);
    const free = isOpen && this._isFree;
    const reward = isOpen && this._rows().some(({ canGet, hasGet }) => canGet && !hasGet);
    RDBinder.sendTip(this, SysRef.csBossZhuManager.getRdTypeByTag(1), free || reward);
    RDBinder.sendTip(this, RDType.KUNLUNSHENGXU_ZHU, free || reward);
    RDBinder.sendTip(this, RDType.CURIOTREA_FREE, free);
    RDBinder.sendTip(this, RDType.CURIOTREA_RWD, reward);
    RDBinder.sendTip(this, RDType.ENTRY_INS, !!neighbours.trainingManager && (free || reward));
  }

  // --- The panel
  protected override initPanel(): void {
    const { _ui } = this;
    RDBinder.bindRD(_ui.imgTipFree, RDType.CURIOTREA_FREE);
    RDBinder.bindRD(_ui.imgTip, RDType.CURIOTREA_RWD);
    _ui.btn1.on('click', this, () => this.reqSummon(ONE));
    _ui.btn10.on('click', this, () => this.reqSummon(TEN));
    _ui.btnIntro.on('click', this, () => IntroPanel.getMe().showIntro(RULES));
    _ui.btnLib.on('click', this, () => CurioLibPanel.getMe().openMe());
    _ui.btnRec.on('click', this, () => CurioBagPanel.getMe().openMe());
    _ui.btnGift.on('click', this, () => reach(neighbours.cardTableGift)?.openMe());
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
    _ui.boxCost.setItem(priceOf(1));
    _ui.boxCost1.setItem(priceOf(10));
    _ui.labCnt.text = StrTools.getCurrencyStr(tokens());
    _ui.labYbTime.text = `寻宝令用尽时，今日还可用鸣玉掘${this._left}铲`;
  }

  refreshRwd(): void {
    const { _ui, lapCount } = this;
    const next = this._rows().find(({ hasGet }) => !hasGet);
    _ui.boxNext.visible = !!next;
    if (!next) return;
    _ui.iconNext.dataSource = { dwBaseId: next.dwBaseId, dwCount: next.dwCount };
    _ui.labPro.text = `${lapCount}/${next.count}`;
    const name = ItemTpl.queryByID(next.dwBaseId)?.name ?? '';
    _ui.labNext.text = next.canGet ? `可以领取${name}` : `再掘${next.count - lapCount}铲，得${name}`;
  }

  openRwd(refresh = false): void {
    const [dug, rounds] = [DUG, ROUNDS].map((id) => StrTools.getLocalText(id));
    CurioRwdPanel.getMe().showPanel(this._rows(), this._data.nVal ?? 0, dug, rounds, refresh, this.lapCount);
  }

  // --- Digging
  reqSummon(count: Count): void {
    if (this._isDigging) {
      SendMsgTools.messageLocalText(BUSY);
      return;
    }
    const cnt = count === TEN ? 10 : 1;
    const price = DIG_PRICE * cnt;
    this._count = count;
    if ((count === ONE && this._isFree) || tokens() >= cnt) this._dig();
    else if (!this.ybCanSum(cnt)) SendMsgTools.messageLocalText(CAPPED);
    else if (CoinType.getCoinNum(JADE) < price) SendMsgTools.messageLocalText(SHORT);
    else SysRef.summonManager.tipCost({ price, cnt, fun: () => this._dig() }, StrTools.getLocalText(BUY));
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
    this._effect = ResGetTools.playSkEffect(this._ui.boxModel, EFFECT, 'open', false, 0, true, () => this._send());
    timer.once(LATEST, this, this._send);
  }

  private _send(): void {
    timer.clear(this, this._send);
    if (!this._isDigging || this._isAsked) return;
    this._isAsked = true;
    this.sendRpcNotice('3.181', { type: TOMB, times: this._count === TEN ? 10 : 1 });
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
    this._effect = ResGetTools.playSkEffect(this._ui.boxModel, EFFECT, 'idle', true);
  }

  private _found(code: number, { items, nParam1, nParam4, nParam5 }: OperResult): void {
    if (code !== FOUND || Number(nParam1) !== TOMB) return;
    this._ready();
    // Told again after a lost connection, it shows wherever the player is.
    if (!isNewResult(Number(nParam5), 'dig')) return;
    if (!this.isOpen && !this._isAway && !Number(nParam4)) return;
    const count = items.length > 1 ? TEN : ONE;
    const cnt = count === TEN ? 10 : 1;
    const price = tokens() >= cnt ? { id: DIG_TOKEN, amount: cnt } : { id: JADE_ITEM, amount: DIG_PRICE * cnt };
    const again = StrTools.getLocalText(count === TEN ? TEN_AGAIN : ONE_AGAIN);
    ItemGetPanel.getMe().showPanel(items, 0, '', () => this.reqSummon(count), again, null, price);
  }

  // --- Milestones
  private get _rwdTpl(): readonly CurioTreaScoreTpl[] {
    return CurioTreaScoreTpl.of(TOMB);
  }

  private _rows() {
    const { nPrizeBit = 0 } = this._data;
    const { lapCount } = this;
    return this._rwdTpl.map(({ cnt: count, item, order, type }) => ({
      ...{ ...item, type, order, count },
      hasGet: ((nPrizeBit >> order) & 1) === 1,
      canGet: lapCount >= count,
    }));
  }

  private _told(data: stSyncGumuxunbaoData): void {
    this._data = data;
    this.checkTip();
    this._render();
    if (CurioRwdPanel.getMe().isOpen) this.openRwd(true);
  }
}

const tokens = (): number => MyLogicData.data.bag.getItemCountByBaseId(DIG_TOKEN);
const priceOf = (digs: number) =>
  tokens() >= digs ? { type: DIG_TOKEN, value: digs } : { type: JADE, value: DIG_PRICE * digs };
