/*
 * Drives loader tasks through a fake fetcher and a main loop stepped by hand, so that attempts,
 * users and release times can be checked without a network. Tests choose what `answer` gives, make
 * requests and then step the loop, because a request is fetched in a step and not within `run`.
 * `asked` shows which addresses were fetched, and the callbacks show who was told. References live
 * in shared singles, so these are reset before each test.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { device, loader, mainLoop, reportTo, resetEngine } from '#engine';
import { resetSingles } from '#src/kelto/framework/single';
import { png } from '#test/png';
import { LoaderTask } from './LoaderTask';

/** What was asked for. Without an answer a load stays open. */
let asked: string[];
/**
 * Bytes complete a load, null fails it, and undefined leaves `done` uncalled.
 */
let answer: (address: string) => ArrayBuffer | null | undefined;

beforeEach(() => {
  resetEngine();
  resetSingles();
  reportTo(() => {});
  asked = [];
  answer = () => png(100);
  loader.fetcher = (address, done) => {
    asked.push(address);
    const bytes = answer(address);
    // `done` is called within the fetch itself, so a failure and its retries all fit into one step
    // of the loop.
    if (bytes !== undefined) done(bytes, 'status 404');
    return () => {};
  };
});

const icons = () => LoaderTask.getTask('icon');
const passed = (ms: number): void => {
  // Time goes in steps of 500 ms so that repeating timers, such as the 900 ms check for unused
  // resources, get their turns on the way.
  for (let time = 0; time < ms; time += 500) mainLoop.step(500);
};

test('tasks stand in a pool, by type and mini-game', () => {
  expect(LoaderTask.getTask('icon')).toBe(icons());
  expect(LoaderTask.getTask('icon', false)).not.toBe(icons());
  expect(LoaderTask.getTask('util')).toBeNull();
  LoaderTask.getTask('icon', true, 'pindao').run('1.png', () => {}, {});
  mainLoop.step(16);
  expect(asked).toEqual(['smallGame/pindao/icon/1.png']);
});

test('a caller keeps only the latest request that has not begun', () => {
  const got: string[] = [];
  const caller = {};
  // Both requests share one caller before any step, so the second takes the place of the first;
  // 3.png has a caller of its own and survives.
  for (const id of ['1.png', '2.png']) icons().run(id, (_, args) => got.push(args.resID!), caller);
  icons().run('3.png', (_, args) => got.push(args.url), {});
  mainLoop.step(16);
  expect(got).toEqual(['2.png', 'icon/3.png']);
});

test('three attempts, then an error; what loads again is forgiven', () => {
  const error = vi.fn();
  const loaded = vi.fn();
  answer = () => null;
  icons().run('1.png', loaded, {}, { error });
  mainLoop.step(16);
  // No step follows: the error comes within the call, and no fourth fetch is made for a URL that
  // has used up its attempts.
  icons().run('1.png', loaded, {}, { error });
  expect([asked.length, error.mock.calls.length, loaded.mock.calls.length]).toEqual([3, 2, 0]);

  // The line may be back after a while.
  passed(30_000);
  icons().run('1.png', loaded, {});
  mainLoop.step(16);
  expect(asked.length).toBe(6);

  // Two failures, then it is there: later it has three attempts again.
  let fails = 2;
  answer = () => (fails-- > 0 ? null : png(100));
  const again = (): void => {
    icons().run('2.png', loaded, {}, { error });
    mainLoop.step(16);
    // Without the release the next round would find the picture loaded and fetch nothing.
    loader.release('icon/2.png');
    fails = 2;
  };
  again();
  again();
  // Both errors are from 1.png. The two rounds of 2.png fail four times in all, yet each ends
  // well, as a success clears the count.
  expect([error.mock.calls.length, loaded.mock.calls.length]).toEqual([2, 2]);
});

test("a retry doesn't displace the caller's newer request", () => {
  const got: string[] = [];
  const caller = {};
  const ask = (id: string): void => icons().run(id, (_, args) => got.push(args.resID!), caller);
  let isFirst = true;
  answer = () => {
    if (!isFirst) return png(100);
    isFirst = false;
    // The failure arrives while this one waits.
    ask('new.png');
    return null;
  };
  ask('old.png');
  mainLoop.step(16);
  // The retry of old.png waits beside new.png although both have the same caller, so both arrive,
  // the newer one first.
  expect(got).toEqual(['new.png', 'old.png']);
});

test('resources go some time after their last user, sooner when memory is short', () => {
  const ann = {};
  const bob = {};
  const load = (): void => {
    for (const user of [ann, bob]) icons().run('1.png', () => {}, user);
    mainLoop.step(16);
  };
  const isThere = (): boolean => loader.get('icon/1.png', 'image') !== null;
  answer = () => png(200);
  load();
  icons().clearRefOnce(ann, '1.png');
  // Longer than the longest delay of 180 s, but bob still holds the picture.
  passed(200_000);
  expect(isThere()).toBe(true);
  icons().clearRefOnce(bob, '1.png');
  passed(100_000);
  // A new user ends the wait, so the 200 s since bob let go don't count; the next wait starts from
  // zero.
  icons().addRefOnce(bob, '1.png');
  passed(100_000);
  expect(isThere()).toBe(true);
  icons().clearRefOnce(bob, '1.png');
  // 178 s is just short of the 180 s delay, and the 4 s after it pass the limit with room for the
  // 900 ms check.
  passed(178_000);
  expect(isThere()).toBe(true);
  passed(4000);
  expect(isThere()).toBe(false);

  load();
  // 320 MiB falls in the step from 300 MiB, which divides the delay by 50: 180,000 / 50 = 3600 ms,
  // between the 3 s and the 5 s tested below.
  vi.spyOn(loader, 'graphicsMemory', 'get').mockReturnValue(320 * 1024 * 1024);
  for (const user of [ann, bob]) icons().clearRefOnce(user, '1.png');
  passed(3000);
  expect(isThere()).toBe(true);
  passed(2000);
  expect(isThere()).toBe(false);
});

