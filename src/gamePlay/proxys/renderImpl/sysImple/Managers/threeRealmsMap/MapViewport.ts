import type { PointerInput, Sprite } from '#engine';
import { device, Ease, Point, pointer, Rectangle, stage, Tween } from '#engine';
import { keepMiddle } from '#game';
import type { MapSheet } from './MapSheet';

/** The least size of the map. */
const FAR = 0.24;
/** Its greatest size. */
const NEAR = 1.1;
/** Its size at first. */
const FIRST = 0.68;
/** How much a notch of the wheel changes it, and how many page pixels that is. */
const WHEEL = 1.14;
const NOTCH = 100;
/** Own teams stand at the foot of the view: the map can be pulled above them. */
const FOOT = 230;
/** As the water at the shores of the map. */
const SEA = '#2F6C80';
/** A press that moves further scrolls, and chooses nothing. */
const TAP = 10;
const GLIDE = 500;
/** How far down a place stands to which the view is led: above notices, and with room for what can be done there. */
const HEART = 0.4;
/** The buttons at the right edge stand on a rail, beside which the middle lies. */
const RAIL = 112;
/** What buttons take of the view at its edges, and what can be done at a fort below it. */
const EDGES = { left: 190, right: 290, top: 190, bottom: 420 };
/** What is drawn left of the middle of the view, on hosts with little memory. */
const LEFT = 750;
/** How wide the drawn part is. */
const WIDE = 2000;
/** How far it goes on below the view. */
const BELOW = 750;

/** The part of the map that players see: pulled along, brought nearer, led to a fort. */
export class MapViewport {
  private readonly _dragRect = new Rectangle();
  private readonly _press = new Point();
  private _pinch: { readonly distance: number; readonly scale: number } | null = null;
  private _isDragging = false;

  constructor(
    private readonly _box: MapSheet,
    private readonly _map: Sprite,
    /** Other land comes into sight, around this point of the map: at the first move of each pull and at its end, and from afar. */
    private readonly _pulled: (x: number, y: number) => void,
  ) {
    _map.x = -600;
    _map.scaleX = _map.scaleY = FIRST;
    _box.turned = (delta) =>
      this.zoom(this._map.scaleX * WHEEL ** (-delta / (NOTCH * stage.clientScale)), pointer.x, pointer.y);
    _box.on('mousedown', this, this.mouseDown);
    _box.on('mousemove', this, this._pinched);
    _map.on('dragmove', this, this.dragMove);
    _map.on('dragend', this, this.dragEnd);
    _box.on('resize', this, this.fit);
    this.fit();
  }

  /** The edges of the map stay outside the view. */
  fit(): void {
    const { _box, _dragRect, _map } = this;
    const { height, width } = _box;
    keepMiddle(_map, _box, FOOT);
    _box.graphics.clear();
    _box.graphics.fillRect(0, 0, width, height, SEA);
    _dragRect.x = Math.min(0, width - _map.width * _map.scaleX);
    _dragRect.y = Math.min(0, height - FOOT - _map.height * _map.scaleY);
    _dragRect.width = -_dragRect.x;
    _dragRect.height = -_dragRect.y;
  }

  /** Around a point of the stage, which stays where it is. */
  zoom(scale: number, stageX: number, stageY: number): void {
    const { _box, _map } = this;
    const isFarther = scale < _map.scaleX;
    const before = _map.globalToLocal(stageX, stageY);
    const least = Math.max(FAR, _box.width / _map.width, _box.height / _map.height);
    _map.scaleX = _map.scaleY = Math.min(NEAR, Math.max(least, scale));
    this.fit();
    const at = _box.globalToLocal(stageX, stageY);
    Object.assign(_map, this._inside(at.x - before.x * _map.scaleX, at.y - before.y * _map.scaleY));
    this._showAround();
    if (isFarther) this._pulled(this._middle.x, this._middle.y);
  }

  mouseDown({ touches }: PointerInput): void {
    Tween.clearAll(this._map);
    this._press.set(pointer.x, pointer.y);
    if (touches.length > 1) {
      this._map.stopDrag();
      this._pinch = { distance: distanceOf(touches), scale: this._map.scaleX };
    } else {
      this._pinch = null;
      this._map.startDrag({ area: this._dragRect, inertia: true, elasticDistance: 60, elasticTime: 300 });
    }
  }

