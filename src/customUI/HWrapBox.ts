import type { Sprite } from '#engine';
import { LayoutBox } from '#engine';

/** Its visible children stand in lines as wide as the box, or of `repeatX` each. */
export class HWrapBox extends LayoutBox {
  private _spaceX = 1;
  private _spaceY = 1;
  private _repeatX = 0;
  private _centred = false;

  get spaceX(): number {
    return this._spaceX;
  }
  set spaceX(value: number) {
    // Scenes may give texts.
    this._spaceX = Number(value);
    this.refresh();
  }

  get spaceY(): number {
    return this._spaceY;
  }
  set spaceY(value: number) {
    this._spaceY = Number(value);
    this.refresh();
  }

  /** 0 wraps by the width. */
  get repeatX(): number {
    return this._repeatX;
  }
  set repeatX(value: number) {
    this._repeatX = Number(value);
    this.refresh();
  }

  /** As many children in each line as in the next, in the middle of the box. */
  get centred(): boolean {
    return this._centred;
  }
  set centred(value: boolean) {
    this._centred = value;
    this.refresh();
  }

  protected override layout(): void {
    const shown = this.children.filter(({ visible }) => visible);
    const room = this.widthSet ? this.width : Number.POSITIVE_INFINITY;
    let lines = this._linesOf(shown, room, this._repeatX);
    if (this._centred && lines.length) lines = this._linesOf(shown, room, Math.ceil(shown.length / lines.length));
    let top = 0;
    for (const line of lines) {
      const rest = room - this._lengthOf(line);
      let x = this._centred && Number.isFinite(rest) ? Math.max(0, Math.round(rest / 2)) : 0;
      for (const child of line) {
        child.x = x + child.pivotX * child.scaleX;
        child.y = top + child.pivotY * child.scaleY;
        x += child.width * child.scaleX + this._spaceX;
      }
      const last = line.at(-1)!;
      top += last.height * last.scaleY + this._spaceY;
    }
  }

  /** Lines of `most` children, or of as many as the room holds. */
  private _linesOf(shown: readonly Sprite[], room: number, most: number): Sprite[][] {
    const lines: Sprite[][] = [];
    for (const child of shown) {
      const line = lines.at(-1);
      const isFull = !line || (most ? line.length >= most : this._lengthOf([...line, child]) > room);
      if (isFull) lines.push([child]);
      else line.push(child);
    }
    return lines;
  }

  private _lengthOf(line: readonly Sprite[]): number {
    return line.reduce((length, { scaleX, width }) => length + width * scaleX + this._spaceX, -this._spaceX);
  }
}
