import type { EaseFunction, Sprite, TweenProps } from '#engine';
import { Ease, Point, Tween } from '#engine';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { IconApe } from '../../comp/IconApe';
import { MyMath } from '../MyMath';

interface FlyOptions {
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

const middleOf = (node: Sprite, carrier: Sprite): Point => node.localToLocal(node.width / 2, node.height / 2, carrier);

/** Flies to the middle of the target and is gone. `tweenProps` can name another goal, more to reach, and a delay. */
export function fly2(
  img: Sprite,
  target: Sprite | null,
  attachObj: Sprite = OrvRender.myMain,
  { delay = 0, ...props }: TweenProps<'x' | 'y' | 'scaleX' | 'scaleY' | 'alpha' | 'rotation'> & { delay?: number } = {},
  origPos: Point = img.localToGlobal(0, 0),
): void {
  if (!target) return;
  Object.assign(img, attachObj.globalToLocal(origPos.x, origPos.y));
  attachObj.addChild(img);
  const { x, y } = middleOf(target, attachObj);
  Tween.to(img, { x, y, ...props }, 800, { delay, complete: () => flyComplete(img, target) });
}

/** Whoever wants more than that at the end of a flight says so to the flight. */
export function flyComplete(icon: Sprite, _target?: Sprite): void {
  icon.removeSelf();
}

/** A picture flies from one node to the middle of another, each time in another curve. `callBack` leaves it to shrink there. */
export function flyIcon2Target(
  imgRes: string,
  orig: Sprite,
  target: Sprite,
  callBack: (icon: IconApe, target: Sprite) => void = flyComplete,
  attachObj: Sprite = OrvRender.myMain,
): void {
  const icon = attachObj.addChild(new IconApe(imgRes));
  icon.anchorX = icon.anchorY = 0.5;
  Object.assign(icon, orig.localToLocal(0, 0, attachObj));
  const { x, y } = middleOf(target, attachObj);
  const sway = MyMath.getRandomInt(-12, 12) / 10;
  const ease: EaseFunction = (time, start, change, duration) => {
    const bow = Ease.quintOut(duration / 2 - Math.abs(duration / 2 - time), 0, change, duration);
    return Ease.linear(time, start, change, duration) + sway * bow;
  };
  const shrink = (): void => {
    Tween.to(icon, { scaleX: 0.2, scaleY: 0.2 }, 200, { complete: () => flyComplete(icon) });
  };
  Tween.to(icon, { x }, 500, { ease, complete: shrink });
  Tween.to(icon, { y }, 500, { complete: () => callBack(icon, target) });
}
