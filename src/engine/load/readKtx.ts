import type { CompressedPixels } from './Page';

const FORMATS: Record<number, CompressedPixels['format']> = { 37808: 'astc-4x4-unorm', 37812: 'astc-6x6-unorm' };
const HEADER = 64;

export function isKtx(bytes: ArrayBuffer): boolean {
  return bytes.byteLength > HEADER && new DataView(bytes).getUint32(0) === 0xab4b5458;
}

/** A compressed picture, its colours multiplied by their alpha. Throws when it's broken or in another format. */
export function readKtx(bytes: ArrayBuffer): { pixels: CompressedPixels; width: number; height: number } {
  const view = new DataView(bytes);
  const littleEndian = view.getUint32(12, true) === 0x04030201;
  const word = (at: number): number => view.getUint32(at, littleEndian);
  const format = FORMATS[word(28)];
  if (!format) throw new Error(`its format ${word(28)} is unknown`);
  const levels: Uint8Array[] = [];
  let at = HEADER + word(60);
  for (let level = 0; level < Math.max(word(56), 1); level++) {
    const size = word(at);
    levels.push(new Uint8Array(bytes, at + 4, size));
    at += 4 + Math.ceil(size / 4) * 4;
  }
  return { pixels: { format, levels }, width: word(36), height: word(40) };
}
