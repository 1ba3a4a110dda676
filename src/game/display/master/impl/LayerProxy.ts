import { Sprite } from '#engine';

/** A layer over the whole stage, of which only the children are hit. */
export class LayerProxy extends Sprite {
  constructor() {
    super();
    Object.assign(this, { left: 0, right: 0, top: 0, bottom: 0 });
    this.mouseThrough = true;
  }
}
