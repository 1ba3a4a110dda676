import { FramePlayer, loader, mainLoop, SkeletonPlayer, stage } from '#engine';
import { pointOf, shownSprites } from './findSprite';
import { sleep, watch } from './watching';

export { pointOf } from './findSprite';

/** What the server may take to answer, and how long panels move after that, in ms. */
const ANSWERING = 120;
const MOVING = 1000;
const FRAME = 20;

let isDue = false;
let settle: (() => void) | null = null;

/** From now on it draws only what is to be photographed: without a graphics card that takes most of the time. */
export function calm(): void {
  mainLoop.on('frame', mainLoop, () => {
    if (isDue) settle?.();
    mainLoop.drawing = isDue;
    isDue = false;
  });
}

/** When what the scenes call so begins to show: whoever asks from outside may hear of it late. */
export async function shownAt(name: string): Promise<number> {
  while (!pointOf(name)) await sleep(50);
  return Date.now();
}

/** Draws the game as it is now, in its next frame. */
export async function drawn(): Promise<void> {
  isDue = true;
  await watch(() => !isDue);
  // On a busy machine that frame may have paused.
  mainLoop.step(0);
}

/** The same at once. */
export function draw(): void {
  isDue = true;
  mainLoop.step(0);
}

/** Until all pictures are there, nothing moves any more, and that is drawn. */
export async function rest(): Promise<void> {
  await settled();
  await drawn();
}

/** The same, not yet drawn. */
export async function settled(): Promise<void> {
  await sleep(ANSWERING);
  await watch(() => !loader.busy);
  // Nobody watches: the game goes ahead as fast as it can.
  for (let moved = 0; moved < MOVING; moved += FRAME) mainLoop.step(FRAME);
  await watch(() => !loader.busy);
}

/** Draws it with all figures and effects where their motion begins, and after `more`: the same then looks the same at any time. */
export async function drawnStill(more: () => void = () => {}): Promise<void> {
  settle = () => {
    beginMotions();
    more();
  };
  await drawn();
  settle = null;
}

function beginMotions(): void {
  for (const sprite of shownSprites(stage)) {
    if (sprite instanceof SkeletonPlayer && sprite.run) sprite.play(sprite.run.motion.name, sprite.run.loop, true);
    if (sprite instanceof FramePlayer) sprite.play(0, true);
  }
}
