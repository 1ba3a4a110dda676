import type { EaseFunction, Sprite, Tweened, TweenProps } from '#engine';
import { Ease, Tween } from '#engine';
import { CombatTween } from '#src/simAPI/CombatTween';

interface Shake {
  readonly origX: number;
  readonly origY: number;
  tween: Tween;
}

/** Movements that draw the eye. */
export class YYTween {
  private static readonly _shakeDic = new WeakMap<Sprite, Shake>();

  /**
   * Moves the target to these values and back, again and again, until its tweens are cleared or it is destroyed.
   * With `noBack` it jumps back. `delay` comes before each way there.
   */
  static to<K extends string>(
    target: Tweened<K>,
    props: TweenProps<K>,
    duration: number,
    easeOut: EaseFunction = Ease.linear,
    easeIn: EaseFunction = Ease.linear,
    coverBefore = true,
    delay = 0,
    noBack = false,
  ): void {
    const names = Object.keys(props) as K[];
    const start = Object.fromEntries(names.map((name) => [name, target[name] ?? 0])) as TweenProps<K>;
    const goBack = (): void => {
      if (noBack) {
        Object.assign(target, start);
        goThere();
      } else Tween.to(target, start, duration, { ease: easeIn, coverBefore, complete: goThere });
    };
    const goThere = (): void => {
      Tween.to(target, props, duration, { ease: easeOut, coverBefore, delay, complete: goBack });
    };
    goThere();
  }

  /** Jolts it by the offsets and lets it swing back. */
  static shake(target: Sprite, offX: number, offY: number, time: number, combat = false): void {
    YYTween.stopShake(target);
    const Kind = combat ? CombatTween : Tween;
    const { x, y } = target;
    const goBack = (): void => {
      const complete = (): void => {
        YYTween._shakeDic.delete(target);
      };
      shake.tween = Kind.to(target, { x, y }, time * 0.9, { ease: Ease.elasticOut, complete });
    };
    const there = { x: x + offX, y: y + offY };
    const tween = Kind.to(target, there, time * 0.1, { ease: Ease.expoOut, complete: goBack });
    const shake: Shake = { origX: x, origY: y, tween };
    YYTween._shakeDic.set(target, shake);
  }

  static stopShake(target: Sprite): void {
    const shake = YYTween._shakeDic.get(target);
    if (!shake) return;
    YYTween._shakeDic.delete(target);
    shake.tween.clear();
    target.x = shake.origX;
    target.y = shake.origY;
  }
}
