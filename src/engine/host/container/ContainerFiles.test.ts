import { beforeEach, expect, test, vi } from 'vitest';
import { resetEngine } from '../../core/reset';
import { HttpRequest } from '../../net/HttpRequest';
import type { Container } from './Container';
import { ContainerFiles } from './ContainerFiles';

type Ask = { filePath: string; data: ArrayBuffer; success?(answer: object): void; fail?(error: object): void };

const RES = 'https://a.example/res/';
const kept = new Map<string, ArrayBuffer | null>();
let room = 0;
/** The player closes the game while a file is being written. */
let leaves = false;
/** Files go only once `remove` runs. */
let isSlow = false;
let removals: (() => void)[] = [];
const remove = (): void => {
  for (const run of removals.splice(0)) run();
};
/** Addresses that were asked for. */
let loaded: string[] = [];

const files = {
  readFile: ({ filePath, success, fail }: Ask) =>
    kept.get(filePath) ? success?.({ data: kept.get(filePath)!.slice(0) }) : fail?.({}),
  writeFile: ({ filePath, data, success, fail }: Ask) => {
    if (kept.size > room) return fail?.({ errMsg: 'the maximum size is exceeded' });
    kept.set(filePath, data);
    success?.({});
  },
  rename: ({ oldPath, newPath, success }: { oldPath: string; newPath: string; success(): void }) => {
    if (leaves) return;
    kept.set(newPath, kept.get(oldPath)!);
    kept.delete(oldPath);
    success();
  },
  unlink: ({ filePath, success }: Ask) => {
    removals.push(() => {
      kept.delete(filePath);
      success?.({});
    });
    if (!isSlow) remove();
  },
  mkdirSync: (path: string) => void kept.set(path, null),
  readdirSync: (path: string) =>
    [...kept.keys()].flatMap((file) => (file.startsWith(`${path}/`) ? file.slice(path.length + 1) : [])),
  accessSync: (path: string) => {
    if (!kept.has(path)) throw new Error('no such file');
  },
};
const start = (): ContainerFiles =>
  new ContainerFiles({ env: { USER_DATA_PATH: 'usr' }, getFileSystemManager: () => files } as unknown as Container);
const get = (from: ContainerFiles, path: string): number | undefined => {
  const done = vi.fn();
  from.fetch(RES + path, done, () => {});
  return done.mock.calls[0]?.[0]?.byteLength;
};

beforeEach(() => {
  resetEngine();
  kept.clear();
  room = 100;
  leaves = isSlow = false;
  removals = [];
  loaded = [];
  HttpRequest.create = () => {
    const request = { status: 200, response: new ArrayBuffer(3), onload: () => {}, abort() {} };
    const open = (_: string, url: string): void => void loaded.push(url.slice(RES.length));
    return Object.assign(request, { open, send: () => request.onload() }) as unknown as XMLHttpRequest;
  };
});

test('a file with a version is loaded once, also by the next start; lists of versions are loaded each time', () => {
  const asked = ['ui/a.png?v=1', 'update/all.txt?v=1', 'ui/b.png'];
  for (const begin of [start, start]) {
    const files = begin();
    expect(asked.map((path) => get(files, path))).toEqual([3, 3, 3]);
  }
  expect(loaded).toEqual([...asked, ...asked.slice(1)]);
  expect(get(start(), 'ui/a.png?v=2')).toBe(3);
  expect(loaded).toContain('ui/a.png?v=2');
});

test('a file that was half written when the player left is loaded again', () => {
  leaves = true;
  get(start(), 'ui/a.png?v=1');
  leaves = false;
  const files = start();
  expect([files.pathOf(`${RES}ui/a.png?v=1`), get(files, 'ui/a.png?v=1'), [...kept.keys()].length]).toEqual([
    null,
    3,
    2,
  ]);
});

test('a kept file that nobody can read goes; one that has just come is not asked for again', () => {
  get(start(), 'ui/a.png?v=1');
  const files = start();
  const forgotten = [1, 2].map(() => {
    let wasKept = false;
    files.fetch(
      `${RES}ui/a.png?v=1`,
      (bytes) => (wasKept = files.forget(bytes!)),
      () => {},
    );
    return wasKept;
  });
  expect([forgotten, loaded.length, files.pathOf(`${RES}ui/a.png?v=1`)]).toEqual([[true, false], 2, null]);
});

test('where there is no room, others go; what was deleted is loaded again', () => {
  room = 4;
  const files = start();
  for (let i = 0; i < 9; i++) expect(get(files, `ui/${i}.png?v=1`)).toBe(3);
  expect(kept.size).toBeLessThanOrEqual(room + 1);
  expect(files.pathOf(`${RES}ui/8.png?v=1`)).not.toBeNull();
  kept.clear();
  expect(get(files, 'ui/8.png?v=1')).toBe(3);
  expect(loaded.at(-1)).toBe('ui/8.png?v=1');
});

test('who makes room waits until the others have gone', () => {
  room = 4;
  const files = start();
  for (let i = 0; i < 4; i++) get(files, `ui/${i}.png?v=1`);
  isSlow = true;
  get(files, 'ui/4.png?v=1');
  remove();
  expect([files.pathOf(`${RES}ui/4.png?v=1`), kept.size]).toEqual([expect.any(String), room + 1]);
});

test('a device without room for a folder keeps nothing, and plays all the same', () => {
  const { mkdirSync } = files;
  files.mkdirSync = () => {
    throw new Error('the maximum size is exceeded');
  };
  expect(get(start(), 'ui/a.png?v=1')).toBe(3);
  files.mkdirSync = mkdirSync;
});

test('a device that cannot list its files loads them anew', () => {
  get(start(), 'ui/a.png?v=1');
  const { readdirSync } = files;
  files.readdirSync = () => {
    throw new Error('permission denied');
  };
  expect([get(start(), 'ui/a.png?v=1'), loaded.length]).toEqual([3, 2]);
  files.readdirSync = readdirSync;
});

test('what the player clears is named to be deleted, and loaded again', () => {
  const files = start();
  get(files, 'ui/a.png?v=1');
  expect(files.forgetAll()).toEqual([...kept.keys()].filter((path) => path !== 'usr/res'));
  get(files, 'ui/a.png?v=1');
  expect(loaded).toHaveLength(2);
});

test("files of the channel's own game come from its package, where they are", () => {
  kept.set('miniGame/a.png', new ArrayBuffer(7));
  expect([get(start(), 'miniGame/a.png'), get(start(), 'miniGame/b.png')]).toEqual([7, 3]);
  expect(loaded).toEqual(['miniGame/b.png']);
});
