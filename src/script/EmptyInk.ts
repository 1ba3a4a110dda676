import type { Label } from '#engine';
import { ResImage } from '#src/game/orv/render/sysTools/comp/ResImage';

const drawings = {
  tea: 'ui/common/emptyTea.webp',
  cat: 'ui/common/emptyCat.webp',
  heron: 'ui/common/emptyHeron.webp',
};
const WIDTH = 420;
const HEIGHT = 252;
const GAP = 16;
/** Of the drawing, on a sheet with much room. */
const LARGEST = 1.33;
/** Smaller ones can't be recognised. */
const SMALLEST = 0.4;
/** What stays free around drawing and words. */
const MARGIN = 40;

/** The ink drawing above the words of an empty list, as large as there is room. It loads when it is first needed. */
export class EmptyInk extends ResImage {
  _drawing: keyof typeof drawings = 'heron';
  /** What a button below the words takes. */
  _below = 0;
  /** Where the words stand alone, in the middle of the list. */
  private _middle: number | null = null;

  fit(words: Label, width: number, height: number): void {
    const free = height - words.height - GAP - MARGIN - this._below;
    const scale = Math.min(LARGEST, width / WIDTH, free / HEIGHT);
    this.visible = scale >= SMALLEST && words.text !== '';
    const edge = Number.isNaN(words.centerY) ? 'y' : 'centerY';
    this._middle ??= words[edge];
    words[edge] = this._middle + ((this.visible ? HEIGHT * scale + GAP : 0) - this._below) / 2;
    if (!this.visible) return;
    this.skin = drawings[this._drawing];
    this.width = WIDTH * scale;
    this.height = HEIGHT * scale;
    this.x = (words.width - this.width) / 2;
    this.y = -this.height - GAP;
  }
}
