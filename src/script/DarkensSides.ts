import type { Sprite } from '#engine';
import { Component, Picture, stage } from '#engine';

/** For shields and shades that reach the foot of the screen: a wide window goes on beside the game, and is as dark there. */
export class DarkensSides extends Component<Picture> {
  private _sides: readonly Picture[] = [];

  protected override onFrame(): void {
    const from = Math.ceil((stage.width - stage.designWidth) / 2);
    if (from <= 0 || !isShown(this.owner)) {
      this.onDisable();
      return;
    }
    const { skin, sizeGrid } = this.owner;
    const y = Math.round(this.owner.localToGlobal(0, 0).y);
    const height = stage.height - y;
    if (!this._sides.length) this._sides = [0, from + stage.designWidth].map((x) => this._add(x, y > 0));
    for (const side of this._sides) Object.assign(side, { skin, sizeGrid, y, height, width: from });
    this._sides[1].x = from + stage.designWidth;
  }

  protected override onDisable(): void {
    for (const side of this._sides) side.destroy();
    this._sides = [];
  }

  /** Right below the layer that it belongs to; a shade lies on the mountains, below all shields. */
  private _add(x: number, isShade: boolean): Picture {
    let layer: Sprite = this.owner;
    while (layer.parent && layer.parent !== stage) layer = layer.parent;
    const side = stage.addChildAt(new Picture(), isShade ? 1 : stage.children.indexOf(layer));
    side.x = x;
    return side;
  }
}

function isShown(sprite: Sprite): boolean {
  for (let above: Sprite | null = sprite; above; above = above.parent) if (!above.visible) return false;
  return true;
}
