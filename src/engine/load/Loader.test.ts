import { beforeEach, expect, test, vi } from 'vitest';
import { png } from '#test/png';
import { reportTo } from '../core/report';
import { resetEngine } from '../core/reset';
import { host } from '../host/Host';
import { mainLoop } from '../time/MainLoop';
import type { LoadOptions } from './Loader';
import { loader } from './Loader';
import { urls } from './Urls';

/** Transfers that are under way: tests say when each ends. */
let asked: { address: string; done: (bytes: ArrayBuffer | null, fault?: string) => void; stopped: boolean }[];
let reports: string[];
let heard: string[];

beforeEach(() => {
  resetEngine();
  asked = [];
  reports = [];
  heard = [];
  reportTo((message) => reports.push(message));
  loader.fetcher = (address, done) => {
    const entry = { address, done, stopped: false };
    asked.push(entry);
    return () => {
      entry.stopped = true;
    };
  };
});

const bytes = (text: string): ArrayBuffer => new TextEncoder().encode(text).buffer as ArrayBuffer;
const addresses = (): string[] => asked.map(({ address }) => address);

function ask(url: string, who: string, options?: LoadOptions): object {
  const caller = { who };
  loader.load(url, 'text', caller, (text) => heard.push(`${who} ${text}`), options);
  return caller;
}

test('one transfer answers all who wait, and the cache those who come later', () => {
  ask('a', 'Ann', { cache: false });
  ask('a', 'Bob');
  expect(asked).toEqual([]);
  mainLoop.step(16);
  ask('a', 'Cid');
  mainLoop.step(16);
  expect(addresses()).toEqual(['a']);
  asked[0].done(bytes('hello'));
  expect(heard).toEqual(['Ann hello', 'Bob hello', 'Cid hello']);
  ask('a', 'Dan');
  expect(heard.length).toBe(3);
  mainLoop.step(16);
  expect([heard.at(-1), asked.length, loader.get('a', 'text'), loader.get('a', 'json')]).toEqual([
    'Dan hello',
    1,
    'hello',
    null,
  ]);
  loader.release('a');
  expect(loader.get('a', 'text')).toBeNull();
});

test('urgent files go first, and few at a time', () => {
  for (let i = 0; i < 9; i++) ask(`late${i}`, '');
  ask('first', '', { priority: 0 });
  mainLoop.step(16);
  expect([asked[0].address, asked.length]).toEqual(['first', 8]);
  asked[0].done(bytes(''));
  mainLoop.step(16);
  expect([asked[8].address, asked.length]).toEqual(['late7', 9]);
});

test('who cancels hears nothing; the transfer stops with the last one', () => {
  const ann = ask('a', 'Ann');
  const bob = ask('a', 'Bob');
  mainLoop.step(16);
  loader.cancel('a', ann);
  expect(asked[0].stopped).toBe(false);
  loader.cancel('a', bob);
  expect(asked[0].stopped).toBe(true);
  ask('a', 'Cid');
  mainLoop.step(16);
  asked[0].done(bytes('old'));
  asked[1].done(bytes('new'));
  expect(heard).toEqual(['Cid new']);
});

test('who cancels as the answers go round hears nothing any more', () => {
  const bob = { who: 'Bob' };
  loader.load('a', 'text', {}, () => loader.cancel('a', bob));
  loader.load('a', 'text', bob, () => heard.push('Bob'));
  mainLoop.step(16);
  asked[0].done(bytes('hello'));
  expect(heard).toEqual([]);
});

test.each([
  ['atlas', 'a.json', 'no json', /^a\.json can't be loaded: .*JSON/],
  [
    'atlas',
    'a.json',
    '{"frames":{"x.png":{"frame":{},"rotated":true}},"meta":{"image":"a.png"}}',
    /"x.png" is rotated/,
  ],
  ['atlas', 'a.json', '{"frames":{},"meta":{"image":"../a.png"}}', /no bare file name/],
  ['image', 'a.png', 'no picture', /^a\.png can't be loaded: no picture$/],
  ['json', 'a.json', '', /^a\.json can't be loaded/],
] as const)('a broken %s gives null and one line that names it', (kind, url, content, line) => {
  const results: unknown[] = [];
  loader.load(url, kind, results, (result) => results.push(result));
  mainLoop.step(16);
  asked[0].done(bytes(content));
  expect([results, reports]).toEqual([[null], [expect.stringMatching(line)]]);
});

test('a missing file is asked for again, and one who throws keeps nobody from hearing', () => {
  loader.load('a', 'text', {}, () => {
    throw new Error('oops');
  });
  ask('a', 'Ann');
  mainLoop.step(16);
  asked[0].done(null, 'status 404');
  expect([heard, reports.length]).toEqual([['Ann null'], 2]);
  ask('a', 'Ann');
  mainLoop.step(16);
  expect(asked.length).toBe(2);
});

test('an atlas puts its pictures into the cache under their own paths, and takes them out', () => {
  const done = vi.fn();
  urls.basePath = 'root';
  urls.rewrite = (path) => path.replace(/png$/, 'ktx');
  urls.versions = new Map([['res/login.ktx', '12']]);
  loader.load('res/login.json', 'atlas', {}, done);
  mainLoop.step(16);
  const frames = {
    'sun.png': { frame: { x: 2, y: 4, w: 60, h: 40 } },
    'moon.png': {
      frame: { x: 70, y: 4, w: 20, h: 20 },
      spriteSourceSize: { x: 10, y: 12, w: 20, h: 20 },
      sourceSize: { w: 40, h: 80 },
    },
  };
  asked[0].done(bytes(JSON.stringify({ frames, meta: { image: 'login.png', scale: '2', folder: 'ui/login/' } })));
  asked[1].done(png(128, 64));
  expect(addresses()).toEqual(['root/res/login.json', 'root/res/login.ktx?v=12']);
  expect(done).toHaveBeenCalledWith(['ui/login/sun.png', 'ui/login/moon.png']);
  const moon = loader.get('ui/login/moon.png', 'image');
  expect(moon).toMatchObject({ width: 10, height: 10, offsetX: 5, offsetY: 6, sourceWidth: 20, sourceHeight: 40 });
  expect(loader.graphicsMemory).toBe(128 * 64 * 4);
  // Alone it could not be had again.
  loader.release('ui/login/sun.png');
  expect(loader.get('ui/login/sun.png', 'image')?.width).toBe(30);
  moon?.retain();
  loader.release('res/login.json');
  expect([loader.get('ui/login/moon.png', 'image'), loader.graphicsMemory]).toEqual([null, 128 * 64 * 4]);
  moon?.release();
  expect(loader.graphicsMemory).toBe(0);
});

test('a file that the device has kept damaged comes anew, once', () => {
  const kept = bytes('{"a"');
  vi.spyOn(host, 'forgetFile').mockImplementation((file) => file === kept);
  for (const [url, next] of [
    ['a', '{"a":1}'],
    ['b', '{"b"'],
  ]) {
    loader.load(url, 'json', {}, (value) => heard.push(JSON.stringify(value)));
    mainLoop.step(16);
    asked.at(-1)!.done(kept);
    asked.at(-1)!.done(bytes(next));
  }
  expect([heard, addresses()]).toEqual([
    ['{"a":1}', 'null'],
    ['a', 'a', 'b', 'b'],
  ]);
});
