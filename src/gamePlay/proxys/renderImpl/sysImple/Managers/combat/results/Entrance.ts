import type { Sprite } from '#engine';
import { Button, Tween } from '#engine';

const FADE = 200;

/** Lets the parts of a result come one after another. Who can't wait gets all at once. */
export class Entrance {
  private readonly _steps = new Set<Tween>();

  /** After so many ms. Buttons take no taps until they are there. */
  fadeIn(node: Sprite, delay: number, then?: () => void, time = FADE): void {
    node.alpha = 0;
    if (node instanceof Button) node.mouseEnabled = false;
    this._add(node, { alpha: 1 }, time, delay, () => {
      if (node instanceof Button) node.mouseEnabled = true;
      then?.();
    });
  }

  later(delay: number, call: () => void): void {
    this._add({ alpha: 0 }, { alpha: 1 }, 0, delay, call);
  }

  hurry(): void {
    // Steps may add others.
    for (const step of this._steps) step.complete();
  }

  clear(): void {
    for (const step of this._steps) step.clear();
    this._steps.clear();
  }

  private _add(target: { alpha: number }, props: { alpha: number }, ms: number, delay: number, call: () => void): void {
    const step: Tween = Tween.to(target, props, ms, {
      delay,
      complete: () => {
        this._steps.delete(step);
        call();
      },
    });
    this._steps.add(step);
  }
}
