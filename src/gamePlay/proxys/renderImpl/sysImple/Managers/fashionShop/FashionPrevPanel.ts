/*
 * Shows a skin on its hero's model, with its description and attributes. `showFashion` keeps the
 * skin in `_offer` before it opens the panel, and `afterOpen` draws from there. `openItem` finds
 * the skin by its item first and does nothing if either row is unknown.
 */
import { AttrType, FashionTpl, ItemTpl, ManagerBase, RoleBox, StrTools, UIStage } from '#game';
import { pifuzhanshiUI } from '#views';
import type { FashionOffer } from './FashionOffer';

/**
 * These two rows are enough to draw it, so a skin that is a gift and has no offer can be shown
 * too.
 */
type Skin = Pick<FashionOffer, 'fashionTpl' | 'itemTpl'>;

/** A skin on its hero, with what it gives. */
export class FashionPrevPanel extends ManagerBase<pifuzhanshiUI> {
  private _offer: Skin | null = null;

  constructor() {
    super(pifuzhanshiUI);
  }

  showFashion(offer: Skin): void {
    this._offer = offer;
    this.openMe();
  }

  /** One among gifts. */
  openItem(id: number): void {
    const fashionTpl = FashionTpl.queryByItem(id);
    const itemTpl = ItemTpl.queryByID(id);
    if (fashionTpl && itemTpl) this.showFashion({ fashionTpl, itemTpl });
  }

  /**
   * Without a skin there is nothing to draw, so a bare `openMe` before the first `showFashion` is
   * turned down.
   */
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
