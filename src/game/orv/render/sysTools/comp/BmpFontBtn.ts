import type { ButtonState, Sprite } from '#engine';
import { Button, ColorFilter } from '#engine';

const dark = new ColorFilter().add(73, 51, 51).brightness(-100).brightness(-100).brightness(-50);

/** A button whose title is a child of its own, in letters that are pictures: dark under the pointer. */
export class BmpFontBtn extends Button {
  override set state(value: ButtonState) {
    super.state = value;
    const { labTitle: title }: { readonly labTitle?: Sprite } = this.nodes;
    if (title) title.filters = value === 1 || value === 2 ? [dark] : [];
  }
}
