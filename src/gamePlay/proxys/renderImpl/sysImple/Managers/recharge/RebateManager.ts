import { BitTools, ManagerBase, RDBinder, RDType, SendMsgTools, SysRef, TplTable } from '#game';
import type { stYingHeFanLiSync } from '#netData';
import { fanliUI } from '#views';
import type { Rebate } from './RebateCell';
import { RebateTpl } from './RebateTpl';

/** Gives something back for what the player pays, where the channel takes part. */
export class RebateManager extends ManagerBase<fanliUI> {
  private _info: stYingHeFanLiSync | null = null;

  constructor() {
    super(fanliUI);
  }

  override get needsMoney(): boolean {
    return true;
  }

  protected override initManager(): void {
    this.follow({
      '28.132': ({ errcode }) => SendMsgTools.msgByOper('28.132', errcode),
      '28.133': (info) => {
        this._info = info;
        const canClaim = this._rebates.some(
          ({ got, rmb, tpl }) => tpl.type !== RebateTpl.BY_ITSELF && !got && rmb >= tpl.reqMoney,
        );
        RDBinder.sendTip(this, RDType.REBATE, info.isopen && canClaim);
        if (SysRef.rechargeFrame.isOpen) SysRef.rechargeFrame.refreshTabs();
      },
    });
    this.followOpen({ '28.133': this._render });
  }

  get isRunning(): boolean {
    return this._info?.isopen ?? false;
  }

  protected override afterOpen(): void {
    this._render();
  }

  private get _rebates(): Rebate[] {
    const { prizelog = 0, rmball = 0, rmbday = 0 } = this._info ?? {};
    return TplTable.getTbl(RebateTpl)
      .getAll()
      .map((tpl) => ({
        tpl,
        rmb: tpl.type <= RebateTpl.OF_DAY ? rmbday : rmball,
        got: BitTools.getBitBoolean(prizelog, tpl.id),
      }));
  }

  /** Those to claim first, those that were claimed last. */
  private _render(): void {
    const rankOf = ({ got, rmb, tpl }: Rebate): number => {
      if (got) return 2;
      return tpl.type !== RebateTpl.BY_ITSELF && rmb >= tpl.reqMoney ? 0 : 1;
    };
    this._ui.listRebate.array = this._rebates.toSorted((a, b) => rankOf(a) - rankOf(b));
  }
}
