import { Sprite } from '#engine';

/** A layer over the whole stage, of which only the children are hit. */
export class LayerProxy extends Sprite {
  constructor() {
    super();
    this.mouseThrough = true;
  }
}
