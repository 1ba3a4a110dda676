/*
 * Runs the shared templates against a fake fetcher and a main loop stepped by hand, so that each
 * test decides when bytes arrive and how much time passes. `asked` keeps the callback of each load
 * and `heard` the answers in the order they came.
 */
import { beforeEach, expect, test } from 'vitest';
import type { SkeletonTemplate } from '#engine';
import { loader, mainLoop, reportTo, resetEngine } from '#engine';
import { resetSingles } from '#src/kelto/framework/single';
import { SkTplRef } from './SkTplRef';

const URL = 'effect/1/1.sk';
const file = new TextEncoder().encode('{"armature":[{"animation":[]}]}').buffer as ArrayBuffer;
let asked: ((bytes: ArrayBuffer | null) => void)[];
let heard: string[];

beforeEach(() => {
  resetEngine();
  resetSingles();
  reportTo(() => {});
  asked = [];
  heard = [];
  loader.fetcher = (_, done) => {
    asked.push(done);
    return () => {};
  };
});

/**
 * The object returned is the holder that releaseTpl needs. The step of 16 ms lets answers put off
 * with callLater arrive.
 */
function use(who: string): object {
  const refer = { who };
  SkTplRef.refTpl(refer, URL, (template: SkeletonTemplate | null) => heard.push(`${who} ${template?.parsed ?? null}`));
  mainLoop.step(16);
  return refer;
}

function wait(ms: number): void {
  for (let time = 0; time < ms; time += 1000) mainLoop.step(1000);
}

test('one file for all, the last to ask hears first, and later ones at once', () => {
  use('Ann');
  use('Bob');
  asked[0](file);
  use('Cid');
  expect([asked.length, heard]).toEqual([1, ['Bob true', 'Ann true', 'Cid true']]);
});

test('it goes 20 s after its last user', () => {
  const ann = use('Ann');
  asked[0](file);
  SkTplRef.releaseTpl(ann, URL);
  // 19 s is still within the 20 s, so Bob takes over the same template, and while he holds it 60 s
  // do no harm. 22 s after his release it is gone, and Cid causes the second load.
  wait(19_000);
  const bob = use('Bob');
  wait(60_000);
  SkTplRef.releaseTpl(bob, URL);
  wait(22_000);
  use('Cid');
  expect([asked.length, heard]).toEqual([2, ['Ann true', 'Bob true']]);
});

test('a load that fails is tried once more, then all get none', () => {
  use('Ann');
  // The first round fails the load, the second its only retry.
  for (let i = 0; i < 2; i++) {
    asked[i](null);
    mainLoop.step(16);
  }
  // So soon after the failure Bob gets null without a new load; after the longer wait Cid starts a
  // third.
  use('Bob');
  expect([asked.length, heard]).toEqual([2, ['Ann null', 'Bob null']]);
  wait(31_000);
  use('Cid');
  asked[2](file);
  expect(heard.at(-1)).toBe('Cid true');
});

test('who leaves while it loads hears nothing; the next loads it anew', () => {
  const ann = use('Ann');
  SkTplRef.releaseTpl(ann, URL);
  use('Bob');
  // These bytes belong to the load that was dropped when Ann left, so Bob must not hear of them.
  asked[0](file);
  expect(heard).toEqual([]);
  asked[1](file);
  expect(heard).toEqual(['Bob true']);
});
