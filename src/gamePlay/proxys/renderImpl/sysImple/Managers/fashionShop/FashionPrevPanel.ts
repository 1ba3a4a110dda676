import { AttrType, ManagerBase, RoleBox, StrTools, UIStage } from '#game';
import { pifuzhanshiUI } from '#views';
import type { FashionOffer } from './FashionOffer';

/** A skin on its hero, with what it gives. */
export class FashionPrevPanel extends ManagerBase<pifuzhanshiUI> {
  private _offer: FashionOffer | null = null;

  constructor() {
    super(pifuzhanshiUI);
  }

  showFashion(offer: FashionOffer): void {
    this._offer = offer;
    this.openMe();
  }

  override beforeOpen(): boolean {
    return this._offer !== null;
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    const { _offer: offer, _ui } = this;
    if (!offer) return;
    const { fashionTpl, itemTpl } = offer;
    _ui.boxModel.getComponent(RoleBox).setModelId = fashionTpl.modelUI;
    _ui.labName.text = `${fashionTpl.name}(${itemTpl.typeName})`;
    _ui.htmlDesc.innerHTML = StrTools.formatHTML(itemTpl.desc);
    _ui.listAttr.array = AttrType.splitAsPair(fashionTpl.attrs, '|', '_', false, { showBaseName: true });
  }
}
