/*
 * Draws a pond with a bridge, willows, leaves and flowers as one SVG string for a BannerPlace. The
 * two helpers draw a leaf or flower around a local origin, then scale and place it. Two leaves go
 * in before the hero and four after, so the figure stands among them; stems follow the leaves, and
 * flowers follow the stems to cover their tops.
 */
import { ridge } from '../mountain';
import { cinnabar, darker, lighter } from '../palette';
import { sun } from '../scene/landscape';
import { at, dot, fill, line, oval, place } from '../svg';
import type { Washes } from '../wash';
import type { BannerPlace } from './BannerPlace';
import { sky } from './BannerPlace';

/**
 * The shape reaches 50 to each side of its centre, so half / 50 turns half into the half-width: 66
 * gives a scale of 1.32 and a leaf from x 366 to 498 around 432. The darker oval sits 4 lower and
 * shows as a rim.
 */
const leafPad = (w: Washes, x: number, y: number, half: number, tint = '#3FA37A') =>
  place(
    at`translate(${x} ${y}) scale(${half / 50})`,
    oval(0, 4, 50, 17, darker(tint, 0.45)),
    fill(
      'M0 -2L14 -16C40 -13 50 -6 50 0C50 9 28 17 0 17C-28 17 -50 9 -50 0C-50 -9 -28 -17 2 -17Z',
      w.down(lighter(tint, 0.45), tint),
    ),
    line('M0 -1L-44 -3M0 -1L-30 -12M0 -1L-32 9M0 -1L-6 15M0 -1L24 13M0 -1L44 4', lighter(tint, 0.65), 1.4, 0.7),
  );
/**
 * Petals go from the outer pair at 64 degrees inwards, with the upright one last, so inner petals
 * overlap outer ones. The origin is near the base of the petals, which is why y is set close to
 * the top of a stem: 178 for the stem that ends at 176.
 */
const lotus = (w: Washes, x: number, y: number, size: number) =>
  place(
    at`translate(${x} ${y}) scale(${size})`,
    ...[-64, 64, -38, 38].map((turn) =>
      place(`rotate(${turn})`, fill('M0 4C-13 -10 -11 -30 0 -42C11 -30 13 -10 0 4Z', w.down('#F58FAE', '#FFE3EA'))),
    ),
    ...[-16, 16, 0].map((turn) =>
      place(
        `rotate(${turn})`,
        fill('M0 5C-13 -10 -11 -28 0 -41C11 -28 13 -10 0 5Z', w.down('#FFB0C4', '#FFF6F4')),
        line('M0 -34V-6', '#F28AA8', 1, 0.6),
      ),
    ),
  );

export const lotusPond: BannerPlace = {
  shade: '#0C3B34',
  host: ['3012-14', 3, 'spirit'],
  // Willow strands shorten towards the left: strand i ends at y 112 - 16i and carries 7 - i pairs
  // of leaves, 14 apart. Strand 0 ends at 112 with seven pairs and strand 4 at 48 with three, so
  // length and count have to change together or leaves would hang below the strand.
  draw: (w, hero) =>
    sky(w, '#8FD9C8', '#CDEFD2', '#F6F7CF') +
    sun(w, 398, 44, 22, '#FFFBE0') +
    fill(ridge(-60, 40, 800, 90, 8, 9), w.fadeDown('#5FB39A', 0.8, 0.25)) +
    fill('M0 108H678V208H0Z', w.down('#A6E3CC', '#3F9E8C', '#1C6A62')) +
    // A moon bridge and its image in the water.
    fill('M300 118C326 66 438 66 466 118H440C426 84 340 84 326 118Z', w.down('#FFFBEE', '#C9BFA6')) +
    line('M298 116C326 60 438 60 468 116', cinnabar, 4) +
    line('M316 92V104M340 76V88M366 68V80M398 68V80M426 76V88M450 92V104', cinnabar, 3) +
    fill('M300 120C326 156 438 156 466 120H440C426 144 340 144 326 120Z', '#E9F7E6', 0.35) +
    line('M290 130h60M410 138h70M320 152h44M600 126h60M566 140h40', '#F2FFF6', 2, 0.6) +
    // Willows reach in from the right.
    [
      [676, 0],
      [656, 6],
      [638, 0],
      [618, 4],
      [600, 0],
    ]
      .map(
        ([x, y], i) =>
          line(
            at`M${x!} ${y!}C${x! - 8} ${40 + i * 2} ${x! + 6} ${70 - i * 6} ${x! - 6} ${112 - i * 16}`,
            '#3F8F5A',
            2.2,
          ) +
          Array.from({ length: 7 - i }, (_, j) =>
            fill(
              at`M${x! - 2} ${14 + j * 14}q-12 4 -14 15q12 -2 14 -15ZM${x! - 1} ${18 + j * 14}q10 6 10 16q-11 -4 -10 -16Z`,
              j % 2 ? '#7CC27A' : '#5BAA68',
            ),
          ).join(''),
      )
      .join('') +
    dot(548, 92, 108, w.glow('#FFFFE6', 0.75)) +
    leafPad(w, 600, 158, 62, '#2F8F6A') +
    leafPad(w, 470, 156, 46, '#2F8F6A') +
    hero(546, 86, 0.68) +
    leafPad(w, 350, 172, 42) +
    leafPad(w, 432, 190, 66, '#4BB584') +
    leafPad(w, 556, 200, 74) +
    leafPad(w, 660, 190, 56, '#4BB584') +
    line('M396 208V176M628 208C626 190 632 176 630 168M486 208V190', '#2E7A52', 3.6) +
    lotus(w, 396, 178, 1.05) +
    lotus(w, 630, 172, 1.2) +
    lotus(w, 486, 194, 0.72) +
    // A koi looks what the fuss is about.
    place(
      'translate(336 194) rotate(-12)',
      fill('M-30 0C-14 -12 12 -11 26 0C12 10 -14 11 -30 0ZM-28 0L-46 -10C-42 -2 -42 4 -46 10Z', '#FFF6EE'),
      fill('M-12 -8C-4 -11 4 -10 8 -8C4 0 -8 2 -12 -8ZM14 -6C20 -4 24 -2 26 0C20 2 14 0 14 -6Z', '#F0653E'),
      dot(19, -1, 1.5, '#242424'),
    ),
};
