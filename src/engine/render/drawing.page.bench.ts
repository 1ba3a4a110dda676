/*
 * Times our whole way of drawing against pixi alone, with the same number of sprites, the same
 * movement and the same small screen. Each scene hands back functions that make one frame, and a
 * round times 40 frames of each in turn. The results are ratios of times within a round, of which
 * the middle one is taken, so single slow rounds hardly count.
 */
import * as pixi from 'pixi.js';
import { Picture } from '../control/Picture';
import { Sprite } from '../display/Sprite';
import { stage } from '../display/Stage';
import { enterHost } from '../host/Device';
import { PageHost } from '../host/page/PageHost';
import { Page } from '../load/Page';
import { Texture } from '../load/Texture';
import { mainLoop } from '../time/MainLoop';
import { createPainter } from './createPainter';

const COUNT = 2000;
const FRAMES = 40;
/**
 * Must be even, as half of it is the index of the middle ratio: 75 of 150.
 */
const ROUNDS = 150;
/** A tenth of the screen: the time of the graphics card counts for nobody. */
const SMALL = 0.1;

/** Frames of 2,000 sprites, against as many of the drawing library alone. */
export default async function benchDrawing(): Promise<{ name: string; ratio: number; goal: number }[]> {
  enterHost(new PageHost(document.body));
  const bare = await bareScene();
  const { move, rest, blink } = await ourScene();
  const rounds: number[][] = [];
  for (let round = 0; round < ROUNDS; round++) {
    // The order gives the indices used for the ratios below: 0 bare, 1 moving, 2 at rest, 3
    // blinking.
    rounds.push([bare, move, rest, blink].map(time));
    // Lets the browser have a frame of its own between rounds.
    await new Promise(requestAnimationFrame);
  }
  // Compared within a round, so that a slower moment of the machine hits both.
  const ratio = (one: number, other: number): number =>
    rounds.map((times) => times[one] / times[other]).sort((a, b) => a - b)[ROUNDS / 2];
  // A ratio of 1.25 means a quarter more time than the other, 0.05 a twentieth of it.
  return [
    { name: '2,000 moving sprites against the library alone', ratio: ratio(1, 0), goal: 1.25 },
    { name: 'the same at rest against moving', ratio: ratio(2, 1), goal: 0.05 },
    { name: 'one effect among them shown or hidden against moving', ratio: ratio(3, 1), goal: 0.1 },
  ];
}

function time(frame: () => void): number {
  const start = performance.now();
  for (let i = 0; i < FRAMES; i++) frame();
  return performance.now() - start;
}

/** Where the sprites go. */
const x = (i: number, time: number): number => (i * 37 + time * 3) % 700;
/**
 * Sprite 1 at time 10 is at x 67 and y 81. The remainders keep all sprites within the 750 by 1334
 * of the unscaled stage, so none leaves the screen and gets cheaper to draw.
 */
const y = (i: number, time: number): number => (i * 61 + time * 2) % 1300;

const picture = (): HTMLCanvasElement => Object.assign(document.createElement('canvas'), { width: 4, height: 4 });

async function bareScene(): Promise<() => void> {
  const renderer = new pixi.WebGLRenderer();
  await renderer.init({ width: 750 * SMALL, height: 1334 * SMALL, eventMode: 'none' });
  document.body.append(renderer.canvas);
  const root = new pixi.Container({ scale: SMALL });
  const texture = pixi.Texture.from(picture());
  // All share one texture, here and in the other scene, so neither has to switch pictures between
  // sprites.
  const figures = Array.from({ length: COUNT }, () => root.addChild(new pixi.Sprite(texture)));
  // As in ours, effects have a group of their own.
  root.addChild(new pixi.Container({ isRenderGroup: true })).addChild(new pixi.Sprite(texture));
  let time = 0;
  return () => {
    time++;
    for (let i = 0; i < COUNT; i++) {
      figures[i].x = x(i, time);
      figures[i].y = y(i, time);
    }
    renderer.render(root);
  };
}

async function ourScene(): Promise<{ move: () => void; rest: () => void; blink: () => void }> {
  const canvas = document.createElement('canvas');
  document.body.append(canvas);
  const painter = await createPainter(stage, canvas);
  // The renderer was made with the size the stage had before, so the painter has to be told of the
  // new one.
  stage.fit(750 * SMALL, 1334 * SMALL, 1);
  painter.resize();
  mainLoop.draw = () => painter.draw();
  const texture = new Texture(new Page(picture(), 4, 4));
  const show = <T extends Sprite>(sprite: T): T => stage.addChild(sprite);
  const figures = Array.from({ length: COUNT }, () => Object.assign(show(new Picture()), { texture }));
  const effects = show(new Sprite());
  // Gives the effect a render group apart from the 2,000 figures, as in the bare scene, so that
  // showing or hiding it need not touch theirs.
  effects.renderGroup = true;
  const effect = Object.assign(effects.addChild(new Picture()), { texture });
  let time = 0;
  // One turn of the main loop, which also draws. At rest it runs with nothing changed since the
  // last frame.
  const frame = (): void => mainLoop.step(16);
  return {
    move() {
      time++;
      for (let i = 0; i < COUNT; i++) {
        figures[i].x = x(i, time);
        figures[i].y = y(i, time);
      }
      frame();
    },
    rest: frame,
    blink() {
      // Switches in each frame, so no two frames in a row are alike. After an even number of
      // frames the effect is as it was.
      effect.visible = !effect.visible;
      frame();
    },
  };
}
