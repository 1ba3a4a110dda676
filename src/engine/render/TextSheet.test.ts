/*
 * Checks how `TextSheet` packs texts, uploads them and gives its canvas back, with a host whose
 * canvases only have a size and a few empty methods. The tests call `take` and the uploader
 * directly, in the order a frame would, and read sizes from the arguments or from the sheet.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { resetEngine } from '../core/reset';
import { enterHost } from '../host/Device';
import { Host } from '../host/Host';

// The drawing library asks for it when it is loaded.
vi.stubGlobal('navigator', { userAgent: '' });
const { TextSheet, textUploader } = await import('./TextSheet');

let canvases: number;

class Drawer extends Host {
  override makeCanvas(width: number, height: number): HTMLCanvasElement {
    canvases++;
    const canvas = { width, height, getContext: () => context };
    const context = { canvas, setTransform: () => {}, clearRect: () => {} };
    return canvas as unknown as HTMLCanvasElement;
  }
}

// The reset empties the spare canvases, so the count starts without leftovers from the test
// before. Without `serve` for version 2, `take` would return null.
beforeEach(() => {
  resetEngine();
  enterHost(new Drawer());
  canvases = 0;
  TextSheet.serve({ context: { webGLVersion: 2 } } as never);
});

it('texts of one frame go into graphics memory together, and their canvas serves those of the next', () => {
  const upload = vi.fn();
  const show = (...heights: number[]) => {
    const places = heights.map((height) => TextSheet.take(600, height)!);
    TextSheet.close();
    const [{ sheet }] = places;
    textUploader.upload(sheet, {} as never, { texImage2D: upload } as never);
    return places;
  };
  const [title, line] = show(40, 30);
  // Two texts of 600 don't fit side by side in 1024, so the second starts a row at 40 + 2 = 42 and
  // ends at 72. Only that much is uploaded, not the full 256.
  expect(upload.mock.lastCall?.slice(3, 5)).toEqual([600, 72]);
  expect(line.texture.uvs).toMatchObject({ x0: 0, y0: 42 / 72, x1: 1, y3: 1 });

  const [other] = show(20);
  // The upload has put the first canvas among the spare ones, where the next sheet finds it.
  expect([canvases, other.sheet === title.sheet]).toEqual([1, false]);

  title.sheet.leave(title.texture);
  expect(line.sheet.destroyed).toBe(false);
  line.sheet.leave(line.texture);
  expect(line.sheet.destroyed).toBe(true);
});

it('a text that comes after the others went into graphics memory has a canvas', () => {
  // Each upload closes the open sheet, so the second `take` has to start another.
  const [first, second] = [40, 30].map((height) => {
    const place = TextSheet.take(600, height)!;
    textUploader.upload(place.sheet, {} as never, { texImage2D: () => {} } as never);
    return place;
  });
  expect([second.context === null, second.sheet === first.sheet]).toEqual([false, false]);
});

it('a sheet that is full is no larger than its canvas, which could not be uploaded', () => {
  // The second text would start at 258, so it opens a new sheet. The first keeps the size of what
  // it gave out, whatever the search for room did to its row.
  const [{ sheet }] = [256, 30].map((height) => TextSheet.take(600, height)!);
  expect([sheet.pixelWidth, sheet.pixelHeight]).toEqual([600, 256]);
});
