/*
 * Tests how packs are shared, counted and let go, and how pictures that come late or fail at first
 * reach them. Files are either planted in the loader or answered by a fake fetcher, and stepping
 * the main loop moves the time.
 */
import { beforeEach, expect, test } from 'vitest';
import { loader, mainLoop, reportTo, resetEngine, Texture } from '#engine';
import { Page } from '#src/engine/load/Page';
import { resetSingles } from '#src/kelto/framework/single';
import { AnimationPack } from './AnimationPack';

const ATLAS = 'effect/215/start/A0.json';
const PICTURE = 'effect/215/start/1.png';

beforeEach(() => {
  resetEngine();
  resetSingles();
});

/** The file is there at once. */
function load(): void {
  loader.set(PICTURE, 'image', new Texture(new Page(null, 9, 9)));
  loader.set(ATLAS, 'atlas', [PICTURE]);
}

function wait(seconds: number): void {
  for (let i = 0; i < seconds; i++) mainLoop.step(1000);
}

test('all who show an effect share its pictures, which go three minutes after the last', () => {
  load();
  const first = AnimationPack.getPack('215');
  const second = AnimationPack.getPack('215');
  const motion = first.getMotion('start', 'effect', 0);
  wait(1);
  expect([second.getMotion('start', 'effect', 0) === motion, motion.frms[0].length]).toEqual([true, 1]);
  AnimationPack.delPack(first);
  wait(400);
  AnimationPack.delPack(second);
  // Ten seconds short of the three minutes: the pack itself went with its last user, but a new one
  // still finds the atlas in the loader.
  wait(170);
  const third = AnimationPack.getPack('215');
  expect(third.getMotion('start', 'effect', 0).frms[0]).toHaveLength(1);
  wait(400);
  expect(loader.get(ATLAS, 'atlas')).toEqual([PICTURE]);
  AnimationPack.delPack(third);
  // Counted from the last delPack, this is just past 180 seconds.
  wait(182);
  expect(loader.get(ATLAS, 'atlas')).toBeNull();
});

test('pictures that come after their effect has gone are not kept', () => {
  let arrive = (): void => {};
  loader.fetcher = (_, done) => {
    arrive = () => done(new TextEncoder().encode('{"frames":{},"meta":{"image":"a.png"}}').buffer as ArrayBuffer);
    return () => {};
  };
  const pack = AnimationPack.getPack('215');
  pack.getMotion('start', 'effect', 0);
  wait(1);
  AnimationPack.delPack(pack);
  arrive();
  // Each fetch replaces arrive, so the second call answers whatever fetch the first may have set
  // off.
  arrive();
  wait(1);
  expect([loader.get(ATLAS, 'atlas'), loader.busy]).toEqual([null, false]);
});

test('pictures that a tunnel took come after it, also to who shows the effect all the while', () => {
  reportTo(() => {});
  loader.fetcher = (_, done) => {
    done(null, 'offline');
    return () => {};
  };
  // The array is held from before the failure: a retry has to fill this same one, or whoever shows
  // the effect would never see the pictures.
  const { frms } = AnimationPack.getPack('215').getMotion('start', 'effect', 0);
  wait(10);
  expect(frms[0]).toBeUndefined();
  load();
  wait(30);
  expect(frms[0]).toHaveLength(1);
});

test('without an id nothing is loaded', () => {
  // getMotion still answers with an empty pack for these ids, but skips the load.
  for (const id of ['', '0']) AnimationPack.getPack(id).getMotion('start', 'effect', 0);
  mainLoop.step(16);
  expect(loader.busy).toBe(false);
});
