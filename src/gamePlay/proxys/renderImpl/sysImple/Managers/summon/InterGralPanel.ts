/*
 * Shows the INTEGRAL pool with its main prizes and the points gathered for it, and asks the server
 * for one draw when the points are enough. The pool's row is looked up in the table on each use
 * and the points come from SysRef.summonManager, so nothing is kept here that could grow stale. A
 * draw is noted in that manager's againInfo and then sent; a later MSG_SUM leads back to _render.
 */
import { ManagerBase, StrTools, SysRef, tellShort, UIStage } from '#game';
import { jifenzhaohuanUI } from '#views';
import { InterGralTip } from './InterGralTip';
import { SummonCmd } from './SummonCmd';
import { SummonProTpl } from './SummonProTpl';
import { SummonTpl } from './SummonTpl';
import { SummonType } from './SummonType';

const SHOWN = 8;
/** The tip's title for this pool. */
const WISHES = 3;

/** Many draws leave points behind: they pay for draws of their own. */
export class InterGralPanel extends ManagerBase<jifenzhaohuanUI> {
  constructor() {
    super(jifenzhaohuanUI);
  }

  protected override initManager(): void {
    this.followOpen({ [SummonCmd.MSG_SUM]: this._render });
  }

  /** Points for one draw. */
  get interGralCount(): number {
    // With `||` a cost of 0 also becomes 1. SummonManager hands this number to the dots, where 0
    // would light the dot without a single point.
    return this._pool?.resCostCount || 1;
  }

  /** Money that must have been spent before: none. */
  getNeedPay(): number {
    return 0;
  }

  /** Draws, if there are enough points. */
  checkSummon(): void {
    const { resCostCount = 0, resCostId = 0, type = 0 } = this._pool ?? {};
    if (SysRef.summonManager.points < resCostCount) {
      tellShort(resCostId);
      return;
    }
    // Noted before the request goes out, because SummonManager compares the type of the answer
    // with it. No ticket pays here, so `id` is 0 and the points go in as srcType.
    SysRef.summonManager.againInfo = { type, id: 0, cnt: 1, srcType: resCostId, price: resCostCount };
    this.sendRpcNotice(SummonCmd.REQ_SUM, { choukatype: type, counttype: 0 });
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    const { btnLook, btnSummon } = this._ui;
    btnSummon.on('click', this, this.checkSummon);
    btnLook.on('click', this, this._list);
  }

  protected override afterOpen(): void {
    this._render();
  }

  /** All heroes who may come. */
  private _list(): void {
    const tips = SummonProTpl.chancesOf(SummonType.INTEGRAL).map(({ count: dwCount, item: dwBaseId }) => ({
      dwBaseId,
      dwCount,
    }));
    InterGralTip.getMe().open({ index: WISHES, tips });
  }

  private get _pool(): SummonTpl | null {
    return SummonTpl.getAll().find(({ type }) => type === SummonType.INTEGRAL) ?? null;
  }

  private _render(): void {
    const { _pool, _ui } = this;
    if (!_pool) return;
    const { points } = SysRef.summonManager;
    _ui.labDesc.text = _pool.desc;
    const prizes = StrTools.splitAsInts(_pool.rwdGreat).slice(0, SHOWN);
    _ui.listRwd.array = prizes.map(([dwBaseId, dwCount]) => ({ dwBaseId, dwCount }));
    // The bar stops at full: 150 points at a cost of 100 give 1, while the label still reads
    // 150/100.
    _ui.proPoints.value = Math.min(1, points / _pool.resCostCount);
    _ui.labPoints.text = `${points}/${_pool.resCostCount}`;
  }
}
