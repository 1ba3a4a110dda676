import type { PointerInput, Sprite } from '#engine';
import { Box, Point, stage } from '#engine';

declare module '#engine' {
  interface SpriteEvents {
    /** Both coordinates go from -1 to 1. */
    joyChange: [direction: Point];
    joyChangeEnd: [direction: Point];
  }
}

/** Appears under the finger and tells where it pushes. Its anchor is its middle; "stick" moves on "bg". */
export class Joystick extends Box {
  private readonly _direction = new Point();
  /** The one that steers; null while none does. */
  private _finger: number | null = null;
  private _area: Sprite | null = null;

  /** Whose touches move it, set before it is first shown; else its parent's. */
  set onEventUI(value: Sprite) {
    this._area = value;
  }

  getDirection(): Point {
    return new Point(this._direction.x, this._direction.y);
  }

  protected override onAwake(): void {
    super.onAwake();
    this._area ??= this.parent ?? stage;
    const { width, height } = this._area;
    // Where a thumb reaches it.
    this._put(this._area.localToGlobal(width / 2, height / 2 + 200));
    this._area.on('mousedown', this, this._start);
    this._area.on('mousemove', this, this._move);
    for (const event of ['mouseup', 'mouseout'] as const) this._area.on(event, this, this._end);
  }

  protected override onDestroy(): void {
    super.onDestroy();
    for (const event of ['mousedown', 'mousemove', 'mouseup', 'mouseout'] as const) this._area?.off(event, this);
  }

  private _start(event: PointerInput): void {
    if (event.touches.some(({ id }) => id === this._finger)) return;
    this._put(new Point(event.stageX, event.stageY));
    this._finger = event.finger;
    this.visible = true;
    this._move(event);
  }

  private _move({ finger, stageX, stageY }: PointerInput): void {
    const ground = this.nodes.bg;
    if (finger !== this._finger || !ground) return;
    const { x, y } = this.globalToLocal(stageX, stageY);
    const pushX = x - ground.width / 2;
    const pushY = y - ground.height / 2;
    const far = Math.max(this._reach, Math.hypot(pushX, pushY));
    this._push(pushX / far, pushY / far);
    this.emit('joyChange', this.getDirection());
  }

  private _end({ finger }: PointerInput): void {
    if (finger !== this._finger) return;
    this._finger = null;
    this._push(0, 0);
    this.emit('joyChangeEnd', this.getDirection());
    this.visible = false;
  }

  private _put(onStage: Point): void {
    const place = this.parent?.globalToLocal(onStage.x, onStage.y) ?? onStage;
    this.x = place.x;
    this.y = place.y;
  }

  private _push(x: number, y: number): void {
    this._direction.set(x, y);
    const ground = this.nodes.bg;
    const stick = this.nodes.stick;
    if (!ground || !stick) return;
    stick.x = (ground.width - stick.width) / 2 + x * this._reach;
    stick.y = (ground.height - stick.height) / 2 + y * this._reach;
  }

  /** How far the stick goes from the middle. */
  private get _reach(): number {
    const ground = this.nodes.bg;
    const stick = this.nodes.stick;
    return Math.max(1, ((ground?.width ?? 0) - (stick?.width ?? 0)) / 2);
  }
}
