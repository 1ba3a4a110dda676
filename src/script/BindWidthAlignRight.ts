import type { Sprite } from '#engine';
import { Component, TextSprite } from '#engine';
import { sceneName } from './sceneName';

/** Makes its node reach as far as another one: a ground under a text of any length. */
export class BindWidthAlignRight extends Component {
  dependent: Sprite | null = null;
  /** How much further it reaches. */
  trail = 10;
  min = 0;
  private _measure = 0;

  protected override onStart(): void {
    if (!this.dependent) console.error(`${sceneName(this.owner)} 里有BindWidthAlignRight没有设置dependent`);
  }

  protected override onFrame(): void {
    const { owner, dependent } = this;
    if (!dependent || !owner.parent) return;
    const measure = dependent instanceof TextSprite ? dependent.textWidth : dependent.width;
    if (measure === this._measure) return;
    const { x } = dependent.localToLocal(measure, 0, owner.parent);
    this._measure = Number.isNaN(x) ? 0 : measure;
    if (!Number.isNaN(x)) owner.width = Math.max(this.min, x - owner.x + this.trail);
  }
}
