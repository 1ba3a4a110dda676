import type { Sprite } from '#engine';
import { Component } from '#engine';

/** Makes its node larger on taller phones, as its parent is there. */
export class GrowWithParent extends Component {
  /** Height of the parent at which the node has its own size. */
  design = 0;
  /** Its largest scale. */
  most = 2;
  private _parent: Sprite | null = null;

  protected override onAwake(): void {
    this._parent = this.owner.parent;
    this._parent?.on('resize', this, this._fit);
    this._fit();
  }

  protected override onDestroy(): void {
    this._parent?.off('resize', this);
  }

  private _fit(): void {
    const { height } = this._parent ?? {};
    if (!height || !this.design) return;
    const scale = Math.max(1, Math.min(this.most, height / this.design));
    this.owner.scaleX = scale;
    this.owner.scaleY = scale;
  }
}
