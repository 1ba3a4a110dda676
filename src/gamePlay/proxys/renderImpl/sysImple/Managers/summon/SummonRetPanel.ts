/*
 * Shows the drawn things in a list, with a button to confirm and, where a callback is set, one to
 * draw again. On opening, the drawn entries are turned into gains first, because rendering and
 * filling the list come after and work on those. Subclasses can bring another view and replace the
 * list, the conversion or the rendering.
 */
import type { List, View } from '#engine';
import type { Gain, ItemGetBox } from '#game';
import { EventSoundRes, GainPanel, SysRef, UIStage } from '#game';
import { gongxihuodeUI } from '#views';
import type { Drawn } from './drawnThings';
import { toGain } from './drawnThings';
import { SummonType } from './SummonType';

const MIDDLE = 375;
const LEFT = 253;

interface Cards {
  readonly listCard: List<ItemGetBox>;
}

/** Shows what was drawn, where that needs a decision. */
export class SummonRetPanel<V extends View & Cards = gongxihuodeUI> extends GainPanel<V, Drawn> {
  constructor(view: new () => V = gongxihuodeUI as unknown as new () => V) {
    super(view);
  }

  protected get _list() {
    return this._ui.listCard;
  }

  protected setFree(): void {
    UIStage.getMe().setFree(this);
  }

  protected override initPanel(): void {
    this.setFree();
    const { btnAgain, btnConfirm, listRwd } = this._box;
    listRwd.visible = false;
    btnConfirm.on('click', this, this.closeMe);
    btnAgain.on('click', this, this._again);
  }

  protected override afterOpen(): void {
    this._items = (this._items as Drawn[]).map((entry) => this.toGain(entry));
    this._list.array = [];
    this.renderPanel();
    this.pushItemToList();
    // Whoever has skipped the bell hears this instead.
    SysRef.soundCtrl.playFollowingSound(EventSoundRes.ITEM_GOT);
  }

  protected toGain(entry: Drawn): Gain {
    return toGain(entry);
  }

  protected renderPanel(): void {
    const { _callBack, _price } = this;
    const { boxCost, btnAgain, btnConfirm, htmlDesc } = this._box;
    const { itemid, type } = SysRef.summonManager.againInfo;
    // In the INTEGRAL pool the again button goes away when againInfo has no itemid, unless
    // _hideItem is set.
    const isOver = !this._hideItem && !itemid && type === SummonType.INTEGRAL;
    htmlDesc.innerHTML = this._desc;
    btnAgain.visible = !!_callBack && !isOver;
    btnAgain.label = this._btnDesc;
    // Alone, the confirm button stands at 375; beside the again button it moves left to 253.
    btnConfirm.x = btnAgain.visible ? LEFT : MIDDLE;
    boxCost.visible = btnAgain.visible && !!_price;
    if (_price) boxCost.setItem({ type: _price.id, value: _price.amount });
  }

  /** The view of this class: subclasses with another one don't ask for it. */
  private get _box(): gongxihuodeUI {
    return this._ui as unknown as gongxihuodeUI;
  }

  private _again(): void {
    // The callback is read before closing, so the new draw doesn't depend on what closeMe leaves
    // in the field.
    const again = this._callBack;
    this.closeMe();
    again?.();
  }
}
