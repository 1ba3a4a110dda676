import { beforeEach, expect, test } from 'vitest';
import { mainLoop, resetEngine } from '#engine';
import type { ProcOwner } from './ProcCap';
import { ProcCap } from './ProcCap';

beforeEach(() => resetEngine());

const received: unknown[] = [];
const act: ProcOwner = {
  receiveSig: (...signal) => void received.push(signal),
  fRun: (_frames, caller, method, args) => method.apply(caller, args),
};

test('a step begins when the longest show that it waits for is over', () => {
  const starts: number[] = [];
  const step = new ProcCap(act, (offT: number) => starts.push(offT), 9, [1, 2]);
  expect([step.checkRunBySig(1, 500), starts]).toEqual([false, []]);
  for (let i = 0; i < 10; i++) mainLoop.step(10);
  expect([step.checkRunBySig(2, 300), starts, received]).toEqual([true, [400], [[9, 1]]]);
});

test('a step that waits for nothing begins at once, with its arguments', () => {
  const seen: unknown[] = [];
  new ProcCap(act, (...args: unknown[]) => seen.push(...args), 1, null, ['a']).checkRunBySig(0);
  expect(seen).toEqual([0, 'a']);
});
