const PNG = 0x89504e47;
const WEBP = 0x57454250;
/** Dots per metre of 144 to the inch: marks a picture that is drawn twice as large as it is to show. */
const TWICE = 5669;

interface PictureHeader {
  readonly width: number;
  readonly height: number;
  /** Pixels for one unit. */
  readonly resolution: number;
}

/** What PNG, WebP and JPEG files say of themselves; null for others. */
export function pictureHeader(bytes: ArrayBuffer): PictureHeader | null {
  const view = new DataView(bytes);
  if (view.byteLength < 30) return null;
  if (view.getUint32(0) === PNG) {
    const resolution = pngDots(view) === TWICE ? 2 : 1;
    return { width: view.getUint32(16), height: view.getUint32(20), resolution };
  }
  if (view.getUint32(8) === WEBP) return webpSize(view);
  return view.getUint16(0) === 0xffd8 ? jpegSize(view) : null;
}

function pngDots(view: DataView): number {
  for (let at = 8; at + 16 < view.byteLength; at += view.getUint32(at) + 12) {
    const kind = view.getUint32(at + 4);
    if (kind === 0x70485973) return view.getUint32(at + 8);
    // It stands before the pixels, if at all.
    if (kind === 0x49444154) break;
  }
  return 0;
}

function jpegSize(view: DataView): PictureHeader | null {
  for (let at = 2; at + 9 < view.byteLength; at += view.getUint16(at + 2) + 2) {
    const marker = view.getUint16(at);
    const isFrame = marker >= 0xffc0 && marker <= 0xffcf && marker !== 0xffc4 && marker !== 0xffc8 && marker !== 0xffcc;
    if (isFrame) return { width: view.getUint16(at + 7), height: view.getUint16(at + 5), resolution: 1 };
  }
  return null;
}

/** It has three kinds: with extras, lossless and plain. */
function webpSize(view: DataView): PictureHeader | null {
  const kind = String.fromCharCode(view.getUint8(15));
  if (kind === 'X') {
    const size = (at: number): number => (view.getUint16(at, true) | (view.getUint8(at + 2) << 16)) + 1;
    return { width: size(24), height: size(27), resolution: 1 };
  }
  if (kind === 'L') {
    const bits = view.getUint32(21, true);
    return { width: (bits & 0x3fff) + 1, height: ((bits >>> 14) & 0x3fff) + 1, resolution: 1 };
  }
  return { width: view.getUint16(26, true) & 0x3fff, height: view.getUint16(28, true) & 0x3fff, resolution: 1 };
}
