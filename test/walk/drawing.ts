import { mainLoop } from '#engine';
import { until } from './waiting';

export { pointOf } from './findSprite';

let isDue = false;

/** From now on it draws only what is to be photographed: without a graphics card that takes most of the time. */
export function calm(): void {
  mainLoop.on('frame', mainLoop, () => {
    mainLoop.drawing = isDue;
    isDue = false;
  });
}

/** Draws the game as it is now. */
export async function drawn(): Promise<void> {
  isDue = true;
  await until(() => !isDue);
}
