import { expect, test } from 'vitest';
import { cascade } from './gemPlan';

test.each([
  ['nine of level 1', { 1: 9 }, { 3: 1 }, { 1: 9 }],
  ['four of level 1 and two of level 2', { 1: 4, 2: 2 }, { 3: 1 }, { 1: 3, 2: 2 }],
  ['an old gem stays in place of a new one', { 1: 6, 2: 2 }, { 3: 1 }, { 1: 6, 2: 1 }],
  ['nothing above the highest level', { 9: 6, 10: 5 }, { 10: 2 }, { 9: 6 }],
  ['too few', { 1: 2, 4: 2 }, {}, {}],
] as [string, Record<number, number>, object, object][])('%s', (_, had, obtained, used) => {
  const steps = cascade((lev) => had[lev] ?? 0);
  const pick = (of: 'obtained' | 'used') =>
    Object.fromEntries(steps.filter((step) => step[of]).map((step) => [step.lev, step[of]]));
  expect([pick('obtained'), pick('used')]).toEqual([obtained, used]);
});
