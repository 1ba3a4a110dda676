import { darker } from '../palette';
import type { Part } from '../skeleton/assemble';
import { at, line, oval, place } from '../svg';

/** The closed eye of a head that is seen from the side, to lie over it. `size` as the head's own. */
export const lid = (x: number, y: number, wide: number, high: number, skin: string, ...sizes: string[]): Part => ({
  name: 'lids',
  bone: 'head',
  drawing: sizes.reduceRight(
    (drawing, size) => place(size, drawing),
    oval(x, y, wide, high, skin) +
      line(at`M${x - wide} ${y}Q${x} ${y + high * 1.4} ${x + wide} ${y}`, darker(skin, 0.7), 1.8),
  ),
  hidden: true,
});
