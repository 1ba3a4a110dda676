import { EventDispatcher } from '../core/EventDispatcher';
import { Rectangle } from '../core/Rectangle';
import type { ColorFilter } from './ColorFilter';
import { LOOK, PLACE } from './changes';
import type { Sprite } from './Sprite';
import type { SpriteEvents } from './SpriteEvents';

/** How much larger and how faint something is drawn on its way in. */
export interface Entrance {
  readonly scale: number;
  readonly alpha: number;
}

/** How a sprite looks: the first third of `Sprite`, which is the class to use. */
export abstract class Painted extends EventDispatcher<SpriteEvents> {
  private _visible = true;
  private _alpha = 1;
  private _gray = false;
  private _disabled = false;
  private _blendMode: 'normal' | 'add' | 'multiply' = 'normal';
  private _filters: readonly ColorFilter[] = [];
  private _mask: Sprite | null = null;
  private _clip: Rectangle | null = null;
  private _renderGroup = false;
  private _entrance: Entrance | null = null;

  get visible(): boolean {
    return this._visible;
  }
  set visible(value: boolean) {
    if (this._visible === value) return;
    this._visible = value;
    this.changed(LOOK);
    this.emit('spritevisibilitychange');
    this.tellParent();
  }

  get alpha(): number {
    return this._alpha;
  }
  set alpha(value: number) {
    if (this._alpha === value) return;
    this._alpha = value;
    this.changed(LOOK);
  }

  /** This sprite and all below it in grey. */
  get gray(): boolean {
    return this._gray;
  }
  set gray(value: boolean) {
    if (this._gray === value) return;
    this._gray = value;
    this.changed(LOOK);
  }

  /** Grey and without input; both return as they were. */
  get disabled(): boolean {
    return this._disabled;
  }
  set disabled(value: boolean) {
    if (this._disabled === value) return;
    this._disabled = value;
    this.changed(LOOK);
  }

  get blendMode(): 'normal' | 'add' | 'multiply' {
    return this._blendMode;
  }
  set blendMode(value: 'normal' | 'add' | 'multiply') {
    if (this._blendMode === value) return;
    this._blendMode = value;
    this.changed(LOOK);
  }

  /** Assign a new list to change it. Each filter, `gray` too, costs a drawing pass of its own. */
  get filters(): readonly ColorFilter[] {
    return this._filters;
  }
  set filters(value: readonly ColorFilter[]) {
    this._filters = value;
    this.changed(LOOK);
  }

  /** Only what this sprite covers is drawn; it lies in the coordinates of the masked one. */
  get mask(): Sprite | null {
    return this._mask;
  }
  set mask(value: Sprite | null) {
    if (this._mask === value) return;
    this._mask = value;
    this.changed(LOOK);
  }

  /** Nothing outside is drawn or hit. Copied when assigned. */
  get clip(): Readonly<Rectangle> | null {
    return this._clip;
  }
  set clip(value: Readonly<Rectangle> | null) {
    this._clip = value && new Rectangle(value.x, value.y, value.width, value.height);
    this.changed(LOOK);
  }

  /** Draws this branch as a unit: changes in it and around it no longer cost each other. Views have it from the start. */
  get renderGroup(): boolean {
    return this._renderGroup;
  }
  set renderGroup(value: boolean) {
    if (this._renderGroup === value) return;
    this._renderGroup = value;
    this.changed(LOOK);
  }

  /** Only drawn so, around its middle: layout and taps see it as it will be. */
  get entrance(): Entrance | null {
    return this._entrance;
  }
  set entrance(value: Entrance | null) {
    this._entrance = value;
    this.changed(PLACE | LOOK);
  }

  /** Asks for a new drawing of what has changed. */
  protected abstract changed(what: number): void;

  /** Its size or `visible` has changed: whoever holds it may have to lay out again. */
  protected abstract tellParent(): void;
}
