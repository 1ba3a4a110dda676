import type { Sprite } from '#engine';
import { Tween } from '#engine';

const TURN = 12_000;

/** The rays behind a reward turn as long as it shows, once in so many ms. */
export function turnBurst(burst: Sprite, turn = TURN): void {
  Tween.clearAll(burst);
  burst.rotation = 0;
  Tween.to(burst, { rotation: 360 }, turn, { complete: () => burst.onStage && turnBurst(burst, turn) });
}
