import type { Point } from '#engine';
import { Rectangle, Sprite, Tween } from '#engine';
import type { MapConfig } from './MapConfig';
import { MapUtil } from './MapUtil';
import { neighbours } from './neighbours';
import { MapLayer } from './tileMap/MapLayer';
import { TileMap } from './tileMap/TileMap';

type Pixel = Readonly<Pick<Point, 'x' | 'y'>>;

/** Ms. */
const GLIDE = 300;
const TOUR = 2000;
/** What the view passes over before it follows a role that it isn't tied to, in parts of its size. */
const STILL = 1 / 3;

interface TweenCommand {
  readonly pos: Pixel;
  /** Ms. */
  readonly delay?: number;
  /** 0 returns to the player's role at the end, 1 stays until another 0. */
  readonly flag?: number;
}

/** Shows a part of the map, and follows the player's role. */
export class MapCamera extends Sprite {
  readonly mapConfig: MapConfig = MapUtil.curCfg;
  /** Holds the actors, too. Its place is free for shaking: the view moves its pivot. */
  readonly layer = new MapLayer();
  protected readonly tileMap = new TileMap(this.mapConfig);
  /** Tied to the player's role. */
  protected asyncRolePos = true;
  private _viewX = 0;
  private _viewY = 0;
  /** Where the view may go: from x to `width`, from y to `height`. */
  private readonly _canMoveRect = new Rectangle();
  /** Where the view holds the role, and how far it may go from there, both in the view. */
  private readonly _centreOffsetP = { x: 0, y: 0 };
  private readonly _offsetRec = new Rectangle();
  /** On its way to show something, and then back to the role. */
  private _tweenNSync = false;
  /** Where the role stood when the view left it. */
  private _left: Pixel | null = null;

  constructor() {
    super();
    this.addChild(this.layer);
    this.layer.addChild(this.tileMap);
  }

  /** The map's pixel in the upper left corner. */
  get viewX(): number {
    return this._viewX;
  }
  set viewX(value: number) {
    this._viewX = value;
    this.layer.pivotX = Math.floor(value);
    this._look();
  }
  get viewY(): number {
    return this._viewY;
  }
  set viewY(value: number) {
    this._viewY = value;
    this.layer.pivotY = Math.floor(value);
    this._look();
  }
  get viewW(): number {
    return this.width;
  }
  get viewH(): number {
    return this.height;
  }

  resize(width: number, height: number): void {
    Object.assign(this, { width, height });
    Object.assign(this._centreOffsetP, { x: width / 2, y: height / 2 });
    const wide = width * STILL;
    const high = height * STILL;
    this._offsetRec.set((width - wide) / 2, (height - high) / 2, wide, high);
    this.updateCanMoveRect();
    this.moveTo(this._viewX, this._viewY);
  }

  /** A map smaller than the view lies in its middle. */
  updateCanMoveRect(): void {
    const { width, height, cols } = this.mapConfig;
    const reach = (size: number): [number, number] => (size < 0 ? [size / 2, size / 2] : [0, size]);
    const [x, right] = cols ? reach(width - this.viewW) : [0, 0];
    const [y, bottom] = cols ? reach(height - this.viewH) : [0, 0];
    this._canMoveRect.set(x, y, right, bottom);
  }

  moveTo(x: number, y: number, tween = false): void {
    const to = this._clamp({ x, y });
    if (tween) Tween.to(this, to, GLIDE, { coverBefore: true });
    else Object.assign(this, to);
  }

  /** Shows another place of the map for a while. */
  handleTweenCmd({ pos, delay, flag }: TweenCommand): void {
    const to = this._clamp(pos);
    if (flag === 1) {
      this.asyncRolePos = false;
      this._left = null;
    }
    if (flag === 0) this._tweenNSync = true;
    Tween.to(this, to, delay ?? TOUR, { coverBefore: true, complete: () => flag === 0 && this._sync() });
  }

  /** The player's role is at this pixel of the map. */
  checkSyncViewPos2Master({ x, y }: Pixel): void {
    const { _offsetRec: zone, _centreOffsetP: keep } = this;
    if (this._tweenNSync) return;
    if (!this.asyncRolePos) {
      this._left ??= { x, y };
      const isStill = this._left.x === x && this._left.y === y;
      if (isStill || zone.contains(x - this.viewX, y - this.viewY)) return;
    }
    const follow = (at: number, from: number, to: number, half: number): number =>
      at > to ? at - half : at < from ? at + half : at;
    const right = this.viewX + zone.right;
    const bottom = this.viewY + zone.bottom;
    this.moveTo(
      follow(x, this.viewX + zone.x, right, zone.width / 2) - keep.x,
      follow(y, this.viewY + zone.y, bottom, zone.height / 2) - keep.y,
      neighbours.plotManager?.plotMode ?? false,
    );
  }

  /** Back to the role. */
  private _sync(): void {
    this._tweenNSync = false;
    this.asyncRolePos = true;
  }

  private _clamp({ x, y }: Pixel): { viewX: number; viewY: number } {
    const { x: left, y: top, width: right, height: bottom } = this._canMoveRect;
    return { viewX: Math.max(left, Math.min(x, right)), viewY: Math.max(top, Math.min(y, bottom)) };
  }

  private _look(): void {
    this.tileMap.look(this._viewX, this._viewY, this.viewW, this.viewH);
  }
}
