import { CONTENT, PLACE } from './changes';
import { Edges } from './Edges';
import { Painted } from './Painted';
import { Transform } from './Transform';

/** Where a sprite lies and how large it is: the second third of `Sprite`, which is the class to use. */
export abstract class Placed extends Painted {
  private _anchorX: number | null = null;
  private _anchorY: number | null = null;
  private _width = Number.NaN;
  private _height = Number.NaN;
  /** That of the content when its change was last told. */
  private _contentWidth = 0;
  private _contentHeight = 0;
  private _edges: Edges | null = null;

  abstract readonly parent: Placed | null;
  abstract readonly children: readonly Placed[];

  // --- Place: pixels of the parent, degrees clockwise. `x`, `y` say where the pivot lies.
  /** For the engine's own files: how the sprite lies in its parent. */
  readonly transform = new Transform();
  /** Where it is drawn. Written at once: most sprites that change do nothing but move. */
  drawnAt: { x: number; y: number } | null = null;

  get x(): number {
    return this.transform.x;
  }
  set x(value: number) {
    if (this.transform.x === value) return;
    this.transform.x = value;
    if (this.drawnAt) this.drawnAt.x = value;
  }

  get y(): number {
    return this.transform.y;
  }
  set y(value: number) {
    if (this.transform.y === value) return;
    this.transform.y = value;
    if (this.drawnAt) this.drawnAt.y = value;
  }

  get pivotX(): number {
    return this.transform.pivotX;
  }
  set pivotX(value: number) {
    if (this.transform.pivotX === value) return;
    this.transform.pivotX = value;
    this._moved();
  }

  get pivotY(): number {
    return this.transform.pivotY;
  }
  set pivotY(value: number) {
    if (this.transform.pivotY === value) return;
    this.transform.pivotY = value;
    this._moved();
  }

  /** The pivot as a fraction of the size, which it then follows; null when not set. */
  get anchorX(): number | null {
    return this._anchorX;
  }
  set anchorX(value: number | null) {
    this._anchorX = value;
    if (value !== null) this.pivotX = value * this.width;
  }

  get anchorY(): number | null {
    return this._anchorY;
  }
  set anchorY(value: number | null) {
    this._anchorY = value;
    if (value !== null) this.pivotY = value * this.height;
  }

  get scaleX(): number {
    return this.transform.scaleX;
  }
  set scaleX(value: number) {
    if (this.transform.scaleX === value) return;
    this.transform.scaleX = value;
    this.transform.turn();
    this._moved();
  }

  get scaleY(): number {
    return this.transform.scaleY;
  }
  set scaleY(value: number) {
    if (this.transform.scaleY === value) return;
    this.transform.scaleY = value;
    this.transform.turn();
    this._moved();
  }

  get rotation(): number {
    return this.transform.rotation;
  }
  set rotation(value: number) {
    if (this.transform.rotation === value) return;
    this.transform.rotation = value;
    this.transform.turn();
    this.changed(PLACE);
  }

  /** 180 mirrors. */
  get skewX(): number {
    return this.transform.skewX;
  }
  set skewX(value: number) {
    if (this.transform.skewX === value) return;
    this.transform.skewX = value;
    this.transform.turn();
    this.changed(PLACE);
  }

  get skewY(): number {
    return this.transform.skewY;
  }
  set skewY(value: number) {
    if (this.transform.skewY === value) return;
    this.transform.skewY = value;
    this.transform.turn();
    this.changed(PLACE);
  }

  // --- Size, before scaling. Never set, it is that of the content for pictures, labels and boxes, else 0.
  get width(): number {
    return Number.isNaN(this._width) ? this.contentWidth() : this._width;
  }
  set width(value: number) {
    if (Object.is(this._width, value)) return;
    const before = this.width;
    this._width = value;
    if (Number.isNaN(value)) this._contentWidth = this.width;
    if (this.width !== before) this._resized();
  }

  get height(): number {
    return Number.isNaN(this._height) ? this.contentHeight() : this._height;
  }
  set height(value: number) {
    if (Object.is(this._height, value)) return;
    const before = this.height;
    this._height = value;
    if (Number.isNaN(value)) this._contentHeight = this.height;
    if (this.height !== before) this._resized();
  }

