import type { Texture } from '../load/Texture';

/** All buttons with the same skin share its rows. */
const known = new WeakMap<Texture, Texture[]>();

/** One of several pictures of equal height that lie one below the other. */
export function rowOf(texture: Texture, row: number, count: number): Texture {
  let rows = known.get(texture);
  if (rows?.length !== count) {
    const { sourceWidth, sourceHeight } = texture;
    const height = sourceHeight / count;
    rows = Array.from({ length: count }, (_, i) => texture.cut(0, i * height, sourceWidth, height));
    known.set(texture, rows);
  }
  return rows[row];
}
