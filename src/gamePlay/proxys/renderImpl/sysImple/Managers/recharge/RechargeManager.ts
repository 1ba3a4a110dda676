import { ManagerBase, ReChargeTpl, SysRef } from '#game';
import { chongzhi1UI } from '#views';

/** Sells premium currency. */
export class RechargeManager extends ManagerBase<chongzhi1UI> {
  constructor() {
    super(chongzhi1UI);
  }

  protected override initManager(): void {
    this.followOpen({ updateChargeData: this._render });
  }

  protected override afterOpen(): void {
    this._render();
  }

  private _render(): void {
    this._ui.listTier.array = ReChargeTpl.tiers().map((tpl) => ({
      tpl,
      hasGet: SysRef.reChargeData.hasBought(tpl.id),
    }));
  }
}
