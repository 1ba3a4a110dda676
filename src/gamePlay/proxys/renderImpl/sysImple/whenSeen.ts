import type { Sprite } from '#engine';
import { timer } from '#engine';
import { UIStage } from './UIStage';

/** Ms in which a window with the reward opens, if there is one, and for which it is waited for at most. */
const OPENS = 150;
const PATIENCE = 10_000;

/** Runs it once no window lies above the sprite: under the one with the reward, nobody would see what moves. */
export function whenSeen(sprite: Sprite, run: () => void): void {
  const wait = {};
  const end = (): void => {
    timer.clearAll(wait);
    run();
  };
  const look = (): void => {
    if (!sprite.onStage || !UIStage.getMe().covers(sprite)) end();
  };
  timer.once(OPENS, wait, () => timer.frameLoop(1, wait, look));
  timer.once(PATIENCE, wait, end);
}
