import { canClaim, EconomySrv, ManagerBase, RDBinder, ReChargeTpl, StrTools, Texts } from '#game';
import type { pbForeverState } from '#netData';
import { PfApi } from '#src/pf/PfApi';
import { zhouzhouleUI } from '#views';
import type { HappyDay } from './HappyWeekBox';
import { HappyWeekTpl } from './HappyWeekTpl';

const DOT = 431;

/** Seven days of gifts after a purchase. When all are claimed, the next week is sold. */
export class HappyWeekManager extends ManagerBase<zhouzhouleUI> {
  static override readonly FUN_ID = 186;
  private _type = 1;
  /** 0 while it isn't bought. */
  private _days = 0;
  private _got: readonly number[] = [];

  constructor() {
    super(zhouzhouleUI);
  }

  /** Who has bought it goes on. */
  override get needsMoney(): boolean {
    return this._days === 0;
  }

  protected override initManager(): void {
    this.follow({
      '50.52': ({ week, weekdays, weekgot }: pbForeverState) => {
        [this._type, this._days, this._got] = [week, weekdays, weekgot];
        RDBinder.sendTip(this, DOT, this._stages.some(canClaim));
        if (this.isOpen) this.afterOpen();
      },
    });
  }

  getPrize({ tpl }: HappyDay): void {
    this.sendRpcNotice('50.51', { stage: tpl.id });
  }

  protected override initPanel(): void {
    this._ui.btnBuy.on('click', this, () => {
      const goods = this._goods;
      if (goods) EconomySrv.gotoPrepay(goods);
    });
  }

  protected override afterOpen(): void {
    const { _days, _ui } = this;
    _ui.listDays.array = this._stages;
    _ui.listOnce.array = this._stages[0]?.tpl.activeRwd ?? [];
    _ui.btnBuy.disabled = _days > 0;
    _ui.btnBuy.priceLabel = _days
      ? StrTools.getLocalText(Texts.BOUGHT)
      : PfApi.getMe().rmb2PFMoneyDesc(this._goods?.needMoney ?? 0);
  }

  private get _stages(): HappyDay[] {
    return HappyWeekTpl.queryByType(this._type).map((tpl) => {
      const hasGet = this._got.includes(tpl.id);
      return { tpl, canGet: tpl.id <= this._days && !hasGet, hasGet, days: this._days, man: this };
    });
  }

  private get _goods(): ReChargeTpl | null {
    return ReChargeTpl.queryByID(this._stages[0]?.tpl.rechargeId ?? 0);
  }
}