  private _pinched({ touches }: PointerInput): void {
    if (!this._pinch || touches.length < 2) return;
    const [a, b] = touches;
    const { distance, scale } = this._pinch;
    pointer.cancelClick();
    this.zoom((scale * distanceOf(touches)) / distance, (a.stageX + b.stageX) / 2, (a.stageY + b.stageY) / 2);
  }

  dragMove(): void {
    const { x, y } = this._press;
    if (pointer.pressed && Math.hypot(pointer.x - x, pointer.y - y) > TAP) pointer.cancelClick();
    const at = this._map.globalToLocal(pointer.x, pointer.y);
    if (!this._isDragging) {
      this._isDragging = true;
      this._pulled(at.x, at.y);
    }
    this._showAround();
  }
  dragEnd(): void {
    if (this._isDragging) this._pulled(this._middle.x, this._middle.y);
    this._isDragging = false;
  }

  /** The point of the map to which the view was led. */
  get focus(): { readonly x: number; readonly y: number } {
    const { _box, _map } = this;
    const x = ((_box.width - RAIL) / 2 - _map.x) / _map.scaleX;
    return { x, y: (_box.height * HEART - _map.y) / _map.scaleY };
  }

  /** Brings a point of the map into sight, at once or in a glide. */
  lead(x: number, y: number, atOnce: boolean): void {
    const { _box, _map } = this;
    this._glide((_box.width - RAIL) / 2 - x * _map.scaleX, _box.height * HEART - y * _map.scaleY, atOnce);
  }

  /** As far as it takes to see a point of the map beside all buttons. */
  reveal(x: number, y: number): void {
    const { _box, _map } = this;
    const left = _map.x + x * _map.scaleX;
    const top = _map.y + y * _map.scaleY;
    const right = Math.max(EDGES.left, Math.min(_box.width - EDGES.right, left)) - left;
    const down = Math.max(EDGES.top, Math.min(_box.height - EDGES.bottom, top)) - top;
    if (right || down) this._glide(_map.x + right, _map.y + down);
  }

  private _glide(left: number, top: number, atOnce = false): void {
    const { _map } = this;
    const goal = this._inside(left, top);
    _map.stopDrag();
    if (atOnce) {
      Object.assign(_map, goal);
      this._showAround();
      return;
    }
    if (!isPC()) for (const tile of this._tiles) tile.visible = true;
    const complete = (): void => this._showAround();
    Tween.to(_map, goal, GLIDE, { ease: Ease.cubicInOut, coverBefore: true, complete });
  }

  /** What lies far from a point of the map isn't drawn, but on PCs. */
  checkMapShow(x: number, y: number): void {
    if (isPC()) return;
    const share = 1 / this._map.scaleX;
    const left = Math.max(0, x - LEFT * share);
    const top = Math.max(0, y - stage.height * share);
    const right = left + WIDE * share;
    const bottom = top + (stage.height + BELOW) * share;
    for (const tile of this._tiles)
      tile.visible = tile.x <= right && tile.x + tile.width >= left && tile.y <= bottom && tile.y + tile.height >= top;
  }

  private get _middle(): Point {
    const { _box, _map } = this;
    return _box.localToLocal(_box.width / 2, _box.height / 2, _map);
  }

  private _showAround(): void {
    const { x, y } = this._middle;
    this.checkMapShow(x, y);
  }

  private get _tiles(): readonly Sprite[] {
    return this._map.children.filter(({ name }) => name.startsWith('map_'));
  }

  private _inside(x: number, y: number): { x: number; y: number } {
    const { _dragRect: rect } = this;
    return { x: Math.min(0, Math.max(rect.x, x)), y: Math.min(0, Math.max(rect.y, y)) };
  }
}

const distanceOf = ([a, b]: PointerInput['touches']): number =>
  Math.max(1, Math.hypot(a.stageX - b.stageX, a.stageY - b.stageY));
const isPC = (): boolean => device.isPC;
