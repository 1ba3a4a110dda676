import type { Sprite } from '#engine';
import { PfApi } from '#src/pf/PfApi';
import { PriceComp } from '#src/script/PriceComp';
import type { PriceStyle } from '../utils/UITools';
import { UITools } from '../utils/UITools';

/** The price in a widget, in the channel's style. */
export class PriceFace {
  /** Null leaves the scene's. */
  private _text: string | null = null;
  private _node: Sprite | null = null;

  get text(): string {
    return this._text ?? '';
  }
  set text(value: string) {
    this._text = value;
    this.write();
  }

  /** What the widget's "switchBox" has for the style, or the node of that name in it; null without one. */
  find(widget: Sprite, name = ''): Sprite | null {
    const switchBox = UITools.getFirstChildByName(widget, 'switchBox');
    const box = UITools.showViewSwitcherByName(switchBox, PfApi.getMe().priceStyle());
    this._node = box && name ? UITools.getFirstChildByName(box, name) : box;
    this._text ??= this._node?.getComponent(PriceComp)?.priceLabel ?? null;
    return this._node;
  }

  write(style: PriceStyle = {}): void {
    if (this._node) UITools.setPriceIconLabel(this._node, this.text, style);
  }
}
