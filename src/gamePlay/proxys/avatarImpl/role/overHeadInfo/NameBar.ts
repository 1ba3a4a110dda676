import { Label } from '#engine';

/** An actor's name. */
export class NameBar extends Label {
  constructor() {
    super();
    Object.assign(this, { fontSize: 18, stroke: 2, strokeColor: '#242E3A', anchorX: 0.5, anchorY: 1 });
  }

  /** An empty one changes nothing. */
  changeText(text: string): void {
    if (text) this.text = text;
  }
}
