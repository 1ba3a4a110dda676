import type { Sprite } from '#engine';
import { timer } from '#engine';
import { ResGetTools } from '#game';

/** Ms after which nobody waits for the effect's end: its file may be late. */
const PATIENCE = 3000;

/** Plays an effect once in the middle of the box, then goes on. */
export function playThen(box: Sprite, effect: number, then: () => void): void {
  const caller = { goOn };
  let isOver = false;
  function goOn(): void {
    if (isOver) return;
    isOver = true;
    timer.clear(caller, goOn);
    then();
  }
  timer.once(PATIENCE, caller, goOn);
  ResGetTools.playSkEffect(box, effect, 'texiao', false, 0, true, goOn);
}
