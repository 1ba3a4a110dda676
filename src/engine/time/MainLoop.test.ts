/*
 * Drives a `MainLoop` by hand, with a host that keeps the callbacks it is given and clocks that
 * move only when a test moves them. The first tests compare how far the timer gets when the
 * frames' clock and the calendar disagree. The others check how a long frame is split: `next`
 * begins a frame, and `goOn` continues one that has paused.
 */
import { expect, test, vi } from 'vitest';
import { resetEngine } from '../core/reset';
import { enterHost } from '../host/Device';
import { Host } from '../host/Host';
import { MainLoop } from './MainLoop';
import { timer } from './Timer';

/** Runs a frame when it is told to. */
class Screen extends Host {
  next = (): void => {};
  override nextFrame(run: () => void): void {
    this.next = run;
  }
  goOn = (): void => {};
  /**
   * Kept apart from `next`, so a test can tell the rest of a paused frame from a new frame.
   */
  override readonly runNext = (run: () => void): void => {
    this.goOn = run;
  };
  leave = (): void => {};
  override whenLeft(run: () => void): void {
    this.leave = run;
  }
}

const HOUR = 3_600_000;

// Columns: ms on the frames' clock, ms on the calendar, ms the timer should advance, whether it
// wakes, and whether the player left before. After leaving, 10,000 against 16 leaves 9,984 ms of
// doubt, below the 20,000 of `Elapsed`, so nothing wakes; 60,000 goes beyond it.
test.each([
  ['a frame', 16, 16, 16, false],
  ['a device that was set back', 16, -HOUR, 16, false],
  ['a night whose frames’ clock went on', 8 * HOUR, 8 * HOUR, 8 * HOUR, true],
  ['a night in which it stood still', 16, 8 * HOUR, 8 * HOUR, true],
  ['a moment in which it stood still', 16, 10_000, 10_000, false, true],
  ['a minute in which it stood still, or the device was set ahead,', 16, 60_000, 60_000, true, true],
  ['a device that was set ahead, or slept before our eyes,', 16, 60_000, 16, true],
])('%s takes its time', (_, counted, passed, elapsed, wakes, leaves = false) => {
  resetEngine();
  const screen = new Screen();
  enterHost(screen);
  const frames = vi.spyOn(performance, 'now').mockReturnValue(1000);
  const dates = vi.spyOn(Date, 'now').mockReturnValue(1e12);
  const loop = new MainLoop();
  const woke = vi.fn();
  loop.on('woke', {}, woke);
  vi.spyOn(globalThis, 'setInterval').mockReturnValue(0 as never);
  loop.start();
  // Has to come before the clocks move: the same minute counts in full for a player who was away,
  // but as 16 ms for one who was watching.
  if (leaves) screen.leave();
  frames.mockReturnValue(1000 + counted);
  dates.mockReturnValue(1e12 + passed);
  const before = timer.now;
  screen.next();
  expect([Math.round(timer.now - before), woke.mock.calls.length > 0]).toEqual([elapsed, wakes]);
});

/** A screen whose frames take as long as `now` says. */
function pausing(): Screen {
  resetEngine();
  const screen = new Screen();
  enterHost(screen);
  now = 0;
  vi.spyOn(performance, 'now').mockImplementation(() => now);
  vi.spyOn(globalThis, 'setInterval').mockReturnValue(0 as never);
  return screen;
}
/**
 * `pausing` sets this from above its declaration, which works because the tests call it after the
 * whole module has run.
 */
let now: number;

test('a long frame pauses: what comes meanwhile shows with it', () => {
  const screen = pausing();
  const lines: string[] = [];
  const ask = (name: string): void =>
    timer.callLater({}, () => {
      // Each call takes 20 ms, so the frame pauses after two of them, at 40.
      now += 20;
      lines.push(name);
    });
  const loop = new MainLoop();
  loop.draw = () => lines.push('draw');
  loop.start();
  for (const name of ['one', 'two', 'three']) ask(name);
  screen.next();
  expect(lines).toEqual(['one', 'two']);
  ask('tap');
  // The next frame waits for its end.
  screen.next();
  screen.goOn();
  screen.goOn();
  expect(lines).toEqual(['one', 'two', 'three', 'tap', 'draw']);
});

test('a drawing that asks for more time gets it after a pause, not by asking on', () => {
  const screen = pausing();
  const loop = new MainLoop();
  // Only the first drawing returns false, which asks for more time; the second ends the frame.
  const draw = vi.fn().mockReturnValueOnce(false);
  loop.draw = draw;
  loop.start();
  screen.next();
  expect(draw).toHaveBeenCalledTimes(1);
  screen.goOn();
  expect(draw).toHaveBeenCalledTimes(2);
});
