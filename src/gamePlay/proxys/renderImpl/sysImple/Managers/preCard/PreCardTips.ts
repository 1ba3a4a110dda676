/*
 * Shows one pack in a dialog with its price, a button to buy and one to cancel. The caller passes
 * the item, the price as text and the purchase itself, so nothing here knows about days or
 * payment.
 */
import type { ItemRecord } from '#game';
import { ManagerBase, UIStage } from '#game';
import { xinjiangyushou1UI } from '#views';
import type { PreCardDay } from './PreCardRwdBox';

interface Offer extends Pick<PreCardDay, 'item'> {
  /** As the channel shows money. */
  readonly price: string;
  readonly buy: () => void;
}

/** The pack of a day, with its price. */
export class PreCardTips extends ManagerBase<xinjiangyushou1UI> {
  private _offer: Offer | null = null;
  private _words: readonly [title: string, button: string] = ['', ''];

  constructor() {
    super(xinjiangyushou1UI);
  }

  protected override initManager(): void {
    // '28.94' brings a new presale state, after which the offer on display may no longer hold.
    this.follow({ '28.29': this.closeMe, '28.94': this.closeMe });
  }

  /** `button` leaves it as it is. */
  showTips(offer: Offer, title: string, button: string): void {
    // Offer and words must be set before openMe, as afterOpen fills the dialog from them.
    this._offer = offer;
    this._words = [title, button];
    this.openMe();
  }

  protected override initPanel(): void {
    const { btnBuy, btnCancel } = this._ui;
    UIStage.getMe().setFree(this);
    btnCancel.on('click', this, this.closeMe);
    // Reads the offer at the tap, so this one listener serves whichever offer was shown last.
    btnBuy.on('click', this, () => this._offer?.buy());
  }

  protected override afterOpen(): void {
    const { _offer: offer, _ui } = this;
    [_ui.labTitle.text, _ui.btnCancel.label] = this._words;
    if (!offer) return;
    const { baseInfo }: ItemRecord = offer.item;
    _ui.icon.dataSource = offer.item;
    _ui.labName.text = baseInfo?.name ?? '';
    _ui.btnBuy.priceLabel = offer.price;
  }
}
