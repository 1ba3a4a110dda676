import type { Sprite } from '../display/Sprite';
import { mainLoop } from '../time/MainLoop';
import { timer } from '../time/Timer';
import { hitTest } from './hitTest';

/** Pixels that a finger strays between two quick taps. */
const STRAYS = 40;
/** Ms within which a second tap is one with the first. */
const HASTE = 300;
/** Ms for which something else lies there before it can be tapped: somebody has to see it first. */
const UNSEEN = 600;
/** The same as the first while what that has asked for is under way. */
const UNANSWERED = 1000;
/** Ms between two looks at what lies there. */
const LOOK = 100;
/** Ms after a tap in which its answer may still put something else there. */
const WATCHED = 5000;

interface Tap {
  readonly meant: Sprite;
  readonly meaning: string | null;
  readonly root: Sprite;
  readonly x: number;
  readonly y: number;
  readonly time: number;
}

/** What lies there, and since when. */
interface Sight {
  readonly sprite: Sprite | null;
  readonly meaning: string | null;
  readonly since: number;
  /** Found before the frame that shows it was over: it counts from the next one. */
  readonly isUnseen: boolean;
}

/** Tells taps that were meant for what lay there before: the second of two quick ones, and one on what an answer has just put there. */
export class LastTap {
  private _last: Tap | null = null;
  private _sight: Sight | null = null;

  keep(target: Sprite, root: Sprite, x: number, y: number): void {
    const meant = meantOf(target);
    const { meaning } = meant;
    this._last = { meant, meaning, root, x, y, time: timer.now };
    this._sight = { sprite: meant, meaning, since: timer.now, isUnseen: false };
    timer.loop(LOOK, this, this.look);
  }

  forget(): void {
    this._last = null;
    timer.clear(this, this.look);
  }

  /** Whether a tap on the target is such a one. */
  holdsBack(target: Sprite, x: number, y: number): boolean {
    const last = this._last;
    if (!last || Math.hypot(x - last.x, y - last.y) > STRAYS) return false;
    // What is no button may be tapped as fast as anybody can, but not through a window that closes.
    if (meantOf(target).meaning === null && last.meant.onStage) return false;
    this.look();
    const { since, sprite } = this._sight!;
    const pause = pauseBefore(sprite, last);
    return timer.now - (pause === UNSEEN ? since : last.time) < pause;
  }

  /** Whether something else lies there now. */
  look(): void {
    const { _last, _sight } = this;
    if (!_last) return;
    if (timer.now - _last.time > WATCHED) {
      this.forget();
      return;
    }
    const hit = hitTest(_last.root, _last.x, _last.y);
    const sprite = hit && meantOf(hit);
    const meaning = sprite?.meaning ?? null;
    const isKnown = sprite === _sight?.sprite && meaning === _sight?.meaning;
    if (!isKnown || (_sight?.isUnseen && timer.now > _sight.since))
      this._sight = { sprite, meaning, since: timer.now, isUnseen: !isKnown && mainLoop.isBehind };
  }
}

/** Ms until what lies there now can be tapped. */
function pauseBefore(now: Sprite | null, { meaning, meant }: Tap): number {
  const meansSame = now?.meaning === meaning;
  if (now === meant && meansSame) return 0;
  if (isWaiting(meant)) return UNANSWERED;
  const isButton = meaning !== null || (now?.meaning ?? null) !== null;
  // Windows that lie above each other may be closed quickly: their buttons have the same name.
  return now && isButton && !(meansSame && now.name === meant.name) ? UNSEEN : HASTE;
}

/** What a tap there has asked for is under way. */
export function isWaiting(target: Sprite): boolean {
  for (let sprite: Sprite | null = target; sprite; sprite = sprite.parent) if (sprite.waits) return true;
  return false;
}

/** The button around it, or itself. */
function meantOf(target: Sprite): Sprite {
  for (let sprite: Sprite | null = target; sprite; sprite = sprite.parent) if (sprite.meaning !== null) return sprite;
  return target;
}
