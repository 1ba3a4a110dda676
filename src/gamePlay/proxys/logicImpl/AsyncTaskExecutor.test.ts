/*
 * Drives the executor with a clock moved by hand and compares which names and events were noted in
 * which stretch of time. `add` queues a task that notes its name and is over at once, and `after`
 * lets time pass and hands out the notes.
 */
import { beforeEach, expect, it } from 'vitest';
import { mainLoop, resetEngine } from '#engine';
import { AsyncTaskExecutor } from './AsyncTaskExecutor';

let runner: AsyncTaskExecutor;
let told: string[];

beforeEach(() => {
  resetEngine();
  told = [];
  runner = new AsyncTaskExecutor();
  runner.on('complete', told, () => told.push('complete'));
  runner.on('loop', told, () => told.push('loop'));
});

const add = (name: string, delay = 0, exeTime = 0) =>
  runner.addTask({ delay, exeTime }, null, (_, next) => {
    told.push(name);
    next();
  });
/**
 * `splice(0)` empties the list as it returns it, so each call tells just its own stretch.
 */
const after = (ms: number) => {
  for (let passed = 0; passed < ms; passed += 10) mainLoop.step(10);
  return told.splice(0);
};

it('runs each task after the one before, and is over once', () => {
  add('a');
  add('b', 100);
  expect(after(50)).toEqual([]);
  runner.play();
  expect([after(50), after(100)]).toEqual([['a'], ['b', 'complete']]);
  // With `autoRecover` left on, `complete` has destroyed the runner, so this second `play` does
  // nothing.
  runner.play();
  expect(after(100)).toEqual([]);
});

it('begins a task before the expected end of another', () => {
  // It does not call `next`, so 'overlaps' can start only by its negative delay: 100 - 40 = 60 ms
  // after this one began.
  runner.addTask({ exeTime: 100 }, null, () => told.push('long'));
  add('overlaps', -40);
  runner.play();
  expect([after(50), after(30)]).toEqual([['long'], ['overlaps']]);
});

it('rests between rounds; going on begins the next at once', () => {
  add('a');
  runner.play(true, true, 500);
  expect([after(20), after(400), after(120)]).toEqual([['a', 'loop'], [], ['a', 'loop']]);
  runner.pause();
  expect(after(1000)).toEqual([]);
  runner.goOn();
  expect(after(20)).toEqual(['a', 'loop']);
});

it('keeps what a paused task has waited', () => {
  add('a', 100);
  runner.play();
  after(60);
  runner.pause();
  after(500);
  runner.goOn();
  expect([after(30), after(20)]).toEqual([[], ['a', 'complete']]);
});

it('moves a target, and changes tasks by name', () => {
  const target = { x: 0, y: 0 };
  runner.move(target, 30, 40);
  add('later');
  runner.addTask({ taskName: 'gone' }, null, () => told.push('gone'));
  // Tasks without a name are numbered from 1: the move is '1', 'later' is '2'. The way is 50
  // pixels long, which takes 500 ms at a speed of 0.1.
  runner.changeTask([{ taskName: '1' }, { taskName: '2', delay: 100 }, { taskName: 'gone', isRemove: true }]);
  runner.play();
  after(520);
  expect([target, after(120)]).toEqual([{ x: 30, y: 40 }, ['later', 'complete']]);
});
