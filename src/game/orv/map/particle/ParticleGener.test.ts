/*
 * Checks the flight, death and reuse of a particle, the edges of the rectangle and the choice of
 * visible pixels. Time passes only through `mainLoop.step`, and `generator` gives ranges with
 * equal ends, so that durations and speed are not left to chance.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Box, mainLoop, resetEngine, Sprite, stage } from '#engine';
import { resetSingles } from '#src/kelto/framework/single';
import type { Particle } from './Particle';
import { ParticleEmitType } from './ParticleEmitType';
import { ParticleGener } from './ParticleGener';

let ground: Box;

beforeEach(() => {
  resetEngine();
  resetSingles();
  vi.restoreAllMocks();
  ground = stage.addChild(new Box());
  ground.x = 100;
});

/** One particle a burst, which lives for 1000 ms and dies for 500. */
function generator(emitObj?: Sprite): ParticleGener {
  const gener = new ParticleGener(ground, 10, 20, emitObj);
  gener.resGenMethod = () => new Sprite();
  gener.emitNum = 1;
  gener.emitInterv = [10_000, 10_000];
  gener.liveDura = [1000, 1000];
  gener.dieDura = [500, 500];
  gener.emitSpeed = [0, 0];
  return gener;
}

test('a particle falls, dies away where it is, and is used again as it was', () => {
  const gener = generator();
  gener.dieChangeArgs = { alpha: 0 };
  gener.start();
  mainLoop.step(100);
  const [particle] = ground.children as Particle[];
  const { res } = particle;
  expect([particle.x, particle.y]).toEqual([10, 20]);
  // Reaches 1000 ms: it has fallen 1000 pixels and begins to die.
  for (let i = 0; i < 10; i++) mainLoop.step(100);
  // Twice 0.001: its own acceleration, and gravity.
  expect(particle.y).toBeCloseTo(20 + 0.5 * 0.002 * 1000 ** 2);
  const end = particle.y;
  // 400 of its 500 ms of dying: it fades, but stays in place as `dieMoving` is false.
  for (let i = 0; i < 4; i++) mainLoop.step(100);
  expect([particle.y, particle.alpha < 0.5]).toEqual([end, true]);
  mainLoop.step(100);
  expect([ground.children.length, particle.alpha]).toEqual([0, 1]);
  // The second burst comes 10 000 ms after the first; its particle is still alive when this ends.
  for (let i = 0; i < 90; i++) mainLoop.step(100);
  expect([ground.children[0] === particle, particle.res === res]).toEqual([true, true]);
});

test.each([
  [0, 5],
  [0.999, 55],
])('a rectangle has both its edges: %d', (value, x) => {
  vi.spyOn(Math, 'random').mockReturnValue(value);
  const gener = generator(stage);
  gener.emitType = ParticleEmitType.CUSTOM;
  // 51 places from 5 to 55: 0.999 * 51 is cut to 50, the last one.
  gener.emitRect?.set(5, 0, 50, 50);
  gener.start();
  mainLoop.step(100);
  // On the stage, where the ground lies at 100.
  expect(stage.children[1].x).toBe(100 + x);
});

test('only pixels that can be seen emit, black ones too', () => {
  const area = ground.addChild(new Box());
  area.width = 3;
  area.height = 2;
  const gener = generator();
  gener.emitType = ParticleEmitType.CUSTOM_VISIBLE;
  gener.emitArea = area;
  const pixels = new Uint8ClampedArray(24);
  gener.emitPixels = pixels;
  gener.start();
  mainLoop.step(100);
  expect(ground.children).toEqual([area]);
  // The alpha of pixel 4, whose colours stay 0. In rows of 3 it lies at x = 4 % 3 = 1, y = 1.
  pixels[4 * 4 + 3] = 255;
  // Set again because the setter lists the visible pixels once and doesn't look at the array
  // later.
  gener.emitPixels = pixels;
  gener.start();
  mainLoop.step(100);
  expect([ground.children[1].x, ground.children[1].y]).toEqual([1, 1]);
});
