import { ManagerBase, RDBinder, RDType, ReChargeTpl, StrTools, SysRef } from '#game';
import { PfApi } from '#src/pf/PfApi';
import { chongzhi1UI } from '#views';

const TAB = 304;
const VOUCHERS = 64604002; // 代金券[0]元

/** Sells premium currency. */
export class RechargeManager extends ManagerBase<chongzhi1UI> {
  constructor() {
    super(chongzhi1UI);
  }

  /** Some channels take money for nothing else. */
  override get isShut(): boolean {
    return !PfApi.getMe().canPay(true);
  }

  protected override initManager(): void {
    RDBinder.leadTo(RDType.VIP_REWARD, TAB);
    this.followOpen({
      updateChargeData: this._render,
      vipLevChange: this._render,
      moneyTicketChanged: this._showVouchers,
    });
  }

  protected override initPanel(): void {
    const { btnRwds, btnVip, imgTipRwds } = this._ui;
    RDBinder.bindRD(imgTipRwds, RDType.VIP_REWARD);
    btnRwds.on('click', this, () => SysRef.vipManager.openRewards());
    btnVip.on('click', this, () => SysRef.vipManager.openMe());
  }

  protected override afterOpen(): void {
    this._render();
    this._showVouchers();
    SysRef.moneyTicket.queryBalance();
  }

  private _showVouchers(): void {
    const { balanceYuan } = SysRef.moneyTicket;
    this._ui.labVouchers.text = balanceYuan > 0 ? StrTools.toStr(VOUCHERS, [balanceYuan]) : '';
  }

  private _render(): void {
    this._ui.vipFace.dataSource = SysRef.vipManager.state;
    this._ui.listTier.array = ReChargeTpl.tiers().map((tpl) => ({
      tpl,
      hasGet: SysRef.reChargeData.hasBought(tpl.id),
    }));
  }
}
