/*
 * Paints the pond scene as one string of SVG shapes and offers the koi for reuse. Painting order
 * is depth: water and ripples come first, then the glow, the fish and at last the leaves, which
 * may lie over a fish. Leaves draw their places from a named seed, so a repainted pond looks the
 * same.
 */
import { deepJade, gold } from '../palette';
import { Seed } from '../seed';
import { at, dot, fill, line, oval, place, ring } from '../svg';
import type { Painter } from './parts';

/** A koi from above, 168 long. */
export const fish = (x: number, y: number, turn: number, size: number, body: string, marks: string): string =>
  place(
    at`translate(${x} ${y}) rotate(${turn}) scale(${size})`,
    oval(6, 14, 62, 16, '#0B2F38', 0.35) +
      fill('M-52 0C-72 -10 -92 -26 -104 -20C-96 -8 -96 8 -104 20C-92 26 -72 10 -52 0Z', marks) +
      fill(
        'M-8 -16C-16 -34 -30 -38 -36 -34C-34 -24 -28 -14 -20 -8ZM-8 16C-16 34 -30 38 -36 34C-34 24 -28 14 -20 8Z',
        marks,
      ) +
      fill('M64 0C58 -18 24 -24 -6 -18C-32 -14 -50 -6 -60 0C-50 6 -32 14 -6 18C24 24 58 18 64 0Z', body) +
      fill('M28 -19C40 -14 42 8 30 17C16 12 14 -12 28 -19ZM-18 -15C-4 -14 -4 6 -16 12C-30 8 -32 -8 -18 -15Z', marks) +
      dot(52, -7, 3, '#1B2530') +
      dot(52, 7, 3, '#1B2530'),
  );

/** A pond from above: two fish circle each other among lilies. */
const koiPond: Painter = (w) => {
  const seed = new Seed('koiPond', 5);
  // The leaves share one seed, read as x, y, size; an added or reordered draw moves the leaves
  // after it.
  const leaves = Array.from({ length: 16 }, (_, i) => {
    const x = i % 2 ? seed.between(560, 700) : seed.between(-20, 110);
    // Above the last lines, which taller phones see go on.
    const y = seed.between(40, 990);
    const size = seed.between(26, 54);
    // With x 100, y 100, size 40 the edge runs from 140 88 the long way round to 128 72, leaving a
    // notch.
    const leaf = at`M${x} ${y}L${x + size} ${y - size * 0.3}A${size} ${size} 0 1 1 ${x + size * 0.7} ${y - size * 0.7}Z`;
    return (
      fill(leaf, i % 3 ? '#3F9A78' : '#5DB488') + (i % 5 ? '' : dot(x, y, 12, '#F3B8C4') + dot(x, y, 5, '#FFE9A8'))
    );
  });
  // The fish are turned by -62 and 118, half a turn apart, so they swim opposite ways.
  return (
    fill('M0 0H678V1060H0Z', w.down('#1D5560', '#1F6A6C', '#174C58', '#0F3440')) +
    [210, 168, 126].map((radius) => ring(339, 400, radius, '#CFF3E6', 2, 0.25)).join('') +
    line('M60 150Q200 120 330 152M380 640Q520 610 640 648M30 760Q160 736 260 766', '#CFF3E6', 2, 0.3) +
    dot(339, 400, 150, w.glow(gold, 0.35)) +
    fish(262, 420, -62, 1.15, '#FFF6E4', '#E4572E') +
    fish(420, 386, 118, 1.15, '#F7B53C', '#FFF0C4') +
    leaves.join('') +
    line('M0 2H678', deepJade, 4, 0.5)
  );
};

export const koiPictures: Readonly<Record<string, readonly [readonly [number, number], Painter]>> = {
  koiPond: [[678, 1060], koiPond],
};
