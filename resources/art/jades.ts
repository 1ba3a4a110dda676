/*
 * Draws sums of jade as SVG strings, from two loose stones and a larger one on a cord up to a
 * laden boat. A picture is a stack of strings in paint order: stones come before the chest or hull
 * that must hide their lower halves, and locks and cords come last. heap turns row counts into
 * spots for jades: [2, 3, 4] over 110 with foot 92 spaces stones 27.5 apart, the top row at y 58
 * and the last at y 92. One Washes runs through all of it and collects the gradients.
 */
import { cinnabar, darkCinnabar, gold, jade, oldGold } from './palette';
import { dot, fill, line, picture, place } from './svg';
import { Washes } from './wash';

/**
 * The stroke sits on the group, so shapes inside that set none of their own inherit it. Within
 * jades the group is also scaled with the stone, so at size 0.66 the 2.4 outline comes out about
 * 1.6 wide.
 */
const edge = (...shapes: string[]) => `<g stroke="#101425" stroke-width="2.4">${shapes.join('')}</g>`;
/** Cut stones, the game's money. */
export const jades = (
  w: Washes,
  spots: readonly (readonly [x: number, y: number, size: number, turn?: number])[],
  outline = edge,
) =>
  spots
    .map(([x, y, size, turn = 0]) =>
      place(
        `translate(${x} ${y}) rotate(${turn}) scale(${size})`,
        outline(fill('M0 -24L19 -12V12L0 24L-19 12V-12Z', w.slant('#BFF5DC', jade, '#0F6B55'))),
        fill('M0 -14L11 -7V7L0 14L-11 7V-7Z', '#E9FFF4', 0.6),
        line('M0 -24V-14M19 -12L11 -7M19 12L11 7M0 24V14M-19 12L-11 7M-19 -12L-11 -7', '#0F543D', 1.3, 0.55),
      ),
    )
    .join('');
/** Where the stones of a heap lie, row by row from above. */
export const heap = (wide: number, foot: number, rows: readonly number[], size = 0.62) =>
  rows.flatMap((count, row) =>
    Array.from(
      { length: count },
      (_, i) =>
        [
          90 + (i - (count - 1) / 2) * (wide / Math.max(...rows)),
          foot - (rows.length - 1 - row) * 17,
          size,
          ((i * 37 + row * 23) % 40) - 20,
        ] as const,
    ),
  );

/** Each a little more than the one before. */
const sums: readonly ((w: Washes) => string)[] = [
  (w) =>
    line('M90 8C58 14 46 34 58 56C66 72 80 78 90 80C100 78 114 72 122 56C134 34 122 14 90 8', cinnabar, 4) +
    line('M90 92V118M85 104V118M95 104V118', cinnabar, 3.4) +
    jades(w, [
      [56, 44, 0.66, -14],
      [124, 44, 0.66, 14],
      [90, 74, 0.98],
    ]) +
    dot(90, 9, 6, gold),
  (w) => jades(w, heap(110, 92, [2, 3, 4], 0.74)),
  (w) =>
    jades(w, [
      [70, 36, 0.7, -18],
      [108, 34, 0.7, 14],
      [90, 28, 0.8],
    ]) +
    edge(
      fill(
        'M56 46C62 54 118 54 124 46C150 76 146 110 120 112H60C34 110 30 76 56 46Z',
        w.slant('#E58A6A', cinnabar, darkCinnabar),
      ),
      fill('M54 40H126V52H54Z', w.down(gold, oldGold)),
    ) +
    line('M78 74C90 64 104 74 98 84C92 92 80 84 88 78', gold, 3),
  (w) =>
    jades(w, heap(100, 56, [3, 4], 0.72)) +
    edge(
      fill('M34 58H146L138 110H42Z', w.down('#A0694A', '#6A3A2C')),
      fill('M28 54H152V68H28Z', w.down(gold, oldGold)),
      fill('M80 60H100V84H80Z', w.down(gold, oldGold)),
    ) +
    dot(90, 72, 4, '#5B3518'),
  (w) =>
    jades(w, heap(120, 56, [2, 4, 5], 0.72)) +
    edge(
      fill('M30 58H150L142 110H38Z', w.down('#1F7A66', '#0F4A40')),
      fill('M24 54H156V68H24Z', w.down(gold, oldGold)),
      fill('M80 60H100V84H80Z', w.down(gold, oldGold)),
    ) +
    dot(90, 72, 4, '#5B3518'),
  (w) =>
    edge(fill('M34 38L46 8H134L146 38Z', w.down('#5A2A2A', '#2A1A22'))) +
    jades(w, heap(124, 54, [3, 5, 5], 0.7)) +
    edge(
      fill('M24 58H156V112H24Z', w.down(cinnabar, darkCinnabar)),
      fill('M36 58H50V112H36ZM130 58H144V112H130Z', w.down(gold, oldGold)),
      fill('M20 54H160V66H20Z', w.down(gold, oldGold)),
      fill('M79 58H101V84L90 92L79 84Z', w.down(gold, oldGold)),
    ) +
    dot(90, 72, 4.5, '#5B3518'),
  (w) =>
    line('M90 62V6', '#5B3518', 5) +
    edge(fill('M94 8C130 14 138 36 134 52H94Z', w.slant('#FFF5C2', '#E9C58A'))) +
    jades(w, heap(124, 72, [3, 5, 6], 0.66)) +
    edge(fill('M8 66C30 76 150 76 172 66C166 96 146 108 126 110H54C34 108 14 96 8 66Z', w.down('#B5764A', '#6A3A2C'))) +
    line('M18 82C50 90 130 90 162 82', gold, 3) +
    line('M10 114q14 -8 28 0t28 0t28 0t28 0t28 0', '#4C86B0', 3, 0.7),
];

/** Seven sums of jade, from 1 on; 180 x 120. */
export function jadeSum(size: number): string {
  // A fresh one for each picture; the painter and define must share it, since the shapes refer to
  // gradients that it holds.
  const w = new Washes();
  // Sums count from 1 and the list from 0. A size without an entry, such as 0, 8 or 1.5, falls
  // back to the first picture instead of failing.
  const draw = sums[size - 1] ?? sums[0];
  // The argument is built in full before define runs, so by then every gradient has been asked
  // for. The glow comes first and stays behind the stones.
  return picture(180, 120, w.define(dot(90, 64, 58, w.glow('#BFF5DC', 0.7)) + draw(w)));
}
