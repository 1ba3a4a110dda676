import type { EaseFunction, Sprite } from '#engine';
import { Ease, Tween } from '#engine';
import { MyMath } from '../MyMath';
import { UtilTool } from '../UtilTool';

/** Angles in degrees, speeds in degrees a ms. */
interface SpinOptions {
  /** The present one if not given. */
  startRotation?: number;
  targetRotation?: number;
  preSpinRound?: number;
  preSpinSpeed?: number;
  endSpinSpeed?: number;
  /** It has arrived; with `pause`, all but the last creep. */
  callback?: () => void;
  /** Stops short of the target by up to `pauseRotation` and creeps the rest, as if over a last notch. */
  pause?: boolean;
  pauseRotation?: number;
  ease?: EaseFunction;
}

interface Spin {
  /** Ends it early, at the target. */
  stop(duration?: number): void;
}

const ROUND = 360;
const SHORTEST_PAUSE = 3;

/** Turns a picture several rounds, then lets it come to rest at the target. */
export function spin(img: Sprite, options: SpinOptions = {}): Spin {
  const { targetRotation = 0, preSpinRound = 5, preSpinSpeed = 1, endSpinSpeed = 0.3 } = options;
  const { callback, pause = false, pauseRotation = 5, ease = Ease.sineOut } = options;
  const turn = (rotation: number, speed: number, ease: EaseFunction, complete: () => void): void => {
    const duration = UtilTool.getDurationBetweenValue(img.rotation, rotation, speed);
    Tween.to(img, { rotation }, duration, { ease, complete });
  };
  const end = (): void => {
    img.rotation %= ROUND;
    const short = pause ? MyMath.getRandomInt(SHORTEST_PAUSE, pauseRotation) : 0;
    turn(targetRotation + ROUND - short, endSpinSpeed, ease, () => {
      if (short) Tween.to(img, { rotation: img.rotation + short }, 100, { delay: 100 });
      callback?.();
    });
  };
  img.rotation = options.startRotation || img.rotation;
  turn(img.rotation + ROUND * (preSpinRound - 1), preSpinSpeed, Ease.linear, end);
  return {
    stop(duration = 200) {
      Tween.clearAll(img);
      img.rotation %= ROUND;
      const rotation = targetRotation > img.rotation ? targetRotation : targetRotation + ROUND;
      if (duration) Tween.to(img, { rotation }, duration);
      else img.rotation = rotation;
    },
  };
}
