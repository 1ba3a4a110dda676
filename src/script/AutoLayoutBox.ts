import type { Sprite } from '#engine';
import { Component, LayoutBox } from '#engine';

/** Keeps hidden children out of a layout box, so that they leave no gap; shown again, they return to their place. */
export class AutoLayoutBox extends Component<LayoutBox> {
  private _children: readonly Sprite[] = [];

  protected override onAwake(): void {
    const { owner } = this;
    if (!(owner instanceof LayoutBox)) throw new Error('AutoLayoutBox: 应该是挂错脚本了');
    this._children = [...owner.children];
    for (const child of this._children) child.on('spritevisibilitychange', this, this._arrange);
    this._arrange();
  }

  protected override onDestroy(): void {
    // Hidden ones are in no tree that would take them along.
    for (const child of this._children) child.destroy();
    this._children = [];
  }

  private _arrange(): void {
    const { owner } = this;
    let at = 0;
    for (const child of this._children) {
      if (child.destroyed) continue;
      if (!child.visible) owner.removeChild(child);
      else if (owner.children[at++] !== child) owner.addChildAt(child, at - 1);
    }
  }
}
