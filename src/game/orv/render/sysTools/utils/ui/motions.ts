import type { Sprite } from '#engine';
import { Tween, timer } from '#engine';

interface Place {
  readonly x: number;
  readonly y: number;
}

/** Lets a finger show the way twice, then hides it. `man` owns the call that begins it. */
export function tipFinger(img: Sprite, point: Place, man: object): void {
  Tween.clearAll(img);
  img.visible = true;
  timer.once(0, man, pointTwice, [img, point]);
}

function pointTwice(this: object, img: Sprite, { x, y }: Place): void {
  const start = { x: img.x, y: img.y };
  const go = (left: number): void => {
    Object.assign(img, start);
    const complete = (): void => {
      if (left > 1) go(left - 1);
      else img.visible = false;
    };
    Tween.to(img, { x, y }, 1000, { complete });
  };
  go(2);
}

/** Where the nodes that shake now belong. */
const shaken = new WeakMap<Sprite, { readonly rest: Place; tween: Tween | null }>();

export function shake(ui: Sprite, count = 10, onCompleted?: () => void, range = 15, duration = 40): void {
  const before = shaken.get(ui);
  before?.tween?.clear();
  const run = { rest: before?.rest ?? { x: ui.x, y: ui.y }, tween: null as Tween | null };
  shaken.set(ui, run);
  const near = (value: number): number => value + (Math.random() * 2 - 1) * range;
  const step = (left: number): void => {
    if (left > 0) {
      const there = { x: near(run.rest.x), y: near(run.rest.y) };
      run.tween = Tween.to(ui, there, duration, { complete: () => step(left - 1) });
      return;
    }
    shaken.delete(ui);
    Object.assign(ui, run.rest);
    onCompleted?.();
  };
  step(count);
}

/** Grows to these scales and returns, so many times. Ends with its owner. */
export function btn2contract(
  button: Sprite,
  scaleX: number,
  scaleY: number,
  time: number,
  owner: { readonly destroyed?: boolean },
  times: number,
): void {
  const rest = { scaleX: Number(button.ui.scaleX ?? 1), scaleY: Number(button.ui.scaleY ?? 1) };
  const go = (left: number): void => {
    if (left <= 0 || owner.destroyed) return;
    const goBack = (): void => {
      Tween.to(button, rest, time, { complete: () => go(left - 1) });
    };
    Tween.to(button, { scaleX, scaleY }, time, { coverBefore: true, complete: goBack });
  };
  go(times);
}
