import * as pixi from 'pixi.js';
import type { Canvas } from '../host/Host';
import { spareCanvases } from './SpareCanvases';

/** In pixels. Longer texts have a canvas of their own. */
const WIDTH = 1024;
const HEIGHT = 256;
/** Pixels between two texts, which grow and shrink with their panels. */
const GAP = 2;

/** Where a text is to be drawn. */
interface Place {
  readonly sheet: TextSheet;
  readonly context: CanvasRenderingContext2D;
  /** Its part of the sheet. */
  readonly texture: pixi.Texture;
}

/** One canvas for the texts that are new in a frame: they go into graphics memory together, and the canvas to others. */
export class TextSheet extends pixi.TextureSource<Canvas> {
  private static _isServed = false;
  private static _open: TextSheet | null = null;
  private _texts = 0;
  /** What is taken: rows that are full, and the one being filled. */
  private _top = 0;
  private _left = 0;
  private _rowHeight = 0;
  private _right = 0;
  private _bottom = 0;

  private constructor(private _context: CanvasRenderingContext2D | null) {
    super({ resource: _context!.canvas, resolution: 1 });
    this.uploadMethodId = 'texts';
  }

  /** The first WebGL only takes whole canvases. */
  static serve({ context }: pixi.WebGLRenderer): void {
    TextSheet._isServed = context.webGLVersion === 2;
  }

  /** Null for a long text, and before `serve`. */
  static take(width: number, height: number): Place | null {
    if (!TextSheet._isServed || width > WIDTH || height > HEIGHT) return null;
    const sheet = TextSheet._open;
    if (sheet?._makeRoom(width, height)) return sheet._give(width, height);
    TextSheet.close();
    const next = new TextSheet(spareCanvases.take(WIDTH, HEIGHT));
    TextSheet._open = next;
    return next._give(width, height);
  }

  /** No more come: graphics memory gets no more than what is taken. */
  static close(): void {
    const sheet = TextSheet._open;
    TextSheet._open = null;
    sheet?.resize(sheet._right, sheet._bottom);
  }

  /** One of its texts is gone. */
  leave(texture: pixi.Texture): void {
    texture.destroy();
    if (--this._texts) return;
    this.giveBack();
    this.destroy();
  }

  /** Its texts are in graphics memory now, or nowhere: no more come. */
  giveBack(): void {
    if (TextSheet._open === this) TextSheet._open = null;
    if (this._context) spareCanvases.leave(this._context);
    this._context = null;
    this.resource = null!;
  }

  private _makeRoom(width: number, height: number): boolean {
    if (this._left + width > WIDTH) {
      this._top += this._rowHeight + GAP;
      this._left = 0;
      this._rowHeight = 0;
    }
    return this._top + height <= HEIGHT;
  }

  private _give(width: number, height: number): Place {
    const frame = new pixi.Rectangle(this._left, this._top, width, height);
    this._texts++;
    this._left += width + GAP;
    this._rowHeight = Math.max(this._rowHeight, height);
    this._right = Math.max(this._right, frame.right);
    this._bottom = Math.max(this._bottom, frame.bottom);
    return { sheet: this, context: this._context!, texture: new pixi.Texture({ source: this, frame }) };
  }
}

/** To be known before the renderer is made. */
export const textUploader = {
  extension: { type: pixi.ExtensionType.TextureUploaderWebGL, name: 'texts' },
  id: 'texts',
  upload(sheet: TextSheet, texture: pixi.GlTexture, gl: WebGL2RenderingContext): void {
    const { pixelHeight: height, pixelWidth: width, resource } = sheet;
    const { format, internalFormat, target, type } = texture;
    gl.texImage2D(target, 0, internalFormat, width, height, 0, format, type, resource);
    sheet.giveBack();
  },
};