test('who lets go while it loads hears nothing', () => {
  const loaded = vi.fn();
  const user = {};
  answer = () => undefined;
  icons().run('1.png', loaded, user);
  mainLoop.step(16);
  icons().clearRefOnce(user, '1.png');
  answer = () => png(100);
  icons().run('1.png', () => {}, {});
  mainLoop.step(16);
  // Two fetches: the second user didn't join the load that the first had left open.
  expect([asked.length, loaded.mock.calls.length]).toEqual([2, 0]);
});

test('a picture that code chose is not kept when it comes after its last user has gone', () => {
  let arrive = (): void => {};
  loader.fetcher = (_, done) => {
    arrive = () => done(png(400));
    return () => {};
  };
  const task = LoaderTask.getTask('uiOvCode');
  const user = {};
  // Two callers name the same user in `refer`, so one `letGo` ends both requests.
  for (const caller of [user, {}]) task.run('hall.png', () => {}, caller, { refer: user });
  mainLoop.step(16);
  LoaderTask.letGo(user);
  // The bytes come only now, with nobody left to count as a user, though a picture of this type
  // may otherwise stay for good.
  arrive();
  passed(1000);
  expect([loader.get('ui/code/hall.png', 'image'), loader.busy]).toEqual([null, false]);
});

test('who lets go before its load begins never counts as a user', () => {
  const user = {};
  icons().run('1.png', () => {}, user);
  icons().clearRefOnce(user, '1.png');
  mainLoop.step(16);
  expect(asked).toEqual([]);
});

test('loads of a type can be given up', () => {
  const got: string[] = [];
  const maps = LoaderTask.getTask('map');
  const load = (id: string): void => maps.run(id, (_, args) => got.push(args.url), {});
  answer = () => undefined;
  load('1');
  icons().run('1.png', (_, args) => got.push(args.url), {});
  mainLoop.step(16);
  answer = () => png(100);
  load('2');
  LoaderTask.abandon('map');
  load('3');
  mainLoop.step(16);
  // map/1 was already under way and map/2 still waited; neither is heard of again. What is asked
  // for after `abandon` loads as usual.
  expect([got, asked]).toEqual([['map/3'], ['map/1', 'icon/1.png', 'map/3']]);
});

test('small square icons are gathered on one texture', () => {
  const places: string[] = [];
  const load = (id: number): void =>
    icons().run(
      `${id}.png`,
      ({ page, frame }) => places.push(page.width === 2048 ? `${frame.x},${frame.y}` : 'own'),
      {},
    );
  for (let id = 0; id < 401; id++) load(id);
  passed(5000);
  // A page of 2048 holds 20 icons of 100 in a row and 20 rows, so icon 399 sits at 1900,1900 and
  // icon 400 finds no room.
  expect([places[0], places[1], places[20], places[399], places[400]]).toEqual([
    '0,0',
    '100,0',
    '0,100',
    '1900,1900',
    'own',
  ]);
  answer = () => png(130);
  load(500);
  mainLoop.step(16);
  expect(places.at(-1)).toBe('own');
  // What shows the icon is gone: the shared copy stays.
  LoaderTask.checkClearNonRefRes(true);
  expect(loader.get('icon/3.png', 'image')?.page.width).toBe(2048);
});

test('a file that fails once comes for all who want it', () => {
  let fails = 1;
  answer = () => (fails-- > 0 ? null : png(100));
  const loaded = vi.fn();
  for (let i = 0; i < 4; i++) icons().run('1.png', loaded, {});
  mainLoop.step(16);
  // The four callers share one load: one failed fetch and one good one serve them all.
  expect([loaded.mock.calls.length, asked.length]).toEqual([4, 2]);
});

test('an atlas that screens went on without comes when it can be had', () => {
  answer = () => null;
  const error = vi.fn();
  LoaderTask.getTask('uiAtlas').run('city.json', () => {}, {}, { error });
  passed(40_000);
  // The frame's name is joined to `folder`, which makes the picture available as ui/a.png.
  const sheet = { frames: { 'a.png': { frame: { x: 0, y: 0, w: 5, h: 5 } } }, meta: { image: 'p.png', folder: 'ui/' } };
  const bytes = new TextEncoder().encode(JSON.stringify(sheet)).buffer as ArrayBuffer;
  answer = (address) => (address.endsWith('.json') ? bytes : png(5));
  passed(30_000);
  expect([error.mock.calls.length, !!loader.get('ui/a.png', 'image')]).toEqual([1, true]);
  const before = asked.length;
  passed(60_000);
  // Once the atlas is there, the repeated attempts in the background stop.
  expect(asked.length).toBe(before);
});

test.each([
  ['a phone lets go of a large picture that code chose', 400, true, false],
  ['but not of a small one', 100, true, true],
  ['and other devices of none', 400, false, true],
])('%s', (_, side, hasLittleMemory, stays) => {
  // This must be set before the last user lets go, since that is when it is decided whether the
  // picture stays. The limit is an area of 100,000: 400 × 400 = 160,000 is above it, 100 × 100 =
  // 10,000 is not.
  device.hasLittleMemory = hasLittleMemory;
  answer = () => png(side);
  const task = LoaderTask.getTask('uiOvCode');
  const caller = {};
  task.run('hall.png', () => {}, caller);
  mainLoop.step(16);
  task.clearRefOnce(caller, 'hall.png');
  passed(200_000);
  expect(loader.get('ui/code/hall.png', 'image') !== null).toBe(stays);
});
