import { browser } from './browser';
import type { HostFiles } from './files';

/** Has the size of its file once that was read. It can be drawn like a canvas, but has nothing else of one. */
export function makeImage(files: HostFiles): object {
  const surface = new browser.OffscreenCanvas(1, 1);
  const context = surface.getContext('2d')!;
  const image = surface as unknown as {
    width: number;
    height: number;
    onload?(): void;
    onerror?(error: unknown): void;
  };
  const resize = (side: 'width' | 'height', length: number): void => {
    Reflect.set(browser.OffscreenCanvas.prototype, side, length, surface);
    Object.defineProperty(image, side, { value: length, configurable: true });
  };
  Object.setPrototypeOf(image, Object.prototype);
  const load = async (src: string): Promise<void> => {
    const [, text] = src.split(';base64,');
    const bytes = text ? Uint8Array.from(atob(text), (letter) => letter.charCodeAt(0)) : await files.bytesOf(src);
    const bitmap = await browser.createImageBitmap(new browser.Blob([bytes]));
    resize('width', bitmap.width);
    resize('height', bitmap.height);
    context.drawImage(bitmap, 0, 0);
  };
  Object.defineProperty(image, 'src', {
    set: (src: string) =>
      void load(src).then(
        () => image.onload?.(),
        (error) => image.onerror?.(error),
      ),
  });
  return image;
}
