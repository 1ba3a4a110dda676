import { Page } from './Page';
import { pictureHeader } from './pictureHeader';
import { isKtx, readKtx } from './readKtx';

type Done = (page: Page | null, resolution: number, fault?: string) => void;

/** Without a browser the answer comes at once, with the sizes alone. */
export function readPicture(bytes: ArrayBuffer, done: Done): void {
  if (isKtx(bytes)) {
    const { pixels, width, height } = readKtx(bytes);
    done(new Page(pixels, width, height), 1);
    return;
  }
  const header = pictureHeader(bytes);
  const resolution = header?.resolution ?? 1;
  const show = (source: ImageBitmap | HTMLImageElement): void =>
    done(new Page(source, source.width, source.height), resolution);
  const fail = (): void => done(null, 1, 'no picture');
  if ('createImageBitmap' in globalThis) createImageBitmap(new Blob([bytes])).then(show, fail);
  else if ('Image' in globalThis) readByElement(bytes, show, fail);
  else if (header) done(new Page(null, header.width, header.height), resolution);
  else fail();
}

function readByElement(bytes: ArrayBuffer, show: (image: HTMLImageElement) => void, fail: () => void): void {
  const address = URL.createObjectURL(new Blob([bytes]));
  const image = new Image();
  image.onload = () => {
    URL.revokeObjectURL(address);
    show(image);
  };
  image.onerror = () => {
    URL.revokeObjectURL(address);
    fail();
  };
  image.src = address;
}
