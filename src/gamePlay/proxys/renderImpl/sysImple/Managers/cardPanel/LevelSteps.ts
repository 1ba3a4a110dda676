import type { Label, Sprite } from '#engine';
import { Tween } from '#engine';

/** Ms from one level to the next, for which all are seen, and in which they go. */
const APART = 60;
const REST = 500;
const FADE = 200;
/** Where the first one lies, before the robe, and how far it is to the last. */
const FIRST = { x: 150, y: 240 };
const WAY = { x: 306, y: -80 };
/** Fewer tell nothing that the page doesn't. */
const LEAST = 2;

/** Several levels at once: a step lights up for each, from left to right and upwards, while the number counts along. */
export class LevelSteps {
  private readonly _count = { level: 0 };

  constructor(private readonly _ui: { readonly boxSteps: Sprite; readonly labSteps: Label }) {}

  play(from: number, to: number): void {
    if (to - from < LEAST) return;
    this.stop();
    const { boxSteps, labSteps } = this._ui;
    const steps = boxSteps.children.filter((child) => child !== labSteps);
    const shown = Math.min(to - from, steps.length);
    const time = APART * shown;
    Object.assign(boxSteps, { visible: true, alpha: 1 });
    for (const [i, step] of steps.entries()) {
      step.visible = i < shown;
      const way = i / (shown - 1);
      Object.assign(step, { alpha: 0, x: FIRST.x + way * WAY.x, y: FIRST.y + way * WAY.y });
      Tween.to(step, { alpha: 1 }, APART, { delay: APART * i });
    }
    this._count.level = from;
    const update = (): void => {
      labSteps.text = `${Math.round(this._count.level)}级`;
    };
    update();
    Tween.to(this._count, { level: to }, time, { update });
    Tween.to(boxSteps, { alpha: 0 }, FADE, { delay: time + REST, complete: () => this.stop() });
  }

  stop(): void {
    const { boxSteps } = this._ui;
    Tween.clearAll(this._count);
    for (const node of [boxSteps, ...boxSteps.children]) Tween.clearAll(node);
    boxSteps.visible = false;
  }
}
