import type { EaseFunction, Sprite, TweenProps } from '#engine';
import { Point, Tween } from '#engine';

export interface FlyOptions {
  /** Ms. */
  duration?: number;
  delay?: number;
  startOffsetX?: number;
  startOffsetY?: number;
  endOffsetX?: number;
  endOffsetY?: number;
  /** Carries it on the way. */
  flyLayer?: Sprite;
  /** What else it reaches together with the place. */
  props?: TweenProps<'scaleX' | 'scaleY' | 'alpha' | 'rotation' | 'width' | 'height'>;
  ease?: EaseFunction;
  converBefore?: boolean;
  delOnCompleted?: boolean;
  onCompleted?: () => void;
}

/** Flies to a point of another node and stays there, unless told to go. */
export function flyUI(flyer: Sprite, dest: Sprite, opts: FlyOptions = {}): void {
  const { startOffsetX = 0, startOffsetY = 0, endOffsetX = 0, endOffsetY = 0, flyLayer } = opts;
  const { duration = 500, delay = 0, ease, converBefore = false, delOnCompleted, onCompleted } = opts;
  const start = flyLayer
    ? flyer.localToLocal(startOffsetX, startOffsetY, flyLayer)
    : new Point(flyer.x + startOffsetX, flyer.y + startOffsetY);
  flyLayer?.addChild(flyer);
  flyer.x = start.x;
  flyer.y = start.y;
  const { x, y } = dest.localToLocal(endOffsetX, endOffsetY, flyer.parent ?? dest);
  const complete = (): void => {
    if (delOnCompleted) flyer.removeSelf();
    onCompleted?.();
  };
  Tween.to(flyer, { ...opts.props, x, y }, duration, { delay, ease, coverBefore: converBefore, complete });
}

/** Flies from a point of its own to a point of `to`, or with `back` the other way round, and is gone. */
export function flyDis2(
  dis: Sprite,
  to: Sprite,
  attachObj?: Sprite | null,
  startOff?: Point | null,
  endOff?: Point | null,
  cb?: (() => void) | null,
  back = false,
  time = 500,
): void {
  const carrier = attachObj ?? to;
  const start = dis.localToLocal(startOff?.x ?? 0, startOff?.y ?? 0, carrier);
  const end = to.localToLocal(endOff?.x ?? 0, endOff?.y ?? 0, carrier);
  const [from, { x, y }] = back ? [end, start] : [start, end];
  carrier.addChild(dis);
  dis.x = from.x;
  dis.y = from.y;
  const complete = (): void => {
    dis.removeSelf();
    cb?.();
  };
  Tween.to(dis, { x, y }, time, { complete });
}
