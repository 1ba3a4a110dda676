import * as pixi from 'pixi.js';
import type { TextBlock } from '../text/TextBlock';
import { drawText } from './drawText';
import { spareCanvases, wipe } from './SpareCanvases';
import { TextSheet } from './TextSheet';

/** How far letters reach out of their line, in font sizes. */
const OVERHANG = 0.3;
/** Pixels on a side that every device can show. */
const MOST = 4096;
/** Pixels by which widths grow: another digit of the same count mostly needs no wider canvas. */
const STEP = 32;
/** Whatever has changed more often gets a canvas of its own, which takes the next change faster. Fonts that come late change all texts. */
const SELDOM = 8;

/** A text drawn once, at the screen's own resolution, and shown as a picture. */
export class TextPicture extends pixi.Sprite {
  private _block: TextBlock | null = null;
  private _resolution = 0;
  /** Its own, without a sheet. */
  private _context: CanvasRenderingContext2D | null = null;
  private _sheet: TextSheet | null = null;
  private _changes = 0;
  /** Room around the block, in units. */
  margin = 0;
  /** Pixels for one unit, as it was drawn. */
  sharpness = 1;

  constructor() {
    // Letters are drawn for whole pixels of the screen.
    super({ roundPixels: true });
  }

  /** Draws it in pixels of the screen, `resolution` for one unit. */
  show(block: TextBlock, resolution: number): void {
    if (this._block === block && this._resolution === resolution) return;
    const margin = Math.ceil(Math.max(...block.runs.map(({ style }) => style.stroke + style.fontSize * OVERHANG), 0));
    this.margin = margin;
    this._block = block;
    this._resolution = resolution;
    if (!block.runs.length) {
      this._free();
      return;
    }
    // All of a long text shows, though less sharply.
    const sharpness = Math.min(resolution, MOST / (Math.max(block.width, block.height) + 2 * margin));
    this.sharpness = sharpness;
    const width = Math.min(Math.ceil((block.width + 2 * margin) * sharpness), MOST);
    const height = Math.min(Math.ceil((block.height + 2 * margin) * sharpness), MOST);
    if (this._changes++ < SELDOM && this._drawWithOthers(block, width, height)) return;
    const context = this._canvas(Math.min(Math.ceil(width / STEP) * STEP, MOST), height);
    context.setTransform(sharpness, 0, 0, sharpness, margin * sharpness, margin * sharpness);
    drawText(context, block, sharpness);
    this.texture.source.update();
  }

  /** The graphics memory was lost, and with it what was drawn. */
  redraw(): void {
    const { _block: block, _resolution: resolution } = this;
    this._block = null;
    this._free();
    if (block) this.show(block, resolution);
  }

  override destroy(options?: pixi.DestroyOptions): void {
    this._free();
    super.destroy(options);
  }

  /** False where there is no room for it. */
  private _drawWithOthers(block: TextBlock, width: number, height: number): boolean {
    const place = TextSheet.take(width, height);
    if (!place) return false;
    this._free();
    const { context, sheet, texture } = place;
    const { margin, sharpness } = this;
    const { x, y } = texture.frame;
    this._sheet = sheet;
    this.texture = texture;
    context.save();
    context.setTransform(1, 0, 0, 1, x, y);
    context.beginPath();
    context.rect(0, 0, width, height);
    context.clip();
    context.setTransform(sharpness, 0, 0, sharpness, x + margin * sharpness, y + margin * sharpness);
    drawText(context, block, sharpness);
    context.restore();
    return true;
  }

  /** An empty one, the old where it has the same size. */
  private _canvas(width: number, height: number): CanvasRenderingContext2D {
    const { _context: old } = this;
    if (old?.canvas.width === width && old.canvas.height === height) {
      wipe(old);
      return old;
    }
    this._free();
    const context = spareCanvases.take(width, height);
    this._context = context;
    // At another resolution pixi would round the canvas to a new size, which wipes it.
    this.texture = new pixi.Texture({ source: new pixi.CanvasSource({ resource: context.canvas }) });
    return context;
  }

  private _free(): void {
    const { _context: context, _sheet: sheet, texture } = this;
    this._context = null;
    this._sheet = null;
    this.texture = pixi.Texture.EMPTY;
    if (sheet) sheet.leave(texture);
    if (!context) return;
    texture.destroy(true);
    spareCanvases.leave(context);
  }
}
