/*
 * Checks the order in which `Hold` passes messages on: while a delivery is spread over frames,
 * when another login cuts it short, and when the tables come late. A recording callback stands for
 * the features.
 */
import { expect, test, vi } from 'vitest';
import { mainLoop, resetEngine, Waiters } from '#engine';
import { Hold } from './Hold';

/** A player who sees the game on a slow phone: one message fits into a frame. */
function slowHold(): { hold: Hold; told: string[]; frame: () => void } {
  resetEngine();
  let now = 0;
  // Each look at the clock costs 100 ms, more than the slice of a frame, so one message is
  // delivered per frame.
  vi.spyOn(performance, 'now').mockImplementation(() => (now += 100));
  mainLoop.draw = () => {};
  const told: string[] = [];
  const hold = new Hold((cmd) => told.push(cmd), { areHere: true, drop: () => {}, when: () => {} });
  hold.start();
  for (const cmd of ['2.2', '3.3', '2.47']) hold.take(cmd, null, null);
  return { hold, told, frame: () => mainLoop.step(16) };
}

test('what comes while features hear of the login follows it, but for answers that the line waits for', () => {
  const { frame, hold, told } = slowHold();
  hold.release();
  frame();
  // '2.9' joins the end of the queue; '2.49' passes it.
  for (const cmd of ['2.9', '2.49']) hold.take(cmd, null, null);
  expect(told).toEqual(['2.2', '2.49']);
  for (let i = 0; i < 4; i++) frame();
  expect(told).toEqual(['2.2', '2.49', '3.3', '2.47', '2.9']);
});

test('the next login drops what was left of the last', () => {
  const { frame, hold, told } = slowHold();
  hold.release();
  frame();
  hold.reset();
  hold.start();
  hold.take('2.3', null, null);
  frame();
  expect(told).toEqual(['2.2']);
  hold.release();
  for (let i = 0; i < 2; i++) frame();
  expect(told).toEqual(['2.2', '2.3']);
});

test('what comes before the late tables is understood after the login that it follows, also where nobody looks', () => {
  resetEngine();
  const waiters = new Waiters('the tables');
  const tables = {
    areHere: false,
    drop: () => {},
    // Calls back at once when the tables are here, otherwise on `tell`.
    when: <C extends object>(caller: C, then: (this: C) => void) =>
      tables.areHere ? then.call(caller) : waiters.add(caller, then),
  };
  const known: unknown[] = [];
  const hold = new Hold((_, body) => tables.when({}, () => known.push(body)), tables);
  hold.start();
  hold.take('50.35', 'yesterday', null);
  hold.take('2.47', null, null);
  hold.release();
  hold.take('50.35', 'today', null);
  tables.areHere = true;
  // `Hold` began to wait before the messages it delivered did. Only its further wait on the timer
  // puts 'today' behind them.
  waiters.tell();
  mainLoop.step(16);
  expect(known).toEqual(['yesterday', null, 'today']);
});
