import { host } from '../host/Host';
import type { Texture } from './Texture';

/** Null without a browser, and for compressed pictures. */
export function readPixels({ page: { source }, frame }: Texture): Uint8ClampedArray | null {
  if (!source || 'levels' in source) return null;
  const { x, y, width, height } = frame;
  const context = host.makeCanvas(width, height)?.getContext('2d', { willReadFrequently: true });
  if (!context) return null;
  context.drawImage(source, x, y, width, height, 0, 0, width, height);
  return context.getImageData(0, 0, width, height).data;
}
