import type { PointerInput } from '#engine';
import { EconomySrv, NetUtils, ReChargeTpl, StrTools, Texts } from '#game';
import { PfApi } from '#src/pf/PfApi';
import { huodongzi18UI } from '#views';
import { PlayerRegressionActImpl } from './PlayerRegressionActImpl';
import { ReturnType } from './ReturnType';

const BUY = 1084; // 购买

/** A pack that each return brings once. */
export class PlayerRegressionGift extends PlayerRegressionActImpl<huodongzi18UI> {
  constructor() {
    super(huodongzi18UI);
  }

  get Type(): number {
    return ReturnType.GIFT;
  }
  protected get title(): string {
    return '接风宴';
  }

  protected override renderPanel(): void {
    const isBought = this.isGot(1);
    const canPay = PfApi.getMe().canPay();
    const { btnBuy, labPrice, listPrevRwd } = this._ui;
    if (!this._goods) this._report();
    btnBuy.label = StrTools.getLocalText(isBought ? Texts.BOUGHT : BUY);
    btnBuy.disabled = isBought || !this._goods;
    btnBuy.visible = isBought || canPay;
    labPrice.text = isBought || !canPay ? '' : (this._goods?.name ?? '');
    listPrevRwd.array = (this._tpls[0]?.rwd ?? []).map((item) => ({ item, got: isBought }));
  }

  private get _goods(): ReChargeTpl | null {
    return ReChargeTpl.queryByID(Number(this._tpls[0]?.recId ?? 0));
  }

  /** Without its price nobody can buy it, and only whoever keeps the tables can mend that. */
  private _report(): void {
    const lines = [
      'PlayerRegressionGift.mouse_click 错误日志:',
      'rTpl is null :',
      `[_tpls]${JSON.stringify(this._tpls)}`,
    ];
    NetUtils.submitErrorInfo(lines.join('\n'));
  }

  protected override mouse_click({ target }: PointerInput): void {
    if (target !== this._ui.btnBuy) return;
    const { _goods: goods } = this;
    if (goods) EconomySrv.gotoPrepay(goods);
  }
}
