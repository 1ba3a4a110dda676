/*
 * Two motions of a bell, a light sway between -1.5 and 1.5 and a stroke that dies away. Each
 * clears the bell's tweens first, so starting one ends the other and they never pull at the same
 * rotation.
 */
import type { Sprite } from '#engine';
import { Ease, Tween } from '#engine';
import { YYTween } from '#game';

const SWAY = 1.5;
const HALF = 2000;

/** A bell in the wind. */
export function sway(bell: Sprite): void {
  Tween.clearAll(bell);
  bell.rotation = -SWAY;
  YYTween.to(bell, { rotation: SWAY }, HALF, Ease.sineInOut, Ease.sineInOut);
}

const STROKES = [
  { rotation: -3, time: 110 },
  { rotation: 8, time: 170 },
  { rotation: -6, time: 230 },
  { rotation: 4, time: 240 },
  { rotation: -2, time: 240 },
  { rotation: 0, time: 240 },
] as const;

/** It is struck: it swings wide, and comes to rest. */
export function ring(bell: Sprite): void {
  Tween.clearAll(bell);
  let delay = 0;
  // All strokes are queued at once, each delayed by the sum of those before: they start at 0, 110,
  // 280, 510, 750 and 990 ms, and the bell rests at 1230 ms.
  for (const { rotation, time } of STROKES) {
    Tween.to(bell, { rotation }, time, { delay, ease: Ease.sineInOut });
    delay += time;
  }
}
