import type { Sprite } from '../display/Sprite';
import { timer } from '../time/Timer';
import { hitTest } from './hitTest';

/** Pixels that a finger strays between two quick taps. */
const STRAYS = 40;
/** Ms within which a second tap is one with the first. */
const HASTE = 300;
/** The same where something else lies now: somebody has to see it first. */
const UNSEEN = 600;
/** The same while what the first has asked for is under way. */
const UNANSWERED = 1000;

interface Tap {
  readonly meant: Sprite;
  readonly meaning: string | null;
  readonly x: number;
  readonly y: number;
  readonly time: number;
}

/** Tells the second of two quick taps, which was meant for what the first has hit. */
export class LastTap {
  private _last: Tap | null = null;

  keep(target: Sprite, x: number, y: number): void {
    const meant = meantOf(target);
    this._last = { meant, meaning: meant.meaning, x, y, time: timer.now };
  }

  forget(): void {
    this._last = null;
  }

  /** Whether a tap on the target is such a second one, and meant for something else. */
  holdsBack(target: Sprite, root: Sprite, x: number, y: number): boolean {
    const last = this._last;
    if (!last || Math.hypot(x - last.x, y - last.y) > STRAYS) return false;
    const passed = timer.now - last.time;
    if (passed >= UNANSWERED) return false;
    // What is no button may be tapped as fast as anybody can, but not through a window that closes.
    if (meantOf(target).meaning === null && last.meant.onStage) return false;
    const hit = hitTest(root, last.x, last.y);
    return passed < pauseBefore(hit && meantOf(hit), last);
  }
}

/** Ms after a tap until what lies there now can be tapped. */
function pauseBefore(now: Sprite | null, { meaning, meant }: Tap): number {
  const meansSame = now?.meaning === meaning;
  if (now === meant && meansSame) return 0;
  if (isWaiting(meant)) return UNANSWERED;
  const isElse = now !== meant && meaning !== null && !!now;
  // Windows that lie above each other may be closed quickly: their buttons have the same name.
  return isElse && !(meansSame && now.name === meant.name) ? UNSEEN : HASTE;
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
