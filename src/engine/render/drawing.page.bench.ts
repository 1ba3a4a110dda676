import * as pixi from 'pixi.js';
import { Picture } from '../control/Picture';
import { Sprite } from '../display/Sprite';
import { stage } from '../display/Stage';
import { Page } from '../load/Page';
import { Texture } from '../load/Texture';
import { mainLoop } from '../time/MainLoop';
import { createPainter } from './createPainter';

const COUNT = 2000;
const FRAMES = 50;
const ROUNDS = 40;

/** Frames of 2,000 sprites, against as many of the drawing library alone. Small ones: the time of the graphics card counts for neither. */
export default async function benchDrawing(): Promise<{ name: string; ratio: number; goal: number }[]> {
  const bare = await bareScene();
  const ours = await ourScene();
  const times = new Map<() => void, number>();
  const frames = [bare, ours.move, ours.rest, ours.blink];
  // By turns, so that a slower moment of the machine hits all.
  for (let round = 0; round < ROUNDS; round++)
    for (const frame of frames) {
      const start = performance.now();
      for (let i = 0; i < FRAMES; i++) frame();
      times.set(frame, Math.min(times.get(frame) ?? Number.POSITIVE_INFINITY, performance.now() - start));
      await new Promise(requestAnimationFrame);
    }
  console.log([...times.values()].map((t) => (t / FRAMES).toFixed(3)).join(' '));
  const ratio = (frame: () => void, other: () => void): number => times.get(frame)! / times.get(other)!;
  return [
    { name: '2,000 moving sprites against the library alone', ratio: ratio(ours.move, bare), goal: 1.25 },
    { name: 'the same at rest against moving', ratio: ratio(ours.rest, ours.move), goal: 0.05 },
    { name: 'one effect among them shown or hidden against moving', ratio: ratio(ours.blink, ours.move), goal: 0.1 },
  ];
}

/** Where the sprites go. */
const x = (i: number, time: number): number => (i * 37 + time * 3) % 700;
const y = (i: number, time: number): number => (i * 61 + time * 2) % 1300;

const picture = (): HTMLCanvasElement => Object.assign(document.createElement('canvas'), { width: 4, height: 4 });

async function bareScene(): Promise<() => void> {
  const renderer = new pixi.WebGLRenderer();
  await renderer.init({ width: 750, height: 1334, eventMode: 'none' });
  document.body.append(renderer.canvas);
  const root = new pixi.Container();
  const texture = pixi.Texture.from(picture());
  const figures = Array.from({ length: COUNT }, () => root.addChild(new pixi.Sprite(texture)));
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
  painter.resize();
  mainLoop.draw = () => painter.draw();
  const texture = new Texture(new Page(picture(), 4, 4));
  const show = <T extends Sprite>(sprite: T): T => stage.addChild(sprite);
  const figures = Array.from({ length: COUNT }, () => Object.assign(show(new Picture()), { texture }));
  const effects = show(new Sprite());
  effects.renderGroup = true;
  const effect = Object.assign(effects.addChild(new Picture()), { texture });
  let time = 0;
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
      effect.visible = !effect.visible;
      frame();
    },
  };
}
