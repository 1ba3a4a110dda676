import type { Sprite } from '#engine';
import { timer } from '#engine';
import { guideTarget, isGuidedTo } from './guideGate';
import type { ManagerBase } from './ManagerBase';

/** Ms in which what a tap has asked for opens, on slow lines. */
const ANSWERED = 5000;

/** A tap somewhere on the stage, and what it means for the panels that open after it. */
export class StageTap {
  private readonly _time = timer.now;
  /** A guide has asked for it. */
  readonly isGuided: boolean;
  /** A guide still asks for a tap, or has led to the window. */
  readonly isLed: boolean;

  constructor(
    target: Sprite,
    readonly window: ManagerBase | null,
  ) {
    this.isGuided = isGuidedTo(target);
    this.isLed = guideTarget() !== null || !!window?.isLed;
  }

  /** What opens now may be the answer to it. */
  get isFresh(): boolean {
    return timer.now - this._time < ANSWERED;
  }
}
