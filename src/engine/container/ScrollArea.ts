import { Rectangle } from '../core/Rectangle';
import type { Sprite } from '../display/Sprite';
import { Box } from './Box';
import { FingerScroll } from './FingerScroll';
import { ScrollBar } from './ScrollBar';

/** How far red dots and frames of cells reach out of them. */
const RIM = 8;

interface Stand {
  readonly value: number;
  readonly range: number;
}

/** When a phone is turned, what stood in the middle stays there, and both ends stay the ends. */
function stayed({ value, range: before }: Stand, range: number): number {
  if (value <= 0) return value;
  return value < before ? Math.round(value + (range - before) / 2) : range;
}

/** What panels and lists share: a window on content that the finger, the wheel and scroll bars move. */
export abstract class ScrollArea<T = unknown> extends Box<T> {
  private readonly _bars: { x?: ScrollBar; y?: ScrollBar } = {};
  private readonly _ranges = { x: 0, y: 0 };
  private readonly _lengths = { x: 0, y: 0 };
  /** Where it stood, and of what range, before a larger screen showed all of it. */
  private readonly _stood: { x?: Stand; y?: Stand } = {};
  private readonly _finger = new FingerScroll(this);

  /** Along which axes it scrolls. */
  protected abstract scrolls(axis: 'x' | 'y'): boolean;

  /** The bar that the finger moves now, if it can. */
  barFor(axis: 'x' | 'y'): ScrollBar | null {
    const bar = this._bars[axis];
    return bar?.canScroll && bar.touchScroll && this.scrolls(axis) ? bar : null;
  }

  override onPointer(name: string): void {
    if (name === 'mousedown' && (this.barFor('x') || this.barFor('y'))) this._finger.press();
  }

  /** False at the end of the way: then what lies around it scrolls. Most mice turn only one way, and move both. */
  override onWheel(delta: number, axis: 'x' | 'y' = 'y'): boolean {
    const bar = [axis === 'y' ? this._bars.y : undefined, this._bars.x].find(
      (each) => each?.canScroll && each.wheelScroll,
    );
    if (!bar) return false;
    const before = bar.value;
    // Texts are sharp on whole pixels.
    bar.value += Math.sign(delta) * Math.max(1, Math.round(Math.abs(delta)));
    return bar.value !== before;
  }

  protected bar(axis: 'x' | 'y'): ScrollBar {
    const known = this._bars[axis];
    if (known) return known;
    const bar = new ScrollBar();
    bar.right = 0;
    bar.bottom = 0;
    if (axis === 'x') bar.left = 0;
    else bar.top = 0;
    bar.moved = () => {
      if (axis === 'x') this.scrollX = bar.place;
      else this.scrollY = bar.place;
      this.scrolled();
    };
    this._bars[axis] = bar;
    return this.addPart(bar, true);
  }

  /** The content has moved. */
  protected scrolled(): void {}

  /** The content is so long now. A range that code has set holds until this changes. */
  protected setLength(axis: 'x' | 'y', length: number): void {
    const range = Math.max(0, length - (axis === 'x' ? this.width : this.height));
    const before = this._ranges[axis];
    const isResized = length === this._lengths[axis];
    this._lengths[axis] = length;
    if (!isResized) this._stood[axis] = undefined;
    if (range === before) return;
    this._ranges[axis] = range;
    const bar = this.bar(axis);
    let { value } = bar;
    if (isResized) {
      const stood = (before === 0 && this._stood[axis]) || { value, range: before };
      this._stood[axis] = stood;
      value = stayed(stood, range);
    }
    bar.setScroll(0, range, value);
  }

  /** Shows nothing outside its own size. Where something scrolls, all of what its outer children wear stays in sight. */
  protected cut(): void {
    const rim = this.scrolls('x') || this.scrolls('y') ? RIM : 0;
    this.clip = new Rectangle(-rim, -rim, this.width + 2 * rim, this.height + 2 * rim);
  }

  /** Back to the beginning. */
  rewind(): void {
    for (const bar of [this._bars.x, this._bars.y]) if (bar) bar.value = bar.min;
    this._stood.x = this._stood.y = undefined;
  }

  protected override defaultHit(): boolean {
    return this.scrolls('x') || this.scrolls('y');
  }

  protected override stageChanged(): void {
    if (!this.onStage) this._finger.end();
  }
}

/** The same sprite, with all that scrolls in it at its beginning. */
export function rewound<T extends Sprite>(sprite: T): T {
  for (const child of sprite.children) {
    if (child instanceof ScrollArea) child.rewind();
    rewound(child);
  }
  return sprite;
}
