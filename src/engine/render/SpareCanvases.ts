import { onReset } from '../core/reset';
import { host } from '../host/Host';

/** Pixels of all that wait: as many as a page of texts has. */
const MOST = 2 ** 20;

/** Canvases that texts have left: making one takes longer than writing on it. */
class SpareCanvases {
  /** Last left, last in line. */
  private readonly _waiting: CanvasRenderingContext2D[] = [];
  private _pixels = 0;

  /** An empty one. */
  take(width: number, height: number): CanvasRenderingContext2D {
    const at = this._waiting.findLastIndex(({ canvas }) => canvas.width === width && canvas.height === height);
    if (at < 0) return host.makeCanvas(width, height)!.getContext('2d')!;
    const [context] = this._waiting.splice(at, 1);
    this._pixels -= width * height;
    wipe(context);
    return context;
  }

  leave(context: CanvasRenderingContext2D): void {
    const pixels = pixelsOf(context);
    // A long text's would drive out all others.
    if (pixels > MOST) return;
    this._waiting.push(context);
    this._pixels += pixels;
    while (this._pixels > MOST) this._pixels -= pixelsOf(this._waiting.shift()!);
  }

  clear(): void {
    this._waiting.length = 0;
    this._pixels = 0;
  }
}

export function wipe(context: CanvasRenderingContext2D): void {
  const { height, width } = context.canvas;
  context.setTransform(1, 0, 0, 1, 0, 0);
  context.clearRect(0, 0, width, height);
}

const pixelsOf = ({ canvas: { height, width } }: CanvasRenderingContext2D): number => width * height;

export const spareCanvases = new SpareCanvases();
onReset(() => spareCanvases.clear());
