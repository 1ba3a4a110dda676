import { host, mainLoop } from '#engine';
import { errands, isWaiting, waitShortly } from './errands';
import { sleep } from './watching';

/**
 * Nobody watches: the game goes ahead as fast as it can. Its time stands still while something is under way to it, so that a busy machine
 * shows the same as an idle one.
 */

/** As on slow phones, in ms. */
const FRAME = 33;
/** So many frames at a time: in between others have their turn, such as the server's own clock. */
const AT_ONCE = 4;
/** How long panels move, and how long some go on asking for more. */
const MOVING = 1000;
const LONGEST = 4000;
/** Ms of the clock on the wall that the server takes at most for what it does by itself. */
const SERVER = 3000;
/** The same for files. */
const LOADING = 60_000;

let isOurs = false;
export const areFramesOurs = (): boolean => isOurs;

/** The page runs no frames by itself any more, and the game takes itself for seen from now on. */
export function stopFrames(): void {
  isOurs = true;
  host.nextFrame = () => {};
  Reflect.deleteProperty(document, 'hidden');
  // Its pictures come from the canvas itself: the browser needn't show what is drawn there.
  document.querySelector('canvas')!.style.visibility = 'hidden';
  mainLoop.hidden = false;
}

/** One frame, and all that it has asked for. Says whether that was anything. */
async function goOn(): Promise<boolean> {
  mainLoop.step(FRAME);
  if (!isWaiting()) return false;
  for (const end = Date.now() + LOADING; isWaiting(); mainLoop.step(0)) {
    if (Date.now() > end) throw new Error(`The game waits in vain for ${errands()}`);
    await waitShortly();
  }
  return true;
}

/** Goes on for so many ms. */
export async function pass(ms: number): Promise<void> {
  for (let gone = 0; gone < ms; gone += FRAME) await goOn();
}

/** Goes on until it holds. False when that doesn't come in so many ms. */
export async function reaches(holds: () => boolean, longest: number): Promise<boolean> {
  const end = Date.now() + SERVER;
  for (let gone = 0; !holds(); gone += AT_ONCE * FRAME) {
    if (gone > longest && Date.now() > end) return false;
    for (let i = 0; i < AT_ONCE && !holds(); i++) await goOn();
    await sleep(0);
  }
  return true;
}

/** Goes on until the tour has come to its end. */
export async function lead<T>(tour: T | Promise<T>): Promise<T> {
  if (!(tour instanceof Promise)) return tour;
  let isOver = false;
  const end = (): void => {
    isOver = true;
  };
  tour.then(end, end);
  await reaches(() => isOver, Number.POSITIVE_INFINITY);
  return tour;
}

/** Goes on until all is there and nothing moves any more. */
export async function settled(): Promise<void> {
  let still = 0;
  for (let gone = 0; still < MOVING && gone < LONGEST; gone += FRAME) still = (await goOn()) ? 0 : still + FRAME;
}
