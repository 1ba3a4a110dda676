/*
 * Turns the wheel over two nested panels and steps the main loop by hand, 16 ms a frame, to see
 * how far each panel has scrolled. The pointer rests where both panels lie, so the inner one is
 * scrolled first.
 */
import { beforeEach, expect, it } from 'vitest';
import { Panel } from '../container/Panel';
import { resetEngine } from '../core/reset';
import { create } from '../display/create';
import { Sprite } from '../display/Sprite';
import { stage } from '../display/Stage';
import { mainLoop } from '../time/MainLoop';
import { pointer } from './Pointer';
import { wheelGlide } from './WheelGlide';

beforeEach(resetEngine);

/** A panel in another one, both twice as long as what shows of them. */
function nested(): readonly [inner: Panel, outer: Panel] {
  const size = { width: 400, scroll: 'vertical' } as const;
  const outer = stage.addChild(create(Panel, { ...size, height: 500 }));
  const inner = outer.addChild(create(Panel, { ...size, height: 300 }));
  inner.addChild(create(Sprite, { width: 400, height: 600 }));
  outer.addChild(create(Sprite, { y: 300, width: 400, height: 700 }));
  mainLoop.step(16);
  pointer.move(50, 50);
  return [inner, outer];
}

const pass = (frames: number): void => {
  for (let i = 0; i < frames; i++) mainLoop.step(16);
};

it('a notch of the wheel glides its whole way, and a second one adds to it', () => {
  const [{ vScrollBar: bar }] = nested();
  wheelGlide.turn(100, 'y');
  pass(1);
  // 25 show at once and 75 are left; 16 ms do about 0.27 of those, which makes some 45.
  expect(bar.value).toBeGreaterThan(25);
  expect(bar.value).toBeLessThan(80);
  wheelGlide.turn(100, 'y');
  pass(30);
  expect(Math.abs(bar.value - 200)).toBeLessThan(4);
});

it('what lies around a list stays where a glide ends in it, and goes with the next notch', () => {
  const [inner, outer] = nested();
  wheelGlide.turn(500, 'y');
  pass(30);
  // The inner panel can scroll by 600 - 300 = 300. The rest of the 500 is dropped, not handed to
  // the outer one.
  expect([inner.scrollY, outer.scrollY]).toEqual([300, 0]);
  wheelGlide.turn(100, 'y');
  pass(30);
  expect(Math.abs(outer.scrollY - 100)).toBeLessThan(4);
});

it('a finger stops it', () => {
  const [{ vScrollBar: bar }] = nested();
  wheelGlide.turn(100, 'y');
  pointer.down(50, 50);
  // Read after the finger is down, so the quarter that showed at once is already in it.
  const { value } = bar;
  pass(10);
  expect(bar.value).toBe(value);
});
