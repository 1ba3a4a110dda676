import { EconomySrv, ManagerBase, RDBinder, ReChargeTpl, StrTools, Texts } from '#game';
import type { pbForeverState } from '#netData';
import { PfApi } from '#src/pf/PfApi';
import { yongjiukaUI } from '#views';
import { ForeverCardTpl } from './ForeverCardTpl';

const DOT = 430;

/** A card that is bought once and pays every day. */
export class ForeverCardPanel extends ManagerBase<yongjiukaUI> {
  static override readonly FUN_ID = 185;
  private _isOwned = false;
  private _isClaimed = false;

  constructor() {
    super(yongjiukaUI);
  }

  /** Its owners have what others must watch advertisements for. */
  get isOwned(): boolean {
    return this._isOwned;
  }

  /** Who has bought it goes on. */
  override get needsMoney(): boolean {
    return !this._isOwned;
  }

  protected override initManager(): void {
    this.follow({
      '50.52': ({ card, cardtoday }: pbForeverState) => {
        [this._isOwned, this._isClaimed] = [card, cardtoday];
        RDBinder.sendTip(this, DOT, card && !cardtoday);
        if (this.isOpen) this.afterOpen();
      },
    });
  }

  protected override initPanel(): void {
    this._ui.btnBuy.on('click', this, () => {
      const goods = this._goods;
      if (goods) EconomySrv.gotoPrepay(goods);
    });
    this._ui.btnGet.on('click', this, () => this.sendRpcNotice('50.51', { stage: 0 }));
  }

  protected override afterOpen(): void {
    const { _isClaimed, _isOwned, _ui } = this;
    const card = ForeverCardTpl.get();
    if (!card) return;
    _ui.listOnce.array = card.atOnce;
    _ui.listDaily.array = card.daily;
    // The jade of a day is written on the sail.
    _ui.labSail.text = `${card.daily[0]?.dwCount ?? ''}`;
    _ui.btnBuy.visible = !_isOwned;
    _ui.btnBuy.priceLabel = PfApi.getMe().rmb2PFMoneyDesc(this._goods?.needMoney ?? 0);
    _ui.btnGet.visible = _isOwned;
    _ui.btnGet.disabled = _isClaimed;
    _ui.btnGet.label = StrTools.getLocalText(_isClaimed ? Texts.CLAIMED : Texts.CLAIM);
  }

  private get _goods(): ReChargeTpl | null {
    return ReChargeTpl.queryByID(ForeverCardTpl.get()?.rechargeId ?? 0);
  }
}
