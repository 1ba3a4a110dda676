import { beforeEach, expect, it, vi } from 'vitest';
import { resetEngine } from '../core/reset';
import { device, enterHost } from '../host/Device';
import { Host } from '../host/Host';
import { loader } from '../load/Loader';
import { Page } from '../load/Page';
import { mainLoop } from '../time/MainLoop';

// The drawing library asks for it when it is loaded.
vi.stubGlobal('navigator', { userAgent: '' });
const { PictureSource, pictureUploader } = await import('./PictureSource');

const SIDE = 1000;
/** What went into graphics memory. */
let uploaded: string[];
let closed: number;
/** The host has no memory to read one. */
let fails: boolean;

const picture = () => ({ width: SIDE, height: SIDE, close: () => closed++ }) as unknown as ImageBitmap;

class Reader extends Host {
  override readPicture(): Promise<ImageBitmap> {
    return fails ? Promise.reject(new Error('no memory')) : Promise.resolve(picture());
  }
}

beforeEach(() => {
  resetEngine();
  enterHost(new Reader());
  uploaded = [];
  closed = 0;
  fails = false;
});

/** As the drawing library does it, also after it has lost what it had. */
function upload(source: InstanceType<typeof PictureSource>): void {
  const texImage2D = (...values: unknown[]) => uploaded.push(values.at(-1) ? 'picture' : 'nothing');
  pictureUploader.upload(source, {} as never, { texImage2D } as never, 2);
}

it('a large picture is in memory once, and comes back when graphics memory has lost it', async () => {
  const page = new Page(picture(), SIDE, SIDE, new ArrayBuffer(8));
  const source = new PictureSource(page);
  upload(source);
  expect([uploaded, closed, page.isAway]).toEqual([['picture'], 1, true]);

  source.on('update', () => upload(source));
  upload(source);
  expect(loader.busy).toBe(true);
  await vi.waitUntil(() => !loader.busy);
  expect([uploaded, closed, page.isAway]).toEqual([['picture', 'nothing', 'picture'], 2, true]);
});

/** Of a page whose pixels are nowhere. */
function show(page: Page): InstanceType<typeof PictureSource> {
  const source = new PictureSource(page);
  source.on('update', () => upload(source));
  upload(source);
  return source;
}

it('a picture that is freed and shown again while it is read comes back', async () => {
  const page = new Page(picture(), SIDE, SIDE, new ArrayBuffer(8));
  page.letGo();
  show(page).destroy();
  show(page);
  await vi.waitUntil(() => !loader.busy);
  expect([uploaded, closed, page.isAway]).toEqual([['nothing', 'nothing', 'picture'], 2, true]);
});

it('a picture that could not be read comes back later', async () => {
  const page = new Page(picture(), SIDE, SIDE, new ArrayBuffer(8));
  page.letGo();
  fails = true;
  show(page);
  await vi.waitUntil(() => !loader.busy);
  fails = false;
  mainLoop.step(1000);
  await vi.waitUntil(() => !loader.busy);
  expect(uploaded).toEqual(['nothing', 'nothing', 'picture']);
});

it('a large picture goes there part by part, and from its beginning if that memory was lost meanwhile', () => {
  const page = new Page(picture(), SIDE, 2.5 * SIDE, new ArrayBuffer(8));
  const source = new PictureSource(page);
  let texture: object | null = null;
  const put = (): void =>
    pictureUploader.upload(source, texture as never, { texImage2D, texSubImage2D, pixelStorei: () => {} } as never, 2);
  const texImage2D = () => uploaded.push('room');
  const texSubImage2D = (...values: number[]) => uploaded.push(`${values[5]} rows from ${values[3]}`);
  const initSource = (): void => {
    if (texture) return;
    texture = {};
    source.on('update', put);
    put();
  };
  const putPart = () => source.put({ initSource } as never, false);
  expect([putPart(), putPart()]).toEqual([false, false]);
  // The drawing library no longer hears of its changes.
  source.off('update', put);
  texture = null;
  expect([putPart(), putPart(), closed, putPart(), closed]).toEqual([false, false, 0, true, 1]);
  const anew = ['room', '1000 rows from 0', '1000 rows from 1000'];
  expect(uploaded).toEqual([...anew, ...anew, '500 rows from 2000']);
});

it('a picture that was drawn elsewhere stays whole', () => {
  const page = new Page(picture(), SIDE, SIDE, new ArrayBuffer(8));
  page.keep();
  upload(new PictureSource(page));
  expect([uploaded, closed]).toEqual([['picture'], 0]);
});

it.each([true, false])('with little memory (%s) alone, what is only hidden leaves graphics memory, too', (isLittle) => {
  device.hasLittleMemory = isLittle;
  expect(new PictureSource(new Page(picture(), SIDE, SIDE)).autoGarbageCollect).toBe(isLittle);
});
