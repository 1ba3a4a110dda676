/*
 * Moves a sprite with the pointer while it is held, then lets it glide and brings it back into its
 * area. The constructor takes the grip and starts tracking; moves run _follow, which also measures
 * the speed, and lifting runs _release. That either ends the drag or hands over to _glide, which
 * runs on each frame until the sprite is slow or back inside. The drags map finds the running drag
 * of a sprite.
 */
import { Point } from '../core/Point';
import type { Sprite } from '../display/Sprite';
import { mainLoop } from '../time/MainLoop';
import { timer } from '../time/Timer';
import type { DragOptions } from './DragOptions';
import { pointer } from './Pointer';

/** Share of the speed that is left after each ms of gliding. */
const FRICTION = 0.996;
/**
 * Pixels per ms, both axes added up: below this a glide ends.
 */
const STILL = 0.02;

/** One sprite that follows the pointer, glides on and springs back. "dragend" comes when it lies still. */
class Drag {
  private readonly _grip = new Point();
  private readonly _speed = new Point();
  private readonly _last = new Point();
  private _time = timer.now;
  private _back = 0;

  constructor(
    private readonly _sprite: Sprite,
    private readonly _options: DragOptions,
  ) {
    this._pointerInParent(this._grip);
    // The distance from sprite to pointer, which _follow subtracts so that the sprite doesn't jump
    // to the pointer.
    this._grip.set(this._grip.x - _sprite.x, this._grip.y - _sprite.y);
    this._last.set(_sprite.x, _sprite.y);
    pointer.follower = this;
    pointer.track(this, this._follow, this._release);
    _sprite.emit('dragstart');
  }

  end(): void {
    pointer.untrack(this);
    mainLoop.off('frame', this);
    // Comes before the event: a listener that starts a new drag would otherwise lose its entry.
    drags.delete(this._sprite);
    this._sprite.emit('dragend');
  }

  private _pointerInParent(out: Point): Point {
    return this._sprite.parent?.globalToLocal(pointer.x, pointer.y, out) ?? out.set(pointer.x, pointer.y);
  }

  private _follow(): void {
    const { _sprite: sprite, _options: options } = this;
    if (sprite.destroyed || !sprite.onStage) {
      this.end();
      return;
    }
    const { x, y } = this._pointerInParent(new Point());
    sprite.x = this._pull(x - this._grip.x, options.area?.x, options.area?.width);
    sprite.y = this._pull(y - this._grip.y, options.area?.y, options.area?.height);
    // Several moves can come between two frames: the clock stands still meanwhile.
    const passed = timer.now - this._time;
    if (passed > 0) {
      this._speed.set((sprite.x - this._last.x) / passed, (sprite.y - this._last.y) / passed);
      this._last.set(sprite.x, sprite.y);
      this._time = timer.now;
    }
    sprite.emit('dragmove');
  }

  /** Outside the area it follows ever less, up to the elastic distance. */
  private _pull(to: number, start = Number.NEGATIVE_INFINITY, room = Number.POSITIVE_INFINITY): number {
    const end = start + room;
    const inside = clamp(to, start, end);
    const reach = this._options.elasticDistance ?? 0;
    if (inside === to || !reach || room === 0) return inside;
    const over = Math.abs(to - inside);
    // With a reach of 100, a pointer 100 outside brings the sprite 50 out, and one 300 outside
    // brings it 75 out.
    return inside + Math.sign(to - inside) * reach * (1 - reach / (reach + over));
  }

  private _release(): void {
    // A finger that rested for more than 80 ms before it was lifted throws nothing.
    if (!this._options.inertia || timer.now - this._time > 80) this._speed.set(0, 0);
    const { x, y } = this._inside();
    if (this._speed.x || this._speed.y || x !== this._sprite.x || y !== this._sprite.y) {
      this._time = timer.now;
      mainLoop.on('frame', this, this._glide);
    } else this.end();
  }

  private _inside(): Point {
    const { x, y } = this._sprite;
    const { area } = this._options;
    return area ? new Point(clamp(x, area.x, area.right), clamp(y, area.y, area.bottom)) : new Point(x, y);
  }

  private _glide(): void {
    const { _sprite: sprite, _speed: speed, _options: options } = this;
    if (sprite.destroyed || !sprite.onStage) {
      this.end();
      return;
    }
    const passed = timer.now - this._time;
    this._time = timer.now;
    sprite.x += speed.x * passed;
    sprite.y += speed.y * passed;
    // As a power of the time passed, the slowing doesn't depend on the frame rate: 16 ms leave
    // about 0.94 of the speed, 32 ms about 0.88.
    const left = FRICTION ** passed;
    speed.set(speed.x * left, speed.y * left);
    const inside = this._inside();
    if (inside.x !== sprite.x || inside.y !== sprite.y) {
      speed.set(0, 0);
      const time = options.elasticTime ?? 0;
      this._back += passed;
      // With an elasticTime of 300, a frame of 16 ms closes 0.16 of the gap. Once that time is
      // used up, or without elastic settings, the share is 1 and the drag ends inside.
      const share = options.elasticDistance && time > this._back ? Math.min(1, (3 * passed) / time) : 1;
      sprite.x += (inside.x - sprite.x) * share;
      sprite.y += (inside.y - sprite.y) * share;
      sprite.emit('dragmove');
      if (share === 1) this.end();
      return;
    }
    sprite.emit('dragmove');
    if (Math.abs(speed.x) + Math.abs(speed.y) < STILL) this.end();
  }
}

const clamp = (value: number, min: number, max: number): number => Math.max(min, Math.min(max, value));
const drags = new WeakMap<Sprite, Drag>();

export function startDrag(sprite: Sprite, options: DragOptions): void {
  // The old drag has to end before the new one is stored, because end deletes whatever entry the
  // sprite has.
  drags.get(sprite)?.end();
  drags.set(sprite, new Drag(sprite, options));
}

export function stopDrag(sprite: Sprite): void {
  drags.get(sprite)?.end();
}
