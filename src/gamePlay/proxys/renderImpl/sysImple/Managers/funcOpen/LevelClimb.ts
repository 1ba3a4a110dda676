import type { Sprite } from '#engine';
import { Box, Tween } from '#engine';
import { FeatureTool, ModelBox } from '#game';

/** Ms from one level to the next, and at least from the first to the last. */
const HOP = 60;
const LEAST = 260;
/** Until the window stands. */
const WAIT = 160;
/** How high the player hops. */
const HIGH = 18;
/** From one step to the next, and where the last one lies. */
const STEP = { x: 44, y: -9 };
const LAST = { x: 500, y: 150 };
/** By how much a single step lies further to the middle, and the number with it: long stairs take the whole width. */
const INWARD = { step: 120, number: 130 };
/** The player stands in the middle of a step. */
const FEET = { x: 36, y: 14 };

/** The player's way up: a step lights up for each new level, and the number counts along. */
export class LevelClimb extends Box {
  private _steps: readonly Sprite[] = [];
  /** Where the last step lies now. */
  private _end = LAST.x;
  private _from = 0;
  private _to = 0;
  private _words = '';
  private _at = 0;

  protected override onAwake(): void {
    this.nodes.player.getComponent(ModelBox).show(FeatureTool.myModelID);
  }

  /** `words` tell the last level. */
  climb(from: number, to: number, words: string): void {
    const { labLevel, labMore, steps } = this.nodes;
    this._from = from;
    this._to = to;
    this._words = words;
    // Other news come without a new level: the player stands on the last step.
    const count = Math.min(Math.max(1, to - from), steps.children.length);
    this._steps = steps.children.slice(0, count);
    const free = 1 - (count - 1) / Math.max(1, steps.children.length - 1);
    this._end = LAST.x - free * INWARD.step;
    labLevel.x = Number(labLevel.ui?.x) + free * INWARD.number;
    labMore.x = Number(labMore.ui?.x) + free * INWARD.number;
    for (const [i, step] of steps.children.entries()) {
      step.visible = i < count;
      step.x = this._end + (i - count + 1) * STEP.x;
      step.y = LAST.y + (i - count + 1) * STEP.y;
    }
    labMore.visible = to - from > 1;
    labMore.text = `一口气升${to - from}级`;
    Tween.clearAll(this);
    this.at = 0;
    Tween.to(this as { at: number }, { at: 1 }, Math.max(LEAST, count * HOP), { delay: WAIT });
  }

  /** How far the player has come, from 0 to 1. */
  get at(): number {
    return this._at;
  }
  set at(at: number) {
    this._at = at;
    const { _from, _steps: steps, _to, _words } = this;
    const { labLevel, player } = this.nodes;
    const way = at * steps.length;
    for (const [i, step] of steps.entries()) step.alpha = i < Math.ceil(way) ? 1 : 0.25;
    labLevel.text = at < 1 && _to > _from ? `${Math.floor(_from + (_to - _from) * at)}级` : _words;
    player.x = this._end + FEET.x + (way - steps.length) * STEP.x;
    player.y = LAST.y + FEET.y + (way - steps.length) * STEP.y - Math.abs(Math.sin(Math.PI * way)) * HIGH;
  }
}
