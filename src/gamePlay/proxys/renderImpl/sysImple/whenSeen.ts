import type { Sprite } from '#engine';
import { timer } from '#engine';
import { UIStage } from './UIStage';

/** Ms in which a window with the reward opens, if there is one. */
const OPENS = 150;

/** Runs it once no window lies above the sprite: under the one with the reward, nobody would see what moves. */
export function whenSeen(sprite: Sprite, run: () => void): void {
  const wait = {};
  const look = (): void => {
    if (sprite.onStage && UIStage.getMe().covers(sprite)) return;
    timer.clearAll(wait);
    run();
  };
  timer.once(OPENS, wait, () => timer.frameLoop(1, wait, look));
}
