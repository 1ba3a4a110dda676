import { at, fill, line, oval, place } from '../../svg';
import type { Washes } from '../../wash';

/** A flower on its leaf, its foot at this point. */
export const lotus = (w: Washes, x: number, y: number, size: number) =>
  place(
    at`translate(${x} ${y}) scale(${size})`,
    oval(0, 6, 52, 14, '#2F7F66') + oval(0, 4, 50, 12, w.down('#7FCBA0', '#3F9A7C')),
    fill(
      'M0 0C-20 -6 -34 -20 -34 -30C-22 -28 -12 -22 -8 -16C-12 -30 -6 -42 0 -48C6 -42 12 -30 8 -16C12 -22 22 -28 34 -30C34 -20 20 -6 0 0Z',
      w.down('#FFF1F2', '#F29AAE'),
    ),
    line('M0 0V-44M0 0C-10 -8 -16 -18 -18 -24M0 0C10 -8 16 -18 18 -24', '#D96A88', 1.4, 0.6),
  );