  /** The size set, else the reach of drawing and children. */
  get uiWidth(): number {
    return Number.isNaN(this._width) ? Math.max(this.contentWidth(), this.reach('x')) : this._width;
  }

  get uiHeight(): number {
    return Number.isNaN(this._height) ? Math.max(this.contentHeight(), this.reach('y')) : this._height;
  }

  /** Both at once, with one "resize". */
  protected setSize(width: number, height: number): void {
    const same = this.width === width && this.height === height;
    this._width = width;
    this._height = height;
    if (!same) this._resized();
  }

  /** Whether the size was set, and not left to the content. */
  protected get widthSet(): boolean {
    return !Number.isNaN(this._width);
  }

  protected get heightSet(): boolean {
    return !Number.isNaN(this._height);
  }

  /** How far drawing and visible children extend to the right or down. Children bound to the far edge or centre don't count. */
  protected reach(axis: 'x' | 'y'): number {
    let far = this.drawingReach(axis);
    for (const child of this.children) {
      if (!child.visible || (axis === 'x' ? child._edges?.followsWidth : child._edges?.followsHeight)) continue;
      const { x, y, pivotX, pivotY, scaleX, scaleY } = child.transform;
      const end = axis === 'x' ? x + (child.uiWidth - pivotX) * scaleX : y + (child.uiHeight - pivotY) * scaleY;
      if (end > far) far = end;
    }
    return far;
  }

  // --- Distance from the parent's edges or centre; NaN is unset. Holds from then on, whichever size changes.
  get left(): number {
    return this._edges?.left ?? Number.NaN;
  }
  set left(value: number) {
    this._setEdge('left', value);
  }

  get right(): number {
    return this._edges?.right ?? Number.NaN;
  }
  set right(value: number) {
    this._setEdge('right', value);
  }

  get top(): number {
    return this._edges?.top ?? Number.NaN;
  }
  set top(value: number) {
    this._setEdge('top', value);
  }

  get bottom(): number {
    return this._edges?.bottom ?? Number.NaN;
  }
  set bottom(value: number) {
    this._setEdge('bottom', value);
  }

  get centerX(): number {
    return this._edges?.centerX ?? Number.NaN;
  }
  set centerX(value: number) {
    this._setEdge('centerX', value);
  }

  get centerY(): number {
    return this._edges?.centerY ?? Number.NaN;
  }
  set centerY(value: number) {
    this._setEdge('centerY', value);
  }

  // --- What the size follows, and what follows the size.
  /** The size when none was set. */
  protected contentWidth(): number {
    return 0;
  }

  protected contentHeight(): number {
    return 0;
  }

  /** What it paints, or the size of that, has changed. */
  protected contentChanged(): void {
    this.changed(CONTENT);
    const width = Number.isNaN(this._width) ? this.contentWidth() : this._contentWidth;
    const height = Number.isNaN(this._height) ? this.contentHeight() : this._contentHeight;
    if (width === this._contentWidth && height === this._contentHeight) return;
    this._contentWidth = width;
    this._contentHeight = height;
    this._resized();
  }

  /** Its own size has changed: the place to fit inner parts. "resize" follows. */
  protected sizeChanged(): void {}

  /** How far its own shapes extend. */
  protected abstract drawingReach(axis: 'x' | 'y'): number;

  /** Runs for all that lies in this sprite: children and parts. */
  protected abstract eachBelow(run: (sprite: Placed) => void): void;

  private _setEdge(edge: 'left' | 'right' | 'top' | 'bottom' | 'centerX' | 'centerY', value: number): void {
    this._edges ??= new Edges();
    this._edges[edge] = value;
    this.layOut();
  }

  /** Puts it where its edges say. */
  layOut(): void {
    if (this._edges && this.parent) this._edges.apply(this, this.parent.width, this.parent.height);
  }

  private _moved(): void {
    this.changed(PLACE);
    this.layOut();
  }

  private _resized(): void {
    this.changed(CONTENT | PLACE);
    if (this._anchorX !== null) this.transform.pivotX = this._anchorX * this.width;
    if (this._anchorY !== null) this.transform.pivotY = this._anchorY * this.height;
    this.layOut();
    this.eachBelow((inner) => inner.layOut());
    this.sizeChanged();
    this.emit('resize');
    this.tellParent();
  }
}
